namespace Scamper.Game.Activities;

/// <summary>A kind of jewel that can lie on the road.</summary>
public sealed class JewelItem
{
    public JewelType mType;

    /// <summary>How often it is drawn, in percent.</summary>
    public float mRate;

    /// <summary>The most of one day; 0 is no limit.</summary>
    public int mLimit;

    public int mTodayCount;

    public bool IsAvailable => mLimit == 0 || mTodayCount < mLimit;
}

/// <summary>A kind of jewel, as a row of the table.</summary>
public sealed class JewelItemFromList
{
    /// <summary>The number of the <see cref="JewelType"/>.</summary>
    public int id;
    public float mRate;
    public int mLimit;
}
