/*
 * Registers the frying scene and builds it on demand. Register gives the catalogue builders for
 * the scene, the juice and, for each variant, the patty and its raw item; MG001_Main loads the
 * patty and the juice by the same names. Build makes the pan first, because the oil, the juice's
 * place and the smoke hang on it, and hands the parts to MG001_Main through its public fields. The
 * oil and the turner start hidden, and MG001_Main shows them when the patty drops.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG001;

/// <summary>The frying pan on the stove with the turner beside it, and the templates of what is fried.</summary>
sealed class MG001_Scene : IContent
{
    public const string Name = "MG001_Burn";

    const float Gravity = 80;
    /// <summary>
    /// Seen from the pan's foot. PattyArt.RestHeight counts on the same 0.5, so change both
    /// together.
    /// </summary>
    const float PanFloor = 0.5f;

    /// <summary>The stove's top, seen from the grate on which the game's root stands.</summary>
    const float Deck = Stove.DeckHeight - Stove.PanHeight;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene(Name, Build);
        catalogue.Template(_Morvane_Folder.MG001_PROPS + MG001_Main.JuiceName, Juice);
        // The number is the variant's place in Variant.All and goes into the names. MG001_Main
        // picks patty and picture by number, so reordering the list would mix them up.
        foreach (var (number, variant) in Variant.All.Index())
        {
            string name = MG001_Main.IngredName(number);
            catalogue.Template(_Morvane_Folder.MG001_PROPS + name, () => PattyArt.Build(name, variant));
            StepItems.Register(catalogue, $"MENU_GameSelect_001_{number:00}", item => PattyArt.BuildRaw(item, variant));
        }
    }

    static void Build()
    {
        var stage = new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(0, 4, 1), pitch: 47, distance: 125);
        var (root, flat) = (stage.Root, stage.Root2D);
        root.Add(new SceneGravity { Strength = Gravity });
        var pan = Pan(root);
        Serving.Plate(root).At(-22, Deck, -12);
        // Keeps a patty that has missed the pan on the stove.
        root.AddChild("Stove top", new(0, Deck - 5, 0)).Add(new BoxCollider { Size = new(120, 10, 60) });
        // The oil lies 0.03 above the pan's floor: the minus sign is applied after WithY, so the
        // height of -0.53 becomes 0.53, while the pan's offset sideways is undone.
        var game = stage.Add(new MG001_Main
        {
            m_objPan = pan,
            m_objOil = Foods.OilFilm(pan, 8.8f).At(-tool_frypan_00_00.BASE_POS.WithY(-PanFloor - 0.03f)).Hidden(),
            m_objNikujiruLocator = pan.AddChild("Juice place", new(0, PanFloor - 0.08f, 0)),
            m_objFryturn = Turner(root),
            m_objTpChecker = TouchArea(root, "Touch checker", new(0, 2, 7), new(26, 1, 38)),
            m_objSpdChecker = TouchArea(root, "Speed checker", new(0, 9, 3), Vector3.One),
            m_resProgressIcon = ProgressIconTemplates.Row,
            m_resPtGood = Effect(pPT_OK_HEART_00_00),
            m_resPtBohun = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_smoke_12_00)!,
            m_resGusha = Effect(pPT_Gusha),
            m_cmpCircleKira = SuccessRing(flat),
            m_cmpSmoke = Effect(pPT_MGNormalSmoke).Copy(pan).At(0, 6, -16).Get<eff_PT_MGNormalSmoke>()!,
            m_cmpLightEx = Effect(pPT_LightEx).Copy(flat).Get<eff_PT_LightEx>()!,
            m_cmpMeterShake = ShakeMeter(flat),
            m_cmpTimer = keluTimer.Build(flat),
            Topping = Serving.Topping(root),
        });
        Caption<Tip>.Build(flat, game: 1, () => game.Advice, cues: [Tip.LetGo, Tip.Flick],
            warnings: [Tip.Burnt, Tip.Dropped, Tip.Burst], x: -90);
    }

    static SceneObject Effect(eRES_EFF_CUSTOM_EFFECT kind) => eff_PT_Common.LoadCustomEffect(kind)!;

    static SceneObject Pan(SceneObject root)
    {
        var pan = Tool_Common.Load(eRES_TOOL_COMMON.tool_frypan_00_00)!.Copy(root).At(tool_frypan_00_00.BASE_POS).AsMover();
        // Kinematic, so that neither gravity nor a landing patty moves the pan.
        pan.Add(new RigidBody { IsKinematic = true, Interpolation = Interpolation.Interpolate });
        PlayerHand.Gripping(pan.Children[0], Tools.Pan);

        // The pan stands at BASE_POS, so this offset brings its children back over the root's
        // origin; WithY then sets their height in the pan. The base below has its middle 3 under
        // the floor and is 6 high, so its top is level with PanFloor.
        var middle = -tool_frypan_00_00.BASE_POS;
        var feelers = pan.AddChild(MG001_Humburg.c_sHitName);

        // The pan's own floor is too thin for a snap, in which it travels its whole thickness in one step.
        feelers.AddChild("Base", middle.WithY(PanFloor - 3)).Add(new BoxCollider { Size = new(18, 6, 18) });
        // A trigger only feels the patty; the solid base holds it up.
        var floor = feelers.AddChild("Floor", middle.WithY(PanFloor));
        floor.Add(new CylinderCollider { Radius = 8.8f, Height = 2.4f, IsTrigger = true });
        floor.Add<MG001_PanCollision>();
        feelers.AddChild("Rim", middle.WithY(4)).Add(new CylinderCollider { Radius = 11, Height = 2, IsTrigger = true });
        return pan;
    }

    // The rules hold the turner's root above the patty's middle; the blade hangs down from it to the patty's face.
    static SceneObject Turner(SceneObject root)
    {
        const float BladeClearance = 0.65f;
        // When the root is held at c_vec3FryturnMovePos.Y above the patty's middle, the blade
        // comes to HalfHeight + 0.65, just clear of the face. At the start the root stands at Deck
        // + drop + 0.2 and the tool hangs by drop below it, so it waits 0.2 above the deck.
        float drop = MG001_tool_Fryturn.c_vec3FryturnMovePos.Y - PattyArt.HalfHeight - BladeClearance;
        var turner = root.AddChild("Turner", new(-16, Deck + drop + 0.2f, -2.5f)).Hidden();
        var tool = Tool_Common.Load(eRES_TOOL_COMMON.tool_fryturn_00)!.Copy(turner).At(0, -drop, 0);
        var hand = PlayerHand.Gripping(tool.Children[0], Tools.Turner).Object.Hidden();
        return turner.Add(new MG001_tool_Fryturn { Hand = hand.Add<ReachingHand>().Object }).Object;
    }

    /// <summary>
    /// A trigger, because a solid box above the pan would stop the falling patty.
    /// </summary>
    static SceneObject TouchArea(SceneObject root, string name, Vector3 place, Vector3 size) =>
        root.AddChild(name, place).Add(new BoxCollider { Size = size, IsTrigger = true }).Object;

    static eff_PT_CircleKira SuccessRing(SceneObject flat)
    {
        var ring = eff_PT_CircleKira.GetComponentSub(Effect(pPT_CircleKira).Copy(flat).At(0, 0, defineApl.Z_EFF))!;
        (ring.m_bDisp, ring.m_fWidth, ring.m_fHeight) = (false, 290, 215);
        return ring;
    }

    static MG_Meter ShakeMeter(SceneObject flat)
    {
        // Has the template, place and scale of the press meter in MG001_Main, so the two would
        // cover each other if both were shown.
        var meter = MG_Meter.Load(eMeterNo.MG_Meter_10_07).Copy(flat).At(-280, 0, 0).Scaled(2.5f, 2.5f, 1).Get<MG_Meter>()!;
        meter.m_Disp = false;
        return meter;
    }

    /// <summary>
    /// LandPatty enters this for the steak alone and fades it in.
    /// </summary>
    static SceneObject Juice()
    {
        var juice = new SceneObject(MG001_Main.JuiceName).AsMover();
        juice.Part("Puddle", Materials.Liquid, () => Foods.Puddle(Garnish.Crust).Scale(7.6f, 0.5f, 6.5f)).WithoutShadow();
        return juice.Add<MG001_Nikujiru>().Object;
    }
}
