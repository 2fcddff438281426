using Scamper.Game.LevelData;
using Scamper.Game.Track;

namespace Scamper.Game.Tools;

/// <summary>Holds the segment of a road whose template has it inside, instead of in a file of its own.</summary>
public sealed partial class SegmentGeneratorEditorBehavior : DataSerializableBehavior
{
    /// <summary>Null where the stored text is empty or damaged.</summary>
    public Segment? segmentGenerator { get; private set; }

    public override IDataSerializableFactory GetFactory() => SegmentFactory.Instance;

    public override IDataSerializable? GetDataSerializable() => segmentGenerator;

    public override void SetDataSerializable(IDataSerializable? data) => segmentGenerator = data as Segment;
}
