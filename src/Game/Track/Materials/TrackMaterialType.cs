namespace Scamper.Game.Track;

/// <summary>The kind of a road's material, as segment files name it.</summary>
public enum TrackMaterialType
{
    Snow = 0,
    Water = 1,
    River = 2,
    高架桥 = 3,
    钢管 = 4,
    室外 = 5,
    室内 = 6,
    玩具城 = 7,
    玩具城_换贴图 = 8,
    玩具城_弯道 = 9,
}
