namespace Kelu.MiniGames.MG636;

/// <summary>Something that stands on the road and comes along with it. The map runs it, so that it rests in pauses.</summary>
abstract class MG636_ScrollDeliver_Object : Component
{
    protected const float VEC_SCA_OBJ = 0.75f;

    /// <summary>The stretch of road that it belongs to.</summary>
    public SceneObject Stretch { get; set; } = null!;

    /// <summary>What the hands run into, from its place; null for what they pass over.</summary>
    public virtual Bounds? Volume => null;

    /// <summary>Whether the hands are in it already.</summary>
    public bool IsTouched { get; set; }

    public bool IsGone { get; protected set; }

    /// <summary>The sound of the hands that run into it, and its own.</summary>
    public virtual (SE Blow, SE Answer) Sounds => default;

    protected bool IsHit { get; private set; }

    public abstract void Run(Vector3 hands);

    /// <summary>The hands have run into it, which it shows once.</summary>
    public virtual void SetStartEffect(Vector3 hands)
    {
        if (IsHit) return;
        IsHit = true;
        SoundManager.playSEone(Sounds.Answer);
    }
}
