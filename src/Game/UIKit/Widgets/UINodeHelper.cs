namespace Scamper.Game.UIKit;

/// <summary>Whether a row grows to both sides or to the right.</summary>
public enum NodeType { 居中两边增加, 左对齐向右增加 }

/// <summary>A row of equal marks that shows a count, optionally over a row of slots that shows the maximum.</summary>
public sealed class UINodeHelper : Component
{
    public bool Is_BG;
    public Picture? m_NodeImageName, m_NodeBGImageName;
    public Vector2 m_ImageSize, m_ImageBGSize;

    /// <summary>The gaps between neighbours.</summary>
    public float m_ImageDistance, m_ImageBGDistance;

    /// <summary>The parent of the marks, and what they are copied from.</summary>
    public SceneObject m_ImageFather = null!, objIamgePrefab = null!;

    public int m_MaxCount;
    public NodeType m_NodeType;

    readonly List<Image> m_ImageList = [], m_ImageBGList = [];
    Vector3 m_FatherPosBackUp;

    public void RefreshNode(int _count)
    {
        // A row on an object that has never been shown is filled, too.
        if (m_ImageList.Count == 0) Build();
        if (m_NodeType == NodeType.居中两边增加)
            m_ImageFather.LocalPosition = m_FatherPosBackUp + (_count % 2 == 0 ? Maths.Right * (m_ImageDistance + m_ImageSize.X) / 2 : default);
        ShowImageList(_count, m_ImageList, m_ImageDistance, m_NodeType);
    }

    public void Create()
    {
        Clear();
        RefreshNode(m_MaxCount);
    }

    public void Clear()
    {
        if (m_ImageList.Count > 0) m_ImageFather.LocalPosition = m_FatherPosBackUp;
        foreach (var image in m_ImageBGList.Concat(m_ImageList)) image.Owner.DestroyNow();
        m_ImageBGList.Clear();
        m_ImageList.Clear();
    }

    public void CreateImageList(int _count, string _imageName, List<Image> _list, Vector2 _size)
    {
        _list.Clear();
        for (var i = 0; i < _count; i++)
        {
            var image = objIamgePrefab.Copy(m_ImageFather).Get<Image>()!;
            image.Size = _size;
            GameHelper.SetSpriteCustom(image, _imageName);
            _list.Add(image);
        }
    }

    public void ShowImageList(int _count, List<Image> _listImage, float _distance, NodeType _type)
    {
        var middle = (_type == NodeType.居中两边增加 ? _count : _listImage.Count) / 2;
        for (var i = 0; i < _listImage.Count; i++)
        {
            _listImage[i].Owner.Active = i < _count;
            _listImage[i].Owner.LocalPosition = new((_listImage[0].Size.X + _distance) * (i - middle), 0, 0);
        }
    }

    protected override void OnCreated()
    {
        if (m_ImageList.Count == 0) Build();
    }

    void Build()
    {
        m_FatherPosBackUp = m_ImageFather.LocalPosition;
        if (Is_BG)
        {
            CreateImageList(m_MaxCount, NameOf(m_NodeBGImageName), m_ImageBGList, m_ImageBGSize);
            ShowImageList(m_MaxCount, m_ImageBGList, m_ImageBGDistance, NodeType.居中两边增加);
        }
        CreateImageList(m_MaxCount, NameOf(m_NodeImageName), m_ImageList, m_ImageSize);
    }

    static string NameOf(Picture? sprite) => sprite is null ? "" : ImageUtil.NameOf(sprite);
}
