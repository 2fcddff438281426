namespace Scamper.Game.Runner;

/// <summary>The ball that the runner dribbles in the stadium.</summary>
sealed class RunnerBall
{
    /// <summary>The part of the role's model that carries the ball. A role without one gets no ball.</summary>
    public SceneObject? ballPoint;

    public SceneObject? Ball { get; private set; }

    /// <summary>Replaces the ball by a new one. False where the role can't carry it.</summary>
    public bool Create(Template? template)
    {
        if (!ballPoint.Alive()) return false;
        Destroy();
        Ball = template?.Copy();
        PutBack();
        return true;
    }

    /// <summary>Puts the ball back at the role's feet, as after a shot.</summary>
    public void PutBack()
    {
        if (!Ball.Alive() || !ballPoint.Alive()) return;
        Ball.AttachTo(ballPoint);
        Ball.LocalScale = Vector3.One;
        Ball.Active = true;
    }

    public void Destroy()
    {
        Ball?.Destroy();
        Ball = null;
    }
}
