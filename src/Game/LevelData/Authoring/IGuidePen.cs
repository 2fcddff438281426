namespace Scamper.Game;

/// <summary>Draws guide shapes in an authoring scene, in the space of an object.</summary>
public interface IGuidePen
{
    void Box(SceneObject space, Vector3 centre, Vector3 size, Colour colour);

    void Ball(SceneObject space, Vector3 centre, float radius, Colour colour);
}
