/*
 * Fills the catalogue with the player's hands and with the holders of their animations. Register
 * stores a builder per row of the table, under the path that Hand_Common.Load puts together from
 * the same enum name. Build makes root, model, trigger collider and Hand_Common.
 * RegisterAnimations is called by a game with its own holder, and Hand_Common.SetInit later joins
 * the two by comparing their names.
 */
using static Kelu.Game.eKELU_HAND_FILE_NO;

namespace Kelu.Game;

/// <summary>
/// The templates of the player's hands. Each has an animator on its root and the model as its child <see cref="ModelName"/>,
/// for a game's clips to move and pose; locator 0 is under the palm.
/// </summary>
public sealed class HandTemplates : IContent
{
    public const string ModelName = "Model";

    static readonly Color Sore = Color.Hex(0xFFA49A);

    /// <summary>
    /// A hand that is in the enum but has no row here gets no template from Register.
    /// </summary>
    static readonly (eKELU_HAND_FILE_NO Hand, bool IsLeft, HandPose Pose)[] Hands =
    [
        (Hand_01, false, HandPose.Open),
        (Hand_02, true, HandPose.Open),
        (Hand_07, true, HandPose.Cupped),
        (Hand_12, true, HandPose.Cupped),
        (Hand_13, false, HandPose.Open),
        (Hand_15, false, HandPose.Pinch),
        (Hand_16, true, HandPose.Cupped),
        (Hand_21, true, HandPose.Claw),
        (Hand_24, true, HandPose.Flat),
        (Hand_31, true, HandPose.Claw),
        (Hand_34, false, HandPose.Claw),
        (Hand_56, false, HandPose.Cupped),
        (Hand_67, false, HandPose.Fist),
    ];

    /// <summary>Registers a game's animations for a hand, numbered in the order of <paramref name="states"/>.</summary>
    public static void RegisterAnimations(
        Catalogue catalogue, eKELU_HAND_ANIM_NO holder, Func<AnimationController> controller, params string[] states) =>
        catalogue.Template(_heslip_Folder.HAND_ANIM + holder, () =>
        {
            // SetInit looks for the hand's name in this one, ignoring case: hand_01_MG010 fits
            // Hand_01, but not Hand_02.
            var template = new SceneObject(holder.ToString());
            template.Add(new Hand_AnimData { p_HandAnimController = controller() });
            template.Add(new func_SaveAnimID { p_AnimName = states });
            return template;
        });

    public void Register(Catalogue catalogue)
    {
        foreach (var (hand, isLeft, pose) in Hands)
        {
            catalogue.Template(_heslip_Folder.HAND + hand, () => Build(hand.ToString(), isLeft, pose));
        }
    }

    /// <summary>Red all over, with a bump under a plaster.</summary>
    static void Hurt(SceneObject hand)
    {
        // The tint comes before the bump is added, so the bump and its plaster keep their own
        // colours.
        foreach (var renderer in hand.GetAllInTree<MeshRenderer>())
            renderer.SharedMaterial = renderer.SharedMaterial!.Tinted(Sore);
        hand.Part("Bump", Materials.Clay, static () => Shape.Ball(1.5f, 1.3f, 1.5f).Paint(Palette.Cherry)
            .Add(Strip().Turn(0, 45, 0).Add(Strip().Turn(0, -45, 0)).Paint(Palette.Sleeve))).At(-0.2f, 1.2f, -0.6f);

        static Shape Strip() => Shape.Sweep(
            [new(-1.8f, 0.5f, 0), new(-1, 1.15f, 0), new(0, 1.35f, 0), new(1, 1.15f, 0), new(1.8f, 0.5f, 0)],
            _ => 0.5f, flatness: 0.3f);
    }

    static SceneObject Build(string name, bool isLeft, HandPose pose)
    {
        var root = new SceneObject(name).AsMover();
        var model = (isLeft ? PlayerHand.Left(root, pose) : PlayerHand.Right(root, pose)).Object;
        model.Name = ModelName;
        if (name == nameof(Hand_13)) Hurt(model);
        var collider = root.AddChild("Collider");
        collider.Add(new BoxCollider { Center = new(0, 0, -1.4f), Size = new(6, 2.6f, 8.4f), IsTrigger = true });
        root.Add<Animator>();
        // Hand_Common pairs locators and colliders by index and only warns if their numbers
        // differ, so add them in pairs.
        root.Add(new Hand_Common
        {
            p_Hand_Locator = [model.AddChild("Palm", new(0, -1.2f, -0.8f))],
            p_Hand_Collider = [collider],
        });
        return root;
    }
}
