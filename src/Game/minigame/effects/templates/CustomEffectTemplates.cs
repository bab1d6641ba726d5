/*
 * Files a template under MG_PT for the custom effect kinds. Register asks Reward, then Blow, then
 * InKitchen: the first two answer null for a kind that is not theirs, and the last throws. An
 * answer is a root object that holds the look and, for most kinds, the component that plays it.
 * Linked sprites and particles are fetched by path from what ParticleTemplates and
 * SpriteEffectTemplates register. SparkleTrail and FlyingHearts stand apart from the catalogue and
 * are called directly by those who need them.
 */
using static Kelu.Art.Particles;
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.eRES_EFF_EFS;
using static Kelu.Game.eRES_EFF_PT;
using static Kelu.Game.SpriteEffectTemplates;

namespace Kelu.Game;

/// <summary>The shared templates that carry an effect component, with all that is linked to it.</summary>
public sealed partial class CustomEffectTemplates : IContent
{
    /// <summary>For a field that is handed to <see cref="eff_PT_LineKira.Entry"/>.</summary>
    public static SceneObject SparkleTrail() =>
        SceneObject.Template(() => With(Flat("LineKira"), new eff_PT_LineKira { m_resPtKira = Linked(PT_Light_00_00) }));

    /// <summary>Puts the flying hearts into a scene.</summary>
    public static eff_PT_HeartMove FlyingHearts(SceneObject? parent, bool onLastLayer = false)
    {
        // Builds a live object under the parent rather than a template, and returns the component
        // so that the caller can start it.
        var root = new SceneObject("HeartMove", parent);
        // The inner Add runs while the initializer is evaluated, so the light component is already
        // on the object when eff_PT_HeartMove is added.
        return root.Add(new eff_PT_HeartMove
        {
            m_b2D_Last = onLastLayer,
            m_compEffLightEx = root.Add(new eff_PT_LightEx { m_ePTLight = EFF_PT_LIGHT_EX.COLORFUL_01 }),
            m_objSpHeart = SceneObject.Template(() => Still("Heart", ParticleSprites.Heart(Slabs.Pink) with { Size = new(72) })),
        });
    }

    public void Register(Catalogue catalogue)
    {
        // The range leaves out the value that sorts last in the enum, so a new kind must sort
        // before it to be registered. It also needs a case in one of the three switches, or
        // InKitchen throws when the factory runs.
        foreach (var kind in Enum.GetValues<eRES_EFF_CUSTOM_EFFECT>()[..^1])
            catalogue.Template(_Morvane_Folder.MG_PT + kind, () =>
                Named($"{kind}", Reward(kind) ?? Blow(kind) ?? InKitchen(kind)));
    }

    /// <summary>
    /// The face of pPT_CircleKira is the pPT_OK_HEART_00_00 template that Register files from this
    /// same switch, so a change to that mark shows there too.
    /// </summary>
    static SceneObject? Reward(eRES_EFF_CUSTOM_EFFECT kind) => kind switch
    {
        pPT_LightEx => With(Flat(""), new eff_PT_LightEx()),
        pPT_PT_AreaKira => ScreenSparkle(),
        pPT_CircleKira => With(Flat(""), new eff_PT_CircleKira
        {
            m_resPtKira = Linked(PT_Light_04_00),
            m_resFace = Resources.Template(_Morvane_Folder.MG_PT + pPT_OK_HEART_00_00),
        }),
        pPT_OK_HEART_00_00 => JudgeMark(_EFF_PT_OX_MODE_DEF._EFF_PT_OX_MODE_O, Hearts(), EFS_OK_00_00),
        pPT_NG_SMOKE_00_00 => JudgeMark(_EFF_PT_OX_MODE_DEF._EFF_PT_OX_MODE_X, Gloom(), EFS_NG_00_00),
        pPT_Gusha => With(Animated("", MarkSprites.Crush, 1, Clip.Loop("Throb", 0.5f).Scale("", 1, 1.05f, 1)), new eff_Gusha()),
        pPT_foodChange_00 => FoodChange(),
        _ => null,
    };

