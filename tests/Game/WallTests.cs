using ArchUnitNET.Domain;
using ArchUnitNET.Loader;
using Scamper.Game;
using Scamper.Game.Bridge;

namespace Scamper.Tests;

/// <summary>The layers of the game. A subsystem uses its own layer and those below it on its side; gameplay and meta-game meet in the bridge.</summary>
public sealed class WallTests
{
    static readonly string[] Gameplay = ["MapFlow", "Runner", "Obstacles", "Spawning"];
    static readonly string[] MetaGame = ["App", "Progression", "Online", "Store", "Activities", "Ads"];

    static readonly (string[] Layer, string[] MayUse)[] Layers =
    [
        (["Core"], []),
        (["Bridge", "LevelData", "Platform"], ["Core"]),
        (["Track"], ["Core", "LevelData"]),
        (["UIKit"], ["Core", "Platform"]),
        (Gameplay, ["Core", "LevelData", "Track", "Bridge", "Football", .. Gameplay]),
        (MetaGame, ["Core", "Platform", "UIKit", "Bridge", "Football", .. MetaGame]),
        (["Football", "Tools"], ["Core", "LevelData", "Track", "Platform", "UIKit", "Bridge", "Football", .. Gameplay, .. MetaGame]),
    ];

    /// <summary>The types that a subsystem uses against the layers, and why.</summary>
    static readonly (string User, string Types, string Why)[] Exceptions =
    [
        ("Core", "PaymentManager PaymentSDK", "the payment SDK says whether music starts switched on"),

        ("Platform", "LAdsAPI", "the overseas facade leads into the advert module"),

        ("LevelData", "SegmentSequence TrackChunk TrackChunkStartPosition TrackWaypoint", "the authoring proxies of the track's records"),

        ("Track", "RoadBakingTools", "the capture of lightmaps asks which decoration plan a built road shows"),

        ("UIKit", "AboutUI CUUserPanel HelpUI LoginManager MainUI PoundEggUI", "the settings and the privacy panel lead on to screens of the app"),
        ("UIKit", "RoleManager", "a preview shows a hat or a backpack on the current role"),

        ("MapFlow", "GameUI", "the HUD keeps the flag of the swimming lesson"),
        ("MapFlow", "UIGetStartFly", "the tutorial ends with the offer of a flight"),
        ("MapFlow", "LoadingUI", "loading moves the progress bar"),
        ("MapFlow", "SegmentGeneratorEditorBehavior", "a segment road keeps its segment in that holder"),

        ("Runner", "GameHelper RoleManager", "the role table says who is an antagonist, and the TV edition's keys go through the HUD"),
        ("Spawning", "DataController", "the party's token changes its look at the new year"),
        ("Spawning", "JewelManager", "pickups on the road are counted for the activities"),
        ("Spawning", "UIGetBoxShowPanel", "a coin box may offer a power-up first"),

        ("App", "AssetManager", "the tutorial is pending only while there are roads for it"),
    ];

    static readonly Lazy<Architecture> Game = new(() => new ArchLoader().LoadAssembly(typeof(Launch).Assembly).Build());

    [Fact]
    public void OnlyTheListedTypesAreUsedAgainstTheLayers()
    {
        var listed = Exceptions.SelectMany(row => row.Types.Split(' ').Select(type => (row.User, Type: type))).ToHashSet();
        var ours = Game.Value.Types.ToHashSet();
        var found = (
            from user in Game.Value.Types
            let subsystem = SubsystemOf(user)
            where subsystem is not null
            from used in user.Dependencies.SelectMany(TypesIn).Where(ours.Contains)
            where SubsystemOf(used) is { } other && other != subsystem && !Layers.Single(row => row.Layer.Contains(subsystem)).MayUse.Contains(other)
            select (Use: (User: subsystem, Type: Outermost(used)), By: Outermost(user))).Distinct().ToLookup(each => each.Use, each => each.By);

        string[] faults =
        [
            .. found.Where(use => !listed.Contains(use.Key)).Select(use => $"{use.Key.User} ({string.Join(", ", use)}) may not use {use.Key.Type}"),
            .. listed.Where(use => !found.Contains(use)).Select(use => $"{use.User} no longer uses {use.Type}: drop the exception"),
        ];
        Assert.True(faults.Length == 0, string.Join('\n', faults.Order()));
    }

    [Fact]
    public void OnlyLaunchNamesThePhone() => Assert.Empty(
        from user in Game.Value.Types
        where Outermost(user) != nameof(Launch)
            && user.Dependencies.SelectMany(TypesIn).Any(used => used.FullName.StartsWith("Scamper.Phone", StringComparison.Ordinal))
        select user.FullName);

    [Fact]
    public void NothingAwakeUsesWhatIsDormant()
    {
        string[] uses =
        [
            .. from user in Game.Value.Types
            where !IsDormant(user)
            from used in user.Dependencies.SelectMany(TypesIn)
            where IsDormant(used)
            select $"{Outermost(user)} uses {Outermost(used)}",
        ];
        Assert.True(uses.Length == 0, string.Join('\n', uses.Distinct()));
    }

    /// <summary>The views of the tools show a panel over a run in whatever state it needs.</summary>
    [Fact]
    public void OnlyItsOwnerSetsTheStateOfARun() => Assert.Equal(["AppViews", "Master", "RunState"], (
        from user in Game.Value.Types
        from call in user.Dependencies.OfType<ArchUnitNET.Domain.Dependencies.MethodCallDependency>()
        where call.TargetMember.FullName.Contains($"{nameof(Master)}::set_{nameof(Master.gameState)}", StringComparison.Ordinal)
        select Outermost(user)).Distinct().Order());

    static IEnumerable<IType> TypesIn(ArchUnitNET.Domain.Dependencies.ITypeDependency dependency) =>
        dependency.TargetGenericArguments.Select(argument => argument.Type).Append(dependency.Target);

    /// <summary>Null for types outside the subsystems, such as <see cref="Launch"/> and the engine's.</summary>
    static string? SubsystemOf(IType type) => type.Namespace?.FullName.Split('.') is ["Scamper", "Game", var subsystem, ..] ? subsystem : null;

    /// <summary>The namespaces of what the running game never calls: operations for content, hosts and editions that are not packaged here.</summary>
    static bool IsDormant(IType type) => type.Namespace?.FullName.Split('.') is ["Scamper", "Game", _, "Dormant", ..];

    static string Outermost(IType type) => type.FullName.Split('+', '`', '[')[0].Split('.')[^1];
}
