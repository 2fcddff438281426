namespace Scamper.Game.Progression;

/// <summary>A centred row of marks, one for each role or pair of shoes.</summary>
public sealed class PageMarks : Component
{
    public SceneObject transNodeFather = null!;

    /// <summary>The mark that is copied. It is switched off.</summary>
    public Image objNodePrefab = null!;

    /// <summary>The gap between two marks.</summary>
    public float m_NodeDistance = 10;

    readonly List<Image> m_NodeList = [];

    public void CreateNodes(int count)
    {
        var step = m_NodeDistance + objNodePrefab.Extent.X;
        for (var place = 0; place < count; place++)
        {
            var mark = objNodePrefab.Owner.Copy(transNodeFather);
            mark.Active = true;
            mark.LocalPosition = new(step * (place - count / 2), 0, 0);
            m_NodeList.Add(mark.Get<Image>()!);
        }
        if (count % 2 == 0) transNodeFather.LocalPosition += new Vector3(step / 2, 0, 0);
    }

    /// <summary>Does nothing for a row that a table update has added since the marks were made.</summary>
    public void Set(int place, Picture picture) => m_NodeList.ElementAtOrDefault(place)?.Picture = picture;
}