    /// <summary>
    /// pPT_EF_hand_01_00, pPT_EF_shock_02_01 and the two winds get a picture but no component here.
    /// The hand and pPT_EF_wind_01_00 also loop, so their clips do not end by themselves.
    /// </summary>
    static SceneObject? Blow(eRES_EFF_CUSTOM_EFFECT kind) => kind switch
    {
        pPT_EF_BuruBuru => ShakeLines(),
        pPT_EF_Cut_00 => With(Flat(""), new eff_EF_Cut_00 { p_EffectData = Linked(EFS_cut_00_00) }),
        pPT_EF_Recovery => With(Flat(""), new eff_EF_Recovery { p_EffData = Linked(EFS_recovery_00) }),
        pPT_EF_touch_00 => With(Flat(""), new eff_EF_touch_00 { p_EffectData = Linked(EFS_touch_00_00) }),
        pPT_EF_hand_01_00 => Animated("", GuideSprites.HandFromBelow, 0.33f, Clip.Loop("Rub", 0.6f).TurnZ("", -8, 8, -8)),
        pPT_EF_shock_02_01 => Still("", MarkSprites.Bang),
        pPT_EF_shock_04_00 =>
            Playing(MarkSprites.Knock, Spreading("Knock", 0.3f), played => new eff_EF_Shock_04 { p_AnimData = played }),
        pPT_EF_shock_05 =>
            Playing(MarkSprites.Rays(Slabs.Gold), Spreading("Hit", 0.35f), played =>
                new eff_EF_Shock_05 { m_ShockAnimator = played }),
        pPT_EF_shock_06 =>
            Playing(MarkSprites.Rays(Slabs.Violet), Spreading("Miss", 0.35f), played =>
                new eff_EF_Shock_06 { m_ShockAnimator = played }),
        pPT_EF_shock_07_00 =>
            With(Animated("", MarkSprites.Halo(Slabs.Primary), 3, Spreading("Ring", 0.4f)), new EF_shock_07_00()),
        pPT_EF_shock_07_01 => With(
            Animated("", MarkSprites.Rays(Slabs.Gold), 2.6f, Clip.Once("Rays", 0.3f, Ease.OutCubic).Scale("", 0.3f, 1)),
                new EF_shock_07_01()),
        pPT_EF_wind_00_00 => Animated("", MarkSprites.Gust, 1, Clip.Once("Blow", 0.5f).MoveX("", -60, 60).Fade("", 0, 1, 0)),
        pPT_EF_wind_01_00 =>
            Animated("", MarkSprites.Gust, 1.5f, Clip.Loop("Blow", 0.5f, Ease.Linear).MoveX("", -80, 80).Fade("", 0, 1, 0)),
        pPT_Shock_00 => Impact(),
        _ => null,
    };

    /// <summary>
    /// The path, folder plus enum name, has to match the one ParticleTemplates.Register uses. The
    /// lookup may give null, and the mark at the end only silences the compiler, so a mismatch
    /// would travel on into the component's field.
    /// </summary>
    static SceneObject Linked(eRES_EFF_PT kind) => Resources.Template(_Morvane_Folder.COM_RES_PT + kind)!;

    /// <summary>
    /// Works like the overload above, for the sprites that SpriteEffectTemplates.Register files.
    /// </summary>
    static SceneObject Linked(eRES_EFF_EFS kind) => Resources.Template(_Morvane_Folder.COM_RES_EFS + kind)!;

    /// <summary>
    /// Returns the root and not the component, so that calls can be nested and a switch arm can end
    /// with it.
    /// </summary>
    static SceneObject With<T>(SceneObject root, T component) where T : Component, new() => root.Add(component).Object;

    static SceneObject Named(string name, SceneObject root)
    {
        root.Name = name;
        return root;
    }

    static SceneObject Holding(params ReadOnlySpan<SceneObject> parts)
    {
        var root = Flat("");
        foreach (var part in parts) part.SetParent(root);
        // Has to follow the loop, as it reaches only what already hangs under the root. Parts made
        // by Effect do not come from Flat, so this is what gives them the root's 2D layer.
        root.SetLayerOfTree(root.Layer);
        return root;
    }

