namespace Scamper.Game.Track;

public static partial class RoadSystemMathUtils
{
    /// <summary>About 1/√x: a first guess from the bits of the number, and one step of Newton's method.</summary>
    public static float InvSqrt(float x)
    {
        var guess = BitConverter.Int32BitsToSingle(1597463007 - (BitConverter.SingleToInt32Bits(x) >> 1));
        return guess * (1.5f - 0.5f * x * guess * guess);
    }

    public static void BenchmarkInvSqrt()
    {
        var slow = TimeOf(MathF.Sqrt);
        EngineLog.Info($"Slow time: {slow} Fast time: {TimeOf(InvSqrt)}");

        static double TimeOf(Func<float, float> function)
        {
            var start = Clock.Real;
            var sum = 10f;
            for (var i = 0; i < 100000; i++) sum += function(sum);
            return Clock.Real - start;
        }
    }
}
