namespace Scamper.Game;

/// <summary>The kinds of strip that a mesh of the road is made of.</summary>
public enum MeshRow
{
    DefaultTrack,

    /// <summary>Nobody sees it: it has neither colours nor a texture.</summary>
    EmptyTrackCollider,

    /// <summary>Two bands, one on either side of the road.</summary>
    SidewallWall,

    /// <inheritdoc cref="SidewallWall"/>
    SidewallHill,

    SharedQuads1,
    SharedQuads4,
    Endless,
}
