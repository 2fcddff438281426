/*
 * Makes a new point generator on each call; any type but Default gets a plain TrackPointGenerator.
 */
namespace Scamper.Game.Track.Dormant;

public static class TrackPointGeneratorFactory
{
    public static TrackPointGenerator GetGenerator(TrackPointGeneratorType type) =>
        type == TrackPointGeneratorType.Default ? new TrackPointGeneratorDefault() : new TrackPointGenerator();
}
