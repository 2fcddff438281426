namespace Scamper.Game.Track;

/// <summary>Finds the materials of the scene's roads: one on each object below its own.</summary>
public sealed class TrackMaterialFactory : MonoBehaviorSingleton<TrackMaterialFactory>
{
    readonly Dictionary<TrackMaterialType, TrackMaterial> instances = [];

    /// <summary>The material to lay a chunk with: its own or, where the scene has none such, the first there is.</summary>
    public static TrackMaterial? MaterialFor(TrackChunk chunk)
    {
        if (Instance is not { } factory)
        {
            EngineLog.Error("No TrackMaterialFactory found!!");
            return null;
        }
        if (factory.GetMaterial(chunk.trackType) is { } material) return material;
        EngineLog.Error($"There is no track material '{chunk.trackType}' in this scene");
        return factory.Owner.GetBelow<TrackMaterial>(inactiveToo: true);
    }

    /// <summary>The first material of a type, or none. Materials may be added at any time.</summary>
    public TrackMaterial? GetMaterial(TrackMaterialType materialType)
    {
        instances.Clear();
        foreach (var child in Owner.Children)
            if (child.Get<TrackMaterial>() is not { } material)
                EngineLog.Error($"The child '{child.Name}' doesn't contain an 'TrackMaterial' component");
            else if (!instances.TryAdd(material.type, material))
                EngineLog.Error($"Duplicated track material type '{material.type}' in child '{child.Name}'");
        return instances.GetValueOrDefault(materialType);
    }
}
