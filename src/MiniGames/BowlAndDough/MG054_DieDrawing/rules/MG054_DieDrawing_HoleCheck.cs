/*
 * Finds out whether a kinematic copy of a given collider meets a hole, by counting trigger
 * entries; callers wait for CheckHitCheckTiming before they read CheckOtherHit, as contacts are
 * only reported once physics steps have run.
 */
namespace Kelu.MiniGames.MG054;

/// <summary>Lies where the cutter comes down for a moment, and finds out whether it touches a hole.</summary>
sealed class MG054_DieDrawing_HoleCheck : Component, ITriggerListener
{
    public const string HoleName = "Hole collider";

    int s_Cnt;

    public int p_NowHitNum { get; private set; }

    public static MG054_DieDrawing_HoleCheck SetInit(SceneObject collider, SceneObject parent, Vector3 place)
    {
        var probe = parent.AddChild("HoleCheck", place);
        collider.Copy(probe).At(0, 0, 0).Name = "Probe";
        probe.Add(new RigidBody { IsKinematic = true });
        return probe.Add<MG054_DieDrawing_HoleCheck>();
    }

    /// <summary>
    /// True from the second fixed step on; before that, no hits may only mean that none were looked
    /// for yet.
    /// </summary>
    public bool CheckHitCheckTiming() => s_Cnt > 1;

    public bool CheckOtherHit() => p_NowHitNum > 0;

    public void OnTriggerEnter(Collider other)
    {
        // The name may be on the collider's own object or on its parent.
        if (IsHole(other.Object) || IsHole(other.Object.Parent)) p_NowHitNum++;
    }

    protected override void OnFixedStep() => s_Cnt++;

    static bool IsHole(SceneObject? touched) => touched?.Name == HoleName;
}
