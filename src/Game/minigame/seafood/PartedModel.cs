namespace Kelu.Game;

/// <summary>
/// A food that comes apart in stages. Its animations stand still, and the rules wind them: by a drag, or with a tween for each
/// stroke. Their animators stand in the template with speed 0.
/// </summary>
public abstract class PartedModel : Component
{
    const int Layer = 0;

    /// <summary>By number, the animated object and its state.</summary>
    protected abstract IReadOnlyList<(SceneObject Model, string State)> Animations { get; }

    /// <summary>Winds an animation to a place from 0 to 1.</summary>
    public void play(int idx, float frm)
    {
        if (CHK_Index(idx, Animations.Count, nameof(play))) Wind(idx, frm);
    }

    /// <summary>Lets an animation play by itself, from its start.</summary>
    public void play(int idx)
    {
        if (!CHK_Index(idx, Animations.Count, nameof(play))) return;
        qzModelAnim_Mecanim.SetResume(AnimatorOf(idx));
        Wind(idx, 0);
    }

    protected static bool CHK_Index(int idx, int count, string operation)
    {
        if (idx >= 0 && idx < count) return true;
        qzDebug.Warning($"{operation}(): idx[ {idx} ] is out of range( {count}\n");
        return false;
    }

    Animator AnimatorOf(int idx) => Animations[idx].Model.Get<Animator>()!;

    void Wind(int idx, float share) =>
        qzModelAnim_Mecanim.SetTime_String(AnimatorOf(idx), Animations[idx].State, Layer, 0, share);
}