    static SceneObject Playing<T>(Sprite sprite, Clip clip, Func<Animator?, T> watcher) where T : Component, new()
    {
        var root = Animated("", sprite, 1, clip);
        // Animated puts the picture, with its animator, in the first child. The watcher gets that
        // animator so that the component can tell how far the clip has come.
        return With(root, watcher(root.Children[0].Get<Animator>()));
    }

    static SceneObject ScreenSparkle()
    {
        var root = Flat("");
        // The light is added while the initializer is evaluated, so it is on the root before
        // eff_PT_AreaKira is.
        return With(root, new eff_PT_AreaKira { m_cmpPtLightEx = root.Add<eff_PT_LightEx>() });
    }

    /// <summary>
    /// Joins the particles and the verdict sprite under one root. The particles' own root is named
    /// with a constant of eff_PT_ox, so Hearts and Gloom must keep those names.
    /// </summary>
    static SceneObject JudgeMark(_EFF_PT_OX_MODE_DEF mode, SceneObject particles, eRES_EFF_EFS sprite) =>
        With(Holding(particles, Build(sprite)), new eff_PT_ox { m_eMode = mode });

    // Most marks show their particles alone, so these tell the verdict by themselves. The mark enlarges them 30 times.
    static SceneObject Hearts() => Effect(eff_PT_ox.c_sParticleName_Maru,
        Pop(ParticleSprites.Heart(Slabs.Title), 5, 0.95f, spin: 10),
        Scatter([ParticleSprites.Heart(Slabs.Pink), ParticleSprites.Heart(Slabs.Over)], 10, 1.8f, 5.5f, 0.95f),
        Scatter([ParticleSprites.Twinkle(Slabs.Gold)], 6, 1.3f, 4.5f),
        Wave(MarkSprites.Halo(Slabs.Pink), 7.5f));

    // Enlarged 15 times.
    static SceneObject Gloom() => Effect(eff_PT_ox.c_sParticleName_Batsu,
        Pop(MarkSprites.Gloom, 11, 0.95f, spin: 8),
        Scatter([ParticleSprites.Puff], 8, 4, 8, 0.85f).Colored(Palette.Lilac));

    static SceneObject FoodChange()
    {
        var puff = Effect("Puff",
            Scatter([ParticleSprites.Puff], 9, 95, 130, 0.6f),
            Fountain(Array.ConvertAll(Rainbow, ParticleSprites.Star), 10, 46, 230),
            Wave(MarkSprites.Rays(Slabs.Gold), 280));
        // Switched off before it joins the root, so a copy of the template does not puff at once.
        // The component holds it as BouncePuff and needs that reference to reach it.
        puff.Active = false;
        return With(Holding(puff),
            new eff_foodChange { RES_EFFECT = Linked(EFS_foodChange_00), FOLLOW_MAX = 3, SPLASH_MAX = 5, BouncePuff = puff });
    }

    static SceneObject ShakeLines()
    {
        // One clip serves both sides. It moves out by 12 three times and stays opaque until the
        // last stretch, where it fades to 0. Its name is the component's StateName, so the two
        // must agree.
        var quiver = Clip.Once(eff_EF_BuruBuru.StateName, 0.5f).MoveX("", 0, 12, 0, 12, 0, 12).Fade("", 1, 1, 1, 0);
        SceneObject left = Animated("Left", MarkSprites.Tremble, 1, quiver), right =
            Animated("Right", MarkSprites.Tremble, 1, quiver);
        return With(Holding(left, right), new eff_EF_BuruBuru { p_EffectLeft = left, p_EffectRight = right });
    }

    static SceneObject Impact()
    {
        var root = Holding(Build(EFS_shock_00_00), Build(EFS_shock_01_00));
        // Makes up for the small pictures of the two parts: 0.02 times 40 gives 0.8 for the bang,
        // and 0.012 times 40 gives 0.48 for the star.
        root.LocalScale = new(40);
        return With(root, new eff_EF_Shock_00());
    }
}
