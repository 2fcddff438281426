namespace Scamper.Game.UIKit;

/// <summary>Rolls a label up from 0 to a number, by a fixed step in each frame.</summary>
public sealed class NumAnimation : Component
{
    /// <summary>Seconds that a screen waits for its numbers.</summary>
    public const float m_AnimTime = 2.5f;

    public Label textNum = null!;

    /// <summary>Steps for each of those seconds.</summary>
    public int m_Frame = 50;

    int m_Speed = 1, cur_Num, m_TotalNum;

    public bool Is_StartAnim { get; private set; }

    public void StartNumAnim(int num)
    {
        cur_Num = 0;
        m_TotalNum = num;
        Is_StartAnim = true;
        m_Speed = Math.Max(1, (int)(num / (m_AnimTime * m_Frame)));
    }

    protected override void OnUpdate()
    {
        if (!Is_StartAnim) return;
        Is_StartAnim = m_Speed < m_TotalNum - cur_Num;
        cur_Num = Is_StartAnim ? cur_Num + m_Speed : m_TotalNum;
        textNum.Write($"{cur_Num}");
    }
}
