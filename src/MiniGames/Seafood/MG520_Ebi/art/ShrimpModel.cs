/*
 * Builds a shrimp from separate flesh, head, plates and legs under one body, and gives it the
 * clips that MG520_00 plays by share. The rules set the share from the finger's drag, then wind
 * the clip on to its end. The clips find the pieces by name and take their key times from
 * MG520_Ebi, so names and times must stay in step. Sweep computes how plates and legs bunch up in
 * front of the finger.
 */
using static Kelu.MiniGames.MG520.MG520_00;

namespace Kelu.MiniGames.MG520;

/// <summary>A shrimp on the board, with the animations by which it loses its head, its shell and its legs.</summary>
static class ShrimpModel
{
    /// <summary>By variant.</summary>
    public static readonly RawShrimp[] Kinds = [RawShrimp.Tiger, RawShrimp.Sweet];

    /// <summary>Holds all that a shrimp consists of.</summary>
    public const string Body = "Body";

    /// <summary>The neck's place. The head points to the player's left.</summary>
    const float NeckX = 3.4f;

    /// <summary>How far the drag brings what comes off; the rest slips off by itself.</summary>
    const float Dragged = 8.2f;
    /// <summary>
    /// Shares of a clip and degrees: by 0.82 the peeling front has run the whole length, and the
    /// rest of the clip carries the bunch away.
    /// </summary>
    const float SlippedOff = 0.82f, Shaking = 56;

    static readonly Vector3 Gone = new(-36, 4, 0), HeadGone = new(34, 3, 4);

    /// <summary>Its origin is in the middle of its height.</summary>
    public static SceneObject Build(RawShrimp shrimp)
    {
        var root = new SceneObject(shrimp.Name).AsMover();
        var body = root.AddChild(Body, new(NeckX, -shrimp.Middle, -shrimp.PoseAt(0.5f).Place.Z / 2));
        shrimp.BuildFlesh(body);
        var head = shrimp.BuildHead(body).AsMover();
        var shell = body.AddChild("Shell").AsMover();
        for (int i = 0; i < RawShrimp.Plates; i++) shrimp.BuildPlate(shell, i).AsMover();
        var legs = body.AddChild("Legs").AsMover();
        for (int i = 0; i < RawShrimp.Legs; i++) shrimp.BuildLegs(legs, i).AsMover();

        // Speed is 0 because the rules set the share themselves. In the shaking clip 0.5 is the
        // head at rest, and 0.25 turns it by 28 of the 56 degrees. The head must be gone by
        // HEAD_OFF_FRAME, as that clip is played no further. The later clips hold at its last
        // place what came off before.
        body.Animate(Clip.Once("Wait"),
            Clip.Once(anmName[HeadShaken], 1, Ease.Linear).TurnY("Head", Shaking, -Shaking)
                .Stretch("Head", new Vector3(1.12f, 0.95f, 0.95f), Vector3.One, new Vector3(1.12f, 0.95f, 0.95f)),
            Clip.Once(anmName[HeadOff], 1, Ease.Linear)
                .Stretch("Head", Vector3.One, (0.1f, new(1.3f, 0.85f, 0.85f)), (0.16f, new(0.85f, 1.1f, 1.1f)),
                    (0.25f, Vector3.One), Vector3.One)
                .Move("Head", Vector3.Zero, (0.1f, new(0.6f, 0, 0)), (MG520_Ebi.HEAD_OFF_FRAME, HeadGone), HeadGone)
                .TurnY("Head", 0, (0.1f, 0), (MG520_Ebi.HEAD_OFF_FRAME, 70), 70),
            Clip.Once(anmName[BackOff], 1, Ease.Linear).Move("Head", HeadGone, HeadGone)
                .Computed((pose, time) => Sweep(pose, shrimp, "Plate", RawShrimp.Plates, RawShrimp.PlateAt, time))
                .Move("Shell", Vector3.Zero, (SlippedOff, Vector3.Zero), Gone),
            Clip.Once(anmName[LegsOff], 1, Ease.Linear).Move("Head", HeadGone, HeadGone).Move("Shell", Gone, Gone)
                .Computed((pose, time) => Sweep(pose, shrimp, "Legs", RawShrimp.Legs, RawShrimp.LegsAt, time))
                .Move("Legs", Vector3.Zero, (SlippedOff, Vector3.Zero), Gone)).Speed = 0;

        // Hangs on the body and not on the head, so the point from which the finger's way is
        // measured stays put while the head turns.
        var grip = body.AddChild("Head place", new(2.2f, 2 * shrimp.Middle, 0));
        grip.Add(new BoxCollider { Center = new(2, 0, 0), Size = new(13, 4, 10), IsTrigger = true });
        // Waste must follow the order of HeadOff, BackOff and LegsOff: Wind hides the entry at the
        // animation's number less HeadOff.
        return root.Add(new MG520_00
        {
            obj = body,
            HeadLocator = grip,
            Waste = [head, shell, legs],
            BackLocator = Place("Back place", 0.06f, new(0, 0.8f * shrimp.Middle, -0.5f * shrimp.Girth)),
            LegsLocator = Place("Legs place", 0.08f, new(0, 0.2f, 1.35f * shrimp.Girth)),
        }).Object;

        // The whole shrimp can be taken hold of.
        SceneObject Place(string name, float along, Vector3 aside)
        {
            var place = body.AddChild(name, shrimp.PoseAt(along).Place + aside);
            place.Add(new BoxCollider
            {
                Center = new(-shrimp.Length / 2, 0, 0), Size = new(shrimp.Length, 2, 10), IsTrigger = true,
            });
            return place;
        }
    }

    /// <summary>What the finger has passed comes along, one piece over the other.</summary>
    static void Sweep(Posing pose, RawShrimp shrimp, string name, int count, Func<int, float> placeOf, float time)
    {
        float dragged = Dragged / shrimp.Length;
        // The front is a share of the shrimp's length. Up to 0.62 it keeps pace with the drag, so
        // at 0.31 it is 4.1 units along; from there it runs to 1.02 by 0.82, just past the end.
        float front = time < MG520_Ebi.PULL_OFF_FRAME
            ? dragged * time / MG520_Ebi.PULL_OFF_FRAME
            : float.Lerp(dragged, 1.02f, Maths.InverseLerp(MG520_Ebi.PULL_OFF_FRAME, SlippedOff, time));
        // Counts the pieces the front has passed, which needs their places in rising order. With
        // none passed the loop below does nothing, so placeOf(-1) is never asked for.
        int last = 0;
        while (last < count && placeOf(last) < front) last++;
        for (int i = 0; i < last; i++)
        {
            // The first piece lies deepest in the count and so highest: with three passed, they
            // get 2, 1 and 0. The added part grows to 1 over one spacing of 1 / count, so that the
            // pile doesn't jump when the next piece joins.
            float over = last - 1 - i + Maths.InverseLerp(0, 1f / count, front - placeOf(last - 1));
            var (rest, here) = (shrimp.PoseAt(placeOf(i)), shrimp.PoseAt(front - 0.012f * over));
            pose.Move($"{name} {i}", here.Place - rest.Place + new Vector3(0, 0.12f * over, -0.1f * over));
            pose.Turn($"{name} {i}", 0, here.Yaw - rest.Yaw, 0);
        }
    }
}
