namespace Scamper.Engine;

/// <summary>While its object is active, some objects elsewhere in the tree show in the place of others. One switch thus puts a shoe on each foot.</summary>
public sealed class Substitution : Component
{
    public List<SceneObject> Shown = [], Hidden = [];

    protected internal override void OnEnabled() => Apply(true);

    protected internal override void OnDisabled() => Apply(false);

    void Apply(bool isOn)
    {
        foreach (var each in Shown)
            if (each.Alive()) each.Active = isOn;
        foreach (var each in Hidden)
            if (each.Alive()) each.Active = !isOn;
    }
}
