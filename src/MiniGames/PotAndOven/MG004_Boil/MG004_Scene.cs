using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG004._eMG004_PARA_DEF;

namespace Kelu.MiniGames.MG004;

/// <summary>The pot on the stove, and the hand that stirs in it.</summary>
sealed class MG004_Scene : IContent
{
    public const string Name = "MG004_Boil";

    const float Pitch = 48;
    const float PotLevel = 0.76f, PanLevel = 0.42f;

    /// <summary>How much of a sauce food takes on; meatballs have looks of their own for that.</summary>
    const float Coating = 0.4f;

    /// <summary>At this height are ingredients dragged: just over the rim, so that a finger on the pot is over the pot.</summary>
    const float DragHeight = 10;

    public void Register(Catalogue catalogue) => catalogue.Scene(Name, Build);

    static void Build()
    {
        var dish = MG004_Main.ChosenDish();
        var recipe = MG004_Tbl.Recipes[(int)dish];
        var stage = dish == _MEAT_BALL
            ? new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(0, 6, 0), pitch: Pitch, distance: 98)
            : new MiniGameStage(GAMECTRL_CENTER_DEF._CONRO, lookAt: new(0, 7, 0), pitch: Pitch, distance: 108);
        var (root, flat) = (stage.Root, stage.Root2D);
        var pot = Pot(root, dish);
        var utensil = HeldUtensil.Build(root, recipe.Utensil, dish == _MEAT_BALL ? Tools.Pan.Hollow! : Tools.Pot.Hollow!);
        pot.Food.Spoon = utensil;
        if (dish != _MEAT_BALL) pot.Food.Coating = Coating;
        var game = stage.Add(new MG004_Main
        {
            Pot = pot,
            m_objLinkedOtama = utensil,
            m_objLinkedPutIngredMove = TouchPlane(root, "Drag plane", DragHeight),
            m_resIngreds = [.. recipe.Kinds.Select(kind => PotFood.Template(kind, dish))],
            m_resDai = SceneObject.Template(Sign),
            m_resPtLight_Circle = SceneObject.Template(() => Particles.Effect("Light", Glints())),
            m_resEfPtGood = Effect(pPT_OK_HEART_00_00),
            m_resEfBad = Effect(pPT_Gusha),
            m_resEffectFail = Effect(pPT_NG_SMOKE_00_00),
            m_cmpLinkedSmoke = eff_PT_MGNormalSmoke.Entry(
                eff_PT_MGNormalSmoke.Load()!, root, new(0, 6, -4), _EFF_MG_NORMAL_SMOKE_MODE._TOOL_NABE_00_00),
            m_cmpLinkedCircleKira = SuccessRing(flat),
        });
        Caption<Tip>.Build(flat, game: 4, () => game.Advice, warnings: [Tip.Wrong, Tip.Burnt, Tip.Spilt]);
    }

    static SceneObject Effect(eRES_EFF_CUSTOM_EFFECT kind) => eff_PT_Common.LoadCustomEffect(kind)!;

    static MG004_InNabe Pot(SceneObject root, _eMG004_PARA_DEF dish)
    {
        bool isPan = dish == _MEAT_BALL;
        var tool = isPan ? Tools.Pan : Tools.Pot;
        var pot = root.AddChild("Pot").AsMover();
        var model = Tool_Common.Load(isPan ? eRES_TOOL_COMMON.tool_frypan_00_00 : eRES_TOOL_COMMON.tool_nabe_00_00)!.Copy(pot);
        if (isPan) model.At(tool_frypan_00_00.BASE_POS);

        var liquid = Liquid.In(pot, tool, fill: 0, Broths.Of(dish));
        float level = isPan ? PanLevel : PotLevel, surface = tool.Hollow!.HeightAt(level);
        var bubbles = Particles.Bubbles(radius: 7, size: 1.2f);
        pot.AddChild("Bubbles", new(0, surface - 2.6f, 0)).Add(bubbles);
        return pot.Add(new MG004_InNabe
        {
            m_cmpSuimen = liquid,
            Bubbles = bubbles,
            m_objLinkedTpCollider = TouchPlane(pot, "Touch plane", surface),
            m_objLinkedLocateFood01 = pot.AddChild("Food", new(0, surface + 3, 0)),
            Food = Floating.In(pot, tool.Hollow),
            Level = level,
            Noodles = dish is _SOBA or _EBITEN_UDON ? NoodleNest.Build(liquid, surface, isThick: dish == _EBITEN_UDON) : null,
        });
    }

    static SceneObject TouchPlane(SceneObject parent, string name, float height) =>
        parent.AddChild(name, new(0, height, 0)).Add(new BoxCollider { Size = new(160, 0.1f, 160), IsTrigger = true }).Object;

    static eff_PT_CircleKira SuccessRing(SceneObject flat)
    {
        var ring = eff_PT_CircleKira.GetComponentSub(Effect(pPT_CircleKira).Copy(flat).At(0, 0, defineApl.Z_EFF))!;
        (ring.m_bDisp, ring.m_fWidth, ring.m_fHeight) = (false, 250, 250);
        return ring;
    }

    /// <summary>A sign that faces the camera, like the pictures on the bar. What is wanted stands in front of it.</summary>
    static SceneObject Sign()
    {
        var sign = new SceneObject("Sign").AsMover();
        sign.Part("Plate", Materials.Clay, () => Shape.Lathe(40, (0, -0.8f, 0, Palette.Coral), (7.2f, -0.8f, 0.3f),
                (7.1f, 0.3f, 0.3f), (6.1f, 0.3f, 0.2f), (6, 0, 0, Palette.EggCream), (0, 0)))
            .At(0, 0.4f, -2.6f).Turned(90 - Pitch, 0, 0).WithoutShadow();
        return sign;
    }

    static ParticleEmitter Glints() => new()
    {
        Sprites = [ParticleSprites.Twinkle(Slabs.Gold)], Rate = 7, MaxParticles = 12, Shape = EmitterShape.Circle(4.6f),
        Lifetime = (0.5f, 0.8f), Speed = (2, 5), Size = (0.9f, 1.8f), SizeOverLife = [0, 1, 0],
    };
}
