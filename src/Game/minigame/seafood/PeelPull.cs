using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

/// <summary>
/// A drag to the player's right by which skin or shell comes off along the finger. It sits on the place to take hold of, which
/// goes along; a collider on that may offer more. Who lets go can take hold again, and nothing goes back.
/// </summary>
public sealed class PeelPull : Component
{
    const float TouchRadius = 2 * qzTouchCheck.KELU_TOUCH_R, ToTheRight = 0, HandSize = 0.75f;

    /// <summary>How much longer the arrow is than the rest of the way, so that tracing it is enough, also for who stops in its head.</summary>
    const float Excess = 0.14f;

    SceneObject? _hand;
    Vector3 _start;

    /// <summary>How far from the place the finger holds.</summary>
    Vector2 _beside;
    float _pulled, _tugged;

    public MG_Line Arrow { get; init; } = null!;

    /// <summary>How long a drag would pull the whole, in design units.</summary>
    public float Length { get; init; }

    /// <summary>How far the place would go along with the whole.</summary>
    public float Travel { get; init; }

    /// <summary>The pull, from 0 to 1, at which the rest comes off by itself.</summary>
    public float OffAt { get; init; }

    /// <summary>The pull gained from one tug to the next.</summary>
    public float TugEvery { get; init; }

    /// <summary>Told whenever more has come off.</summary>
    public Action<float> Show { get; init; } = null!;

    /// <summary>For splashes and sounds on the way.</summary>
    public Action Tug { get; init; } = null!;

    /// <summary>Where the hand is, seen from the place; null for none.</summary>
    public Vector3? HandPlace { get; init; }

    public bool IsOff => _pulled >= OffAt;

    protected override void OnStarted()
    {
        if (HandPlace is { } place)
            _hand = PlayerHand.Right(Object, HandPose.Pinch).Object.At(place).Turned(0, -35, 0).Scaled(HandSize).Hidden()
                .Add<ReachingHand>().Object;
        _start = Object.Position;
        ShowArrow();
        StartRoutine(Peel());
    }

    static Vector2 OnScreen(Vector3 place) => SceneCameras.Main!.WorldToScreen(place).XY;

    IEnumerator<Wait> Peel()
    {
        while (!IsOff)
        {
            yield return Wait.Until(IsTaken);
            Arrow.Change(INST_OUT);
            _hand?.Active = true;
            while (!IsOff && qzInput.IsTpDat())
            {
                Follow();
                yield return Wait.Frame;
            }

            _hand?.Active = false;
            if (IsOff) continue;
            ShowArrow();
            Arrow.Change(INST_OUT_IN_WAIT);
        }
    }

    /// <summary>What is held near the place comes to the finger at once.</summary>
    bool IsTaken()
    {
        var place = OnScreen(Object.Position);
        bool isNear = qzTouchCheck.qzCheckTpPoint(place.X, place.Y, TouchRadius);
        if (!isNear && !qzCommon.chkTPcell(Object)) return false;

        _beside = isNear ? Vector2.Zero : qzInput.GetTpDat().Point - place;
        return true;
    }

    void Follow()
    {
        // Who has kept the button down since the last part comes back to take hold of this one.
        var finger = qzInput.GetTpDat().Point;
        if (Vector2.Distance(finger, OnScreen(Object.Position)) < TouchRadius) _beside = Vector2.Zero;

        var (from, to) = (OnScreen(_start), finger - _beside);
        float pull = Math.Min(OffAt,
            task_SlideDistance.GetSlideDistance_Par(eDISTANCE_RESULT_TYPE.eDISTANCE_RESULT_TYPE_POSITILIZE,
            from.X, from.Y, to.X, to.Y, ToTheRight, Length));
        if (pull - _tugged > TugEvery)
        {
            Tug();
            _tugged = pull;
        }

        if (pull <= _pulled) return;
        Object.Position -= new Vector3((pull - _pulled) * Travel, 0, 0);
        Show(_pulled = pull);
    }

    /// <summary>As long as the rest of the way.</summary>
    void ShowArrow()
    {
        Arrow.Line360_MdlPos_3D(Object, MG_LINE_PAT_YAJI_S, new(0, 270 - ToTheRight, 0));
        Arrow.StretchTo(Object.Position - new Vector3((OffAt + Excess - _pulled) * Travel, 0, 0));
    }
}
