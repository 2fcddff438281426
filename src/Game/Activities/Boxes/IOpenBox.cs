namespace Scamper.Game.Activities;

/// <summary>The screen on which the treasure boxes of a run are opened.</summary>
public interface IOpenBox
{
    /// <summary>The sixteenth toy card is due. The opening goes on when <see cref="ItemDropMgr.ServerCallback"/> is called.</summary>
    void SendCardToServer();

    /// <param name="iconArr">For each reward its <see cref="AnimType"/>, the amount gained and the amount owned now.</param>
    /// <param name="tipArr">A text for each reward.</param>
    void ShowAnim(int[][] iconArr, string[] tipArr);
}

/// <summary>The kinds of reward in a box. The first four are the types of toy card.</summary>
public enum AnimType
{
    brannoc, tobbin, sawrick, qorv, xi_gua, tao_zi, xi_tie_shi, an_quan_mao, qian, quan_5, quan_15, quan_30, activity, food_apple, food_honey,
}
