namespace Scamper.Engine;

/// <summary>The particles that an emitter has alive.</summary>
internal sealed class ParticleFlight(Particles emitter)
{
    // The state of a random generator of its own: effects must not use up the game's random numbers.
    static uint randomState = 1;

    static Material? spark;

    Particle[] particles = [];

    // All positions are relative to the emitter, so that they stay exact far out.
    Place last;

    public int Count { get; private set; }

    public void Clear() => Count = 0;

    /// <param name="right">The camera's right axis, for billboarding.</param>
    public void Draw(Vector3 right, Vector3 up, in Place eye)
    {
        if (Count == 0) return;
        var material = emitter.Material ?? (spark ??= new() { Queue = Material.SeeThrough + 50, Shader = Content.Load<Shader>("spark") });
        var centre = emitter.Owner.Place - eye;
        var distance = centre.Length();
        var scale = emitter.Owner.Scale.X;
        foreach (ref readonly var particle in particles.AsSpan(0, Count))
        {
            var age = particle.Age / particle.Life;
            var tint = Colour.Lerp(emitter.Colour, emitter.EndColour, age);
            var half = Maths.Lerp(emitter.Size, emitter.EndSize, age) * scale / 2;
            var (sin, cos) = MathF.SinCos(particle.Angle);
            Vector3 across = (right * cos + up * sin) * half, along = (up * cos - right * sin) * half;
            DrawList.Add(Quad.Mesh, material, Instance.Flat(across, along, centre + particle.Position, new(tint.R, tint.G, tint.B, tint.A)), distance);
        }
    }

    public void Add(int number)
    {
        if (Count + number > particles.Length) Array.Resize(ref particles, Math.Max(16, (Count + number) * 2));
        var scale = emitter.Owner.Scale.X;
        for (var i = 0; i < number; i++)
        {
            // A uniform distribution over a spherical cap.
            var lift = 1 - NextRandom() * (1 - MathF.Cos(emitter.Spread * Maths.Radians));
            var (sin, cos) = MathF.SinCos(NextRandom() * MathF.Tau);
            var aside = MathF.Sqrt(MathF.Max(0, 1 - lift * lift));
            var way = emitter.Owner.Rotation.Turn(new(cos * aside, lift, sin * aside));
            var start = new Vector3(NextRandom() - 0.5f, NextRandom() - 0.5f, NextRandom() - 0.5f).Normalized() * (emitter.Radius * MathF.Cbrt(NextRandom()));
            particles[Count++] = new()
            {
                Position = start * scale,
                Velocity = way * (emitter.Speed * scale * (0.75f + 0.25f * NextRandom())),
                Life = MathF.Max(emitter.Lifetime * (0.75f + 0.25f * NextRandom()), 0.01f),
                Angle = emitter.Spin == 0 ? 0 : NextRandom() * MathF.Tau,
                Spin = emitter.Spin * Maths.Radians * (NextRandom() < 0.5f ? -1 : 1),
            };
        }
    }

    public void Simulate(float seconds)
    {
        var here = emitter.Owner.Place;
        var left = emitter.TakesAlong ? Vector3.Zero : last - here;
        last = here;
        var fall = new Vector3(0, -emitter.Gravity * emitter.Owner.Scale.X * seconds, 0);
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                particle = particles[--Count];
                i--;
                continue;
            }
            particle.Velocity += fall;
            particle.Position += particle.Velocity * seconds + left;
            particle.Angle += particle.Spin * seconds;
        }
    }

    /// <summary>From 0 to 1.</summary>
    static float NextRandom()
    {
        randomState = randomState * 1664525 + 1013904223;
        return (randomState >> 8) / (float)(1 << 24);
    }

    struct Particle
    {
        public Vector3 Position, Velocity;
        public float Age, Life, Angle, Spin;
    }

    [GameStart]
    internal static void Reset()
    {
        randomState = 1;
        spark = null;
    }
}
