using static Kelu.Game.INST_CHANGE_COMMAND;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

/// <summary>
/// A drag to the player's right by which skin or shell comes off along the finger. The place to take hold of goes along; who lets
/// go can take hold there again, and nothing goes back.
/// </summary>
public sealed class PeelPull
{
    const float TouchRadius = 2 * qzTouchCheck.KELU_TOUCH_R, ToTheRight = 0, HandSize = 0.75f;

    float _pulled;

    /// <summary>Where the finger takes hold. It is moved along.</summary>
    public required SceneObject Place { get; init; }

    public required MG_Line Arrow { get; init; }

    /// <summary>How long a drag would pull the whole, in design units.</summary>
    public required float Length { get; init; }

    /// <summary>How far the place would go along with the whole.</summary>
    public required float Travel { get; init; }

    /// <summary>The pull, from 0 to 1, at which the rest comes off by itself.</summary>
    public required float OffAt { get; init; }

    /// <summary>The pull gained from one tug to the next.</summary>
    public required float TugEvery { get; init; }

    /// <summary>Told whenever more has come off.</summary>
    public required Action<float> Show { get; init; }

    /// <summary>For splashes and sounds on the way.</summary>
    public required Action Tug { get; init; }

    /// <summary>Where the hand is, seen from the place; null for none.</summary>
    public Vector3? HandPlace { get; init; }

    /// <summary>Ends when the rest comes off by itself.</summary>
    public IEnumerator<Wait> Run()
    {
        var hand = HandPlace is { } at
            ? PlayerHand.Right(Place, HandPose.Pinch).Object.At(at).Turned(0, -35, 0).Scaled(HandSize).Hidden()
            : null;
        var start = Place.Position;
        float tugged = 0;
        ShowArrow(waits: false);
        while (true)
        {
            yield return Wait.Until(IsTaken);
            Arrow.Change(INST_OUT);
            hand?.Active = true;
            while (qzInput.IsTpDat())
            {
                float pull = Math.Min(DragFrom(start), OffAt);
                if (pull - tugged > TugEvery)
                {
                    Tug();
                    tugged = pull;
                }

                if (pull > _pulled)
                {
                    Place.Position -= new Vector3((pull - _pulled) * Travel, 0, 0);
                    Show(_pulled = pull);
                }

                if (pull >= OffAt)
                {
                    hand?.Active = false;
                    yield break;
                }

                yield return Wait.Frame;
            }

            hand?.Active = false;
            ShowArrow(waits: true);
        }
    }

    static Vector2 OnScreen(Vector3 place) => SceneCameras.Main!.WorldToScreen(place).XY;

    bool IsTaken()
    {
        var place = OnScreen(Place.Position);
        return qzTouchCheck.qzCheckTpPoint(place.X, place.Y, TouchRadius);
    }

    float DragFrom(Vector3 start)
    {
        var (from, to) = (OnScreen(start), qzInput.GetTpDat().Point);
        return task_SlideDistance.GetSlideDistance_Par(eDISTANCE_RESULT_TYPE.eDISTANCE_RESULT_TYPE_POSITILIZE,
            from.X, from.Y, to.X, to.Y, ToTheRight, qzInputLength.ConvF(Length));
    }

    /// <summary>A little longer than the rest of the way, so that tracing it is enough.</summary>
    void ShowArrow(bool waits)
    {
        Arrow.Line360Wait_MdlPos_3D(Place, MG_LINE_PAT_YAJI_S, new(0, 270 - ToTheRight, 0));
        Arrow.StretchTo(Place.Position - new Vector3((OffAt + 0.04f - _pulled) * Travel, 0, 0));
        if (!waits) Arrow.Change(INST_IN);
    }
}
