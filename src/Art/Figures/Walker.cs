namespace Kelu.Art;

/// <summary>
/// A painted figure that walks to the left, on the spot: the game lets the land pass by. Its place is between its feet. It is
/// built of the parts that its movements name, each turning about its own joint.
/// </summary>
public sealed class Walker : Component
{
    const float CrossFade = 0.12f;

    static readonly int Stand = Animator.Hash("Stand"), Walk = Animator.Hash("Walk"), Joy = Animator.Hash("Joy"),
        Tumble = Animator.Hash("Tumble");

    Animator _motion = null!;
    bool _acts;

    public LivingFace Face { get; private set; } = null!;

    /// <summary>How fast it walks: 1 is usual, at 0 it stands.</summary>
    public float Pace
    {
        get;
        set
        {
            if (field > 0 != value > 0 && !_acts) _motion.Play(value > 0 ? Walk : Stand, CrossFade);
            field = value;
            if (!_acts) KeepPace();
        }
    }

    /// <param name="moves">With the states Stand, Walk, Joy and Tumble.</param>
    internal static Walker Build(SceneObject figure, LivingFace face, AnimationController moves) =>
        figure.Add(new Walker { Face = face, _motion = figure.Animate(moves) });

    /// <summary>Its shadow, which stays on the ground when it jumps.</summary>
    public static Sprite Shade(float width) => Painter.Sprite("WalkerShade", width + 44, 30, p =>
        p.Soft(Figure.Oval(width, 15), Palette.Shadow.WithAlpha(0.32f), blur: 4), width, pixelsPerUnit: 1);

    /// <summary>It throws its arms, ears or whatever it has into the air, until it walks on.</summary>
    public void Rejoice() => Act(Joy, Mood.Laughing);

    /// <summary>It falls on its bottom, and stays there until it walks on.</summary>
    public void FallDown() => Act(Tumble, Mood.Crying);

    public void WalkOn()
    {
        _acts = false;
        Face.Feel(Face.Usual, 0);
        _motion.Play(Pace > 0 ? Walk : Stand, CrossFade);
        KeepPace();
    }

    void Act(int state, Mood mood)
    {
        _acts = true;
        _motion.Speed = 1;
        _motion.Play(state, CrossFade / 2);
        Face.Feel(mood, float.MaxValue);
    }

    void KeepPace() => _motion.Speed = Pace > 0 ? Pace : 1;
}
