using System.Reflection;
using System.Text;
using Scamper.Studio;

namespace Scamper.Tests;

public sealed class BakeryTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("scamper-").FullName;

    public void Dispose() => Directory.Delete(folder, true);

    sealed class NoteAttribute(string path) : BakedAttribute
    {
        public override IEnumerable<Baked> Files(MethodInfo description)
        {
            yield return new(path, () => Encoding.UTF8.GetBytes((string)description.Invoke(null, null)!));
        }
    }

    static class Notes
    {
        [Note("notes/one.txt")]
        public static string One() => Greet("one");

        [Note("notes/one.txt")]
        public static string OneChanged() => Greet("another");

        [Note("notes/two.txt")]
        public static string Two() => Greet("two");

        [Note("notes/bad.txt")]
        public static string Bad() => throw new InvalidOperationException("no such thing");

        [BakedList]
        public static IEnumerable<Baked> FromFile() => [new("notes/copy.txt", () => File.ReadAllBytes(Source), Source)];

        [BakedList]
        public static IEnumerable<Baked> FromBaked() => [new("notes/late.txt", () => File.ReadAllBytes(Source), Source) { Stage = BakeStage.Roads }];

        static string Greet(string name) => $"I am {name}";
    }

    static string Source { get; set; } = "";

    string[] Bake(params Func<object>[] descriptions) =>
        [.. Bakery.Bake(descriptions.Select(each => each.Method), folder).Made.Order()];

    [Fact]
    public void OnlyWhatHasChangedIsBaked()
    {
        Assert.Equal(["notes/one.txt", "notes/two.txt"], Bake(Notes.One, Notes.Two));
        Assert.Empty(Bake(Notes.One, Notes.Two));

        Assert.Equal(["notes/one.txt"], Bake(Notes.OneChanged, Notes.Two));
        Assert.Equal("I am another", File.ReadAllText(Path.Combine(folder, "notes/one.txt")));

        File.Delete(Path.Combine(folder, "notes/two.txt"));
        Assert.Equal(["notes/two.txt"], Bake(Notes.OneChanged, Notes.Two));

        File.WriteAllText(Path.Combine(folder, "notes/two.txt"), "I am");
        Assert.Equal(["notes/two.txt"], Bake(Notes.OneChanged, Notes.Two));

        Assert.Empty(Bake(Notes.OneChanged));
        Assert.False(File.Exists(Path.Combine(folder, "notes/two.txt")));
    }

    [Fact]
    public void AChangedSourceFileIsBakedAgain()
    {
        Source = Path.Combine(folder, "source.txt");
        File.WriteAllText(Source, "old");
        Assert.Single(Bake(Notes.FromFile));
        Assert.Empty(Bake(Notes.FromFile));
        File.WriteAllText(Source, "new");
        Assert.Single(Bake(Notes.FromFile));
        Assert.Equal("new", File.ReadAllText(Path.Combine(folder, "notes/copy.txt")));
    }

    [Fact]
    public void AChangeInAContainedTemplateCountsToo()
    {
        Source = Path.Combine(folder, "outer.xml");
        var (inner, innermost) = (Path.Combine(folder, "inner"), Path.Combine(folder, "innermost"));
        File.WriteAllText(Source, $"""<Object><Template name="a" path="{inner}"/></Object>""");
        File.WriteAllText(inner + ".xml", $"""<Object><Template path="{innermost}"/></Object>""");
        File.WriteAllText(innermost + ".xml", "<Object/>");
        Assert.Single(Bake(Notes.FromFile));
        Assert.Empty(Bake(Notes.FromFile));
        File.WriteAllText(innermost + ".xml", """<Object name="b"/>""");
        Assert.Single(Bake(Notes.FromFile));
    }

    [Fact]
    public void WhatIsMadeFromABakedFileFollowsItsChanges()
    {
        Source = Path.Combine(folder, "notes/one.txt");
        Assert.Equal(["notes/late.txt", "notes/one.txt"], Bake(Notes.One, Notes.FromBaked));
        Assert.Empty(Bake(Notes.One, Notes.FromBaked));
        Assert.Equal(["notes/late.txt", "notes/one.txt"], Bake(Notes.OneChanged, Notes.FromBaked));
        Assert.Equal("I am another", File.ReadAllText(Path.Combine(folder, "notes/late.txt")));
    }

    [Fact]
    public void ShadowsAreMadeFromTheModelsBesideTheRoad()
    {
        var roads = typeof(Bakery).Assembly.GetType("Scamper.Studio.Maps.RoadBaking")!.GetMethod("Roads")!;
        var shadows = new BakedListAttribute().Files(roads).Where(thing => thing.Path.Contains("/Road_") && thing.Path.EndsWith("/shadows.glb")).ToList();
        Assert.NotEmpty(shadows);
        Assert.All(shadows, thing => Assert.Contains(thing.Sources, source => source.EndsWith(".glb") && File.Exists(source)));
    }

    [Fact]
    public void AFailureIsToldEachTimeAndStopsNothingElse()
    {
        for (var i = 0; i < 2; i++)
        {
            var report = Bakery.Bake([((Func<string>)Notes.Bad).Method, ((Func<string>)Notes.Two).Method], folder);
            Assert.Equal(["notes/bad.txt"], report.Failed);
            Assert.Equal(i == 0 ? ["notes/two.txt"] : [], report.Made);
        }
    }
}
