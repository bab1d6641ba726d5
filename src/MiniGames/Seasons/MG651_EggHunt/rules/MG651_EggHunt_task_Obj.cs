namespace Kelu.MiniGames.MG651;

/// <summary>What has come up in a row of the hill and rolls down with it. Its game runs it frame by frame.</summary>
abstract class MG651_EggHunt_task_Obj : Component
{
    const float F_LIMIT_HEIGHT = 40, Hidden = -6, Grown = -1;

    /// <summary>Where it lies across its row, by lane.</summary>
    static readonly Vector3[] VEC_POS_LERN = [new(22, 0, 0), new(19.5f, 0, 0), new(16.5f, 0, 0), new(14, 0, 0)];

    /// <summary>It has gone, one way or another.</summary>
    public virtual bool IsReleaseOK => HasRolledAway;

    protected bool HasRolledAway => Object.Position.Y < F_LIMIT_HEIGHT;

    /// <summary>It grows out of the ground while that comes over the top.</summary>
    public virtual void Run() => Object.Scaled(Maths.SmoothStep(Hidden, Grown, Object.Position.Z));

    protected static SceneObject Place(SceneObject row, int lane, string name) => row.AddChild(name, VEC_POS_LERN[lane]);
}
