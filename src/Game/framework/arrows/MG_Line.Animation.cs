namespace Kelu.Game;

public sealed partial class MG_Line
{
    /// <summary>The moment of the tap and press animations at which the finger is down.</summary>
    public const float PressPose = 0.26f;

    /// <summary>Its animation stands still. With a gesture that must come in time, that means: not yet.</summary>
    public bool IsHeld { get; private set; }

    float _heldAt;

    /// <summary>Shows the arrow and plays its animation from a share of its length, or holds it there.</summary>
    public void AnimFrame(float frm, bool stopF)
    {
        (IsHeld, _heldAt) = (stopF, frm);
        if (IsPlaced)
        {
            setActive(true);
            setAnimFrame(frm, stopF);
            pat = Staying;
        }
    }

    public void AnimFrame_Pat_Press() => AnimFrame(PressPose, stopF: true);

    public void AnimFrame_Pat_Press_OFF() => AnimFrame(PressPose, stopF: false);

    void animStart()
    {
        if (IsHeld)
        {
            setAnimFrame(_heldAt, stopF: true);
        }
        else if (Row.anim_no >= 0)
        {
            AnimatorFor(nameof(animStart))?.Speed = Haste;
        }
    }

    void animReset()
    {
        if (Row.anim_no >= 0)
        {
            Play(AnimatorFor(nameof(animReset)), from: 0, stop: true);
        }
    }

    void setAnimFrame(float frm, bool stopF) => Play(AnimatorFor(nameof(setAnimFrame)), frm < 0 ? 1 : frm, stopF);

    void Play(Animator? animator, float from, bool stop)
    {
        animator?.Play(animName[Row.anim_no], start: from);
        animator?.Speed = stop ? 0 : Haste;
    }

    Animator? AnimatorFor(string caller)
    {
        Animator? animator = Row.anim_no >= 0 ? mdl.Get<Animator>() : null;
        if (animator == null)
        {
            qzDebug.Warning($"{caller}() no Animation pno");
        }

        return animator;
    }
}
