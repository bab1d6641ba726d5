using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG010.MG010_MakeShape;

namespace Kelu.MiniGames.MG010;

/// <summary>
/// Kelu's hands above the table, before a bowl of mince and a plate.
/// </summary>
sealed class MG010_Scene : IContent
{
    public const string Name = "MG010_MakeShape_Fast";

    const float Gravity = 110;

    /// <summary>Above the cloth, since a lump is larger than its body.</summary>
    const float LostLumpsLieAt = 1.2f;
    const float Pitch = 48, HandSize = 1.2f, LumpRadius = 2;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        float distance = float.Lerp(113, 92, MiniGameStage.RoomAtSides);
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._TABLE, lookAt: new(0, 12.6f, 9), Pitch, distance);
        stage.Root.Add(new SceneGravity { Strength = Gravity });
        stage.Root.AddChild("Table top", HandClips.Middle.WithY(0))
            .Add(new BoxCollider { Size = new(90, 2 * LostLumpsLieAt, 20) });
        var hands = stage.Root.AddChild("Hands", HandClips.Middle - new Vector3(0, P_Y_HAND, P_Z_HAND));
        var (left, right) = (Hand(hands, MG010_HAND_KIND.L), Hand(hands, MG010_HAND_KIND.R));
        var bowl = Tool_Common.Load(eRES_TOOL_COMMON.tool_bowl)!.Copy(stage.Root).At(HandClips.Bowl);
        var game = stage.Add(new MG010_MakeShape
        {
            p_2DMain = stage.Root2D,
            p_Hand_L = left,
            p_Hand_R = right,
            p_Touch_L = TapArea(stage.Root, "Left half", 1),
            p_Touch_R = TapArea(stage.Root, "Right half", -1),
            p_clsRes_Player = SceneObject.Template(() => Lump(left, right)),
            p_BowlObj = bowl,
            p_BowlMeatData = bowl.Part("Mince", Patties.Material, Patties.Supply).At(0, 0.9f, 0),
            Served = Plate(stage.Root),
            p_MaruPartData = SceneObject.Template(PattyEffects.Circle),
            p_MoveEffect = SceneObject.Template(PattyEffects.SpeedLines),
            p_CatchEffectData = SceneObject.Template(PattyEffects.Spray),
            p_ShockData = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!,
            p_GushaData = eff_PT_Common.LoadCustomEffect(pPT_Gusha)!,
            DIV_X_YAJI = 8,
            DIV_Y_YAJI = 4,

            // Flights are shorter than a mouse needs from hand to hand, so that the player sets the pace.
            p_ThrowCnt_Max = 0.3f,
            p_ThrowCnt_Min = 0.14f,
            p_CommandSpdMax = 10,
            p_HandSpdMin = 1,
            p_HandSpdMax = 1.5f,
            p_SpdLvUpCntMin = 45,
            p_SpdLvUpCntMax = 30,
            p_ResetSpdCnt = 60,
            p_IngredOutSpd = 22,
        });
        Caption<Tip>.Build(stage.Root2D, game: 10, () => game.Advice, warnings: [Tip.Hurry, Tip.Dropped, Tip.Bounced]);
    }

    /// <summary>Half of the screen.</summary>
    static SceneObject TapArea(SceneObject root, string name, float side)
    {
        const float width = 60;
        var area = root.AddChild(name, HandClips.Middle + new Vector3(side * width / 2, 0, 0)).Turned(-Pitch, 0, 0);
        area.Add(new BoxCollider { Size = new(width, 70, 0.1f), IsTrigger = true });
        return area;
    }

    static MG010_Hand Hand(SceneObject parent, MG010_HAND_KIND kind)
    {
        bool isRight = kind == MG010_HAND_KIND.R;
        var root = parent.AddChild(isRight ? "Right" : "Left").AsMover().Hidden();
        var model = root.AddChild("Model");
        var wrist = model.AddChild(HandClips.Wrist);
        var skin = (isRight ? PlayerHand.Right(wrist, HandPose.Open) : PlayerHand.Left(wrist, HandPose.Open)).Object;
        skin.At(0, 2.7f, 1.3f).Scaled(HandSize).Name = HandClips.Fingers;

        // Its up is the way that the palm faces. The collider sits off to one side, so that no lump can rest on it.
        var palm = wrist.AddChild("Palm").Turned(0, 0, 180);
        palm.AddChild(MG010_Hand.ColliderName, new(isRight ? -1.5f : 1.5f, -3, 0))
            .Add(new SphereCollider { Radius = LumpRadius });
        model.Animate(HandClips.For(kind));
        root.Add(new RigidBody { IsKinematic = true });
        return root.Add(new MG010_Hand { p_HandData = model, p_HandPosData = palm, p_HandKind = kind, p_HalfAnimFlag = true });
    }

    static SceneObject Lump(MG010_Hand left, MG010_Hand right)
    {
        var stages = Enumerable.Range(0, MG010_Ingred.INGRED_KIND_NUM + 1)
            .Select(stage => SceneObject.Template(() => Stage(stage)));
        return new SceneObject("Lump").AsMover().Add(new MG010_Ingred { p_IngredData = [.. stages] }).Object;

        SceneObject Stage(int stage)
        {
            var model = new SceneObject($"Shape {stage}");
            model.Add(new LumpModel
            {
                Jelly = model.Part("Meat", Patties.Material, Patties.Stage(stage)).AsMover().Add<Jelly>(),
                Collider = model.Add(new SphereCollider { Radius = LumpRadius }),
                Body = model.Add(new RigidBody { UseGravity = false }),
                LeftPalm = left.p_HandPosData,
                RightPalm = right.p_HandPosData,
            });
            return model;
        }
    }

    static SceneObject[] Plate(SceneObject root)
    {
        var plate = Tools.Plate.Build(root).At(HandClips.Plate);
        var patty = Patties.Stage(MG010_Ingred.INGRED_KIND_NUM);
        Vector3[] places = [new(4.3f, 2, -3.2f), new(-4.3f, 2, -3.2f), new(0, 2, 4.7f)];

        // The hand lays them down upside down.
        return [.. places.Select(place => plate.Part("Patty", Patties.Material, patty).At(place).Turned(0, 0, 180).Hidden())];
    }
}
