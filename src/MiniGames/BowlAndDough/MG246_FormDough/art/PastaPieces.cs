using static Kelu.Art.Palette;
using static Kelu.MiniGames.MG246.eMG246_INGRED_STATE_DEF;

namespace Kelu.MiniGames.MG246;

/// <summary>The piece that is shaped, the hand that does it, and the plate of finished bow ties.</summary>
static class PastaPieces
{
    /// <summary>A pinch beside the middle is so far from it.</summary>
    const float Beside = 1.9f;

    const float ClipSeconds = 2, HandSize = 18;

    /// <summary>The arm comes from the lower right corner.</summary>
    const float ArmAngle = 28;

    /// <summary>So far below its place, in design units, as the pasta's middle is to be seen.</summary>
    const float Below = 28;

    /// <summary>The middle of those that are seen, in the model. Only they are over the pasta.</summary>
    static readonly Vector3 Fingertips = new(-1.1f, 0, -4.5f);

    public static SceneObject Sheet()
    {
        var root = new SceneObject("Pasta").AsMover();

        // One may click the hand as well.
        root.Add(new BoxCollider { Center = new(0, 0.8f, 1), Size = new(9, 2, 9.4f), IsTrigger = true });
        var pasta = PinchedPasta.Build(root);
        var controller = new AnimationController(
            Clip.Once("Sheet", 1), Pinch(_CENTER, 0), Pinch(_LEFT, -Beside), Pinch(_RIGHT, Beside));
        for (var shape = _CENTER; shape <= _RIGHT; shape++) controller.When(MG246_Ingred.StateParameter, (int)shape, $"{shape}");
        var animator = root.Add(new Animator { Controller = controller });
        return root.Add(new MG246_Ingred { m_cmpAnimator = animator, Pasta = pasta }).Object;
    }

    /// <summary>As large as the flat layer needs it, and as seen from above.</summary>
    public static SceneObject Hand()
    {
        var root = new SceneObject("Hand") { Layer = (int)eSYS_LAYER_DEF.eL_2D_COM }.AsMover();
        var arm = root.AddChild("Arm", new(0, -Below, 0)).Turned(0, 0, 180 + ArmAngle);
        var fromAbove = arm.AddChild("Seen from above").Turned(-90, 0, 0).Scaled(HandSize);
        PlayerHand.Right(fromAbove, HandPose.Pinch).Object.At(-Fingertips);
        root.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        root.Add<ReachingHand>();
        return root.Add(new MG246_Hand()).Object;
    }

    /// <summary>A plate, and the bow ties that are still to come onto it: in a ring, and one in the middle.</summary>
    public static Gathering Plate(SceneObject place, int count)
    {
        Tools.Plate.Build(place, Coral).Scaled(0.4f);
        return Gathering.In(place, Enumerable.Range(0, count).Select(i =>
        {
            float angle = 360f * i / (count - 1), radius = i < count - 1 ? 2.85f : 0;
            return place.Part($"Bow tie {i}", Materials.Vegetable, BowTies.Kinds[0]).Scaled(0.5f).Turned(0, angle, 0)
                .At(radius * Maths.Cos(angle), radius > 0 ? 0.6f + 0.12f * (i % 2) : 0.9f, -radius * Maths.Sin(angle));
        }));
    }

    public static void PutOnPlate(Gathering plate, PinchedPasta pasta)
    {
        plate.Next!.Get<MeshRenderer>()!.Mesh = Meshes.Of(BowTies.Kinds[pasta.Number % BowTies.Kinds.Length]);
        plate.Add(pasta.Object);
        pasta.Object.Active = false;
    }

    static Clip Pinch(eMG246_INGRED_STATE_DEF shape, float place) => Clip.Once($"{shape}", ClipSeconds)
        .Set(PinchedPasta.Part, PinchedPasta.Placing, place, place)
        .Set(PinchedPasta.Part, PinchedPasta.Pinching, 0, (0.8f, 1.15f, Ease.OutQuad), (1.4f, 0.92f), 1);
}
