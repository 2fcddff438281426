namespace Scamper.Bench;

/// <summary>The scene that is drawn against the clock: a road, sixty trees, flowers and stones, three runners, obstacles and coins.</summary>
static class Grove
{
    static readonly string[] Trees = ["RoundTree", "Pine", "AppleTree", "Birch", "BlossomTree", "RoundTree"];
    static readonly string[] Undergrowth = ["Bush", "Flowers", "Rock", "Tulips", "BerryBush", "Mushroom", "Grass", "Signpost"];

    public static void Plant()
    {
        var ground = new SceneObject("ground").Add<MeshView>();
        (ground.Mesh, ground.Material) = (Road(), new() { Queue = 2500 });
        for (var i = 0; i < 60; i++) Put(Trees[i * 7 % 6], Side(i) * (44 + i * 53 % 17 * 3), 20 + i * 13, i * 71, 9);
        for (var i = 0; i < 40; i++) Put(Undergrowth[i * 5 % 8], Side(i) * (29 + i * 31 % 7), 30 + i * 15, i * 71, 3);
        foreach (var (role, lane, ahead) in (ReadOnlySpan<(int, float, float)>)[(1, 0, 65), (2, -15, 110), (9, 15, 95)])
            Content.Load<Template>($"Player/GameModel/Player_{role}")!.CopyTo(new(lane, 0, ahead)).Get<ClipPlayer>()!.Play("Run");
        foreach (var (obstacle, lane, ahead) in (ReadOnlySpan<(string, float, float)>)[("Crate", 15, 170), ("Cart", 0, 220), ("Hurdle", -15, 260)])
            Put(obstacle, lane, ahead, 0, 8);
        for (var i = 0; i < 12; i++) Put("Coin", 0, 90 + i * 9, i * 20, 2);

        var camera = new SceneObject("camera") { Tag = "MainCamera", LocalPosition = new(0, 17, 0), LocalRotation = Maths.Look(new(0, -6, 80)) };
        camera.Add<Camera>();

        static float Side(int number) => number % 2 == 0 ? -1 : 1;
    }

    static void Put(string model, float aside, float ahead, float yaw, float shadow)
    {
        var thing = new SceneObject(model) { LocalPosition = new(aside, 0, ahead), LocalAngles = new(0, yaw, 0) };
        thing.Add<ModelView>().Show(Content.Load<Model>(model));
        thing.Add<ContactShadow>().Radius = shadow;
    }

    static Mesh Road()
    {
        var mesh = new Mesh { };
        Strip(-400, -24, 0, "#84C457");
        Strip(24, 400, 0, "#84C457");
        Strip(-24, 24, 0, "#E9C48F");
        foreach (var line in (ReadOnlySpan<float>)[-23, -7.5f, 7.5f, 23]) Strip(line - 0.6f, line + 0.6f, 0.05f, "#FFFFFF");
        mesh.RecalculateNormals();
        mesh.Changed();
        return mesh;

        void Strip(float left, float right, float height, string colour)
        {
            var first = mesh.Positions.Count;
            mesh.Positions.AddRange([new(left, height, -50), new(left, height, 1050), new(right, height, 1050), new(right, height, -50)]);
            mesh.Colours.AddRange(Enumerable.Repeat(Colour.Parse(colour).ToBytes(), 4));
            mesh.Triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
    }
}
