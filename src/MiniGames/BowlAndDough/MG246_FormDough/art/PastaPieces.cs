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

    /// <summary>Of the model. Only they are over the pasta.</summary>
    static readonly Vector3 Fingertips = new(0.9f, 0, -5.6f);

    public static SceneObject Sheet()
    {
        var root = new SceneObject("Pasta").AsMover();

        // One may click the hand as well.
        root.Add(new BoxCollider { Center = new(0, 0.8f, 1), Size = new(9, 2, 9.4f), IsTrigger = true });
        PinchedPasta.Build(root);
        var controller = new AnimationController(
            Clip.Once("Sheet", 1), Pinch(_CENTER, 0), Pinch(_LEFT, -Beside), Pinch(_RIGHT, Beside));
        for (var shape = _CENTER; shape <= _RIGHT; shape++) controller.When(MG246_Ingred.StateParameter, (int)shape, $"{shape}");
        var animator = root.Add(new Animator { Controller = controller });
        return root.Add(new MG246_Ingred { m_cmpAnimator = animator }).Object;
    }

    /// <summary>As large as the flat layer needs it, and as seen from above.</summary>
    public static SceneObject Hand()
    {
        var root = new SceneObject("Hand") { Layer = (int)eSYS_LAYER_DEF.eL_2D_COM }.AsMover();
        var arm = root.AddChild("Arm", new(0, -Below, 0)).Turned(0, 0, 180 + ArmAngle);
        var fromAbove = arm.AddChild("Seen from above").Turned(-90, 0, 0).Scaled(HandSize);
        PlayerHand.Right(fromAbove, HandPose.Pinch).Object.At(-Fingertips);
        root.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        return root.Add(new MG246_Hand()).Object;
    }

    /// <summary>A plate, and the bow ties that are still to come onto it.</summary>
    public static SceneObject[] Plate(SceneObject place, int count)
    {
        Tools.Plate.Build(place, Coral).Scaled(0.4f);
        return
        [
            .. Enumerable.Range(0, count).Select(i => place.Part($"Bow tie {i}", Materials.Vegetable,
                static () => Preparations.BowTie(Pea, RolledDough.Spinach))
                .At(Shape.Spread(i, count, 2.1f).WithY(0.8f + 0.12f * i)).Turned(8 * Maths.Sin(90 * i), 137 * i, 0).Hidden()),
        ];
    }

    static Clip Pinch(eMG246_INGRED_STATE_DEF shape, float place) => Clip.Once($"{shape}", ClipSeconds)
        .Set(PinchedPasta.Part, PinchedPasta.Placing, place, place)
        .Set(PinchedPasta.Part, PinchedPasta.Pinching, 0, (0.8f, 1.15f, Ease.OutQuad), (1.4f, 0.92f), 1);
}
