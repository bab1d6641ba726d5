/*
 * Files the shared animated sprites under COM_RES_EFS, and the splats of the recovery wipe under
 * the names that MG_RecoveryWipe gives them. Build maps a kind to a tree, mostly through Animated,
 * which puts both sprite and animator on a child and so leaves the root free to be placed and
 * scaled. Several clip and child names come from the components that play them, so both sides must
 * agree. Flat, Still, Animated and Spreading also serve CustomEffectTemplates.
 */
using static Kelu.Game.eRES_EFF_EFS;

namespace Kelu.Game;

/// <summary>
/// The shared animated sprites. Each has one child that shows and animates it, and is as small as its user scales it up.
/// </summary>
sealed class SpriteEffectTemplates : IContent
{
    public void Register(Catalogue catalogue)
    {
        foreach (var kind in Enum.GetValues<eRES_EFF_EFS>()[..^1])
            catalogue.Template(_Morvane_Folder.COM_RES_EFS + kind, () => Build(kind));
        // The splats are still pictures, one for each wipe type but the last value of the enum.
        // Only SplatColor sets them apart.
        foreach (var kind in Enum.GetValues<BICHA_TYPE_>()[..^1])
            catalogue.Template(MG_RecoveryWipe.GetFileName(kind), () =>
                Still($"Bicha_{(int)kind:00}", MarkSprites.Splat(SplatColor(kind))));
    }

    /// <summary>
    /// The OK and NG scales are the inverse of eff_PT_ox.c_fObjectScale, so a mark enlarged by that
    /// factor shows its sprite at its own size. Flash works with fractions of its length: at 0.25
    /// seconds the bang is full at 0.0875, is down to 0.95 at 0.175, and then shrinks to 0.
    /// </summary>
    public static SceneObject Build(eRES_EFF_EFS kind) => kind switch
    {
        EFS_OK_00_00 => Verdict(kind, MarkSprites.Tick, 1 / eff_PT_ox.c_fObjectScale, Nodding()),
        EFS_NG_00_00 => Verdict(kind, MarkSprites.Cross, 1 / eff_PT_ox.c_fObjectScale, Shaking()),
        EFS_judge_00_00 => Verdict(kind, MarkSprites.Medal, 0.5f, Nodding()),
        EFS_judge_01_00 => Verdict(kind, MarkSprites.Smile, 0.5f, Nodding()),
        EFS_judge_02_00 => Verdict(kind, MarkSprites.Frown, 0.5f, Shaking()),
        EFS_cut_00_00 => Animated($"{kind}", MarkSprites.Slash, 0.01f, Clip.Once("Cut", 0.25f).TurnZ("", 65, 65)
            .Stretch("", new Vector3(0.1f, 1.6f, 1), (0.08f, Vector3.One), new Vector3(1.15f, 0, 1))),
        EFS_shock_00_00 => Animated($"{kind}", MarkSprites.Bang, 0.02f, Flash(eff_EF_Shock_00.c_sAnimName_Shock, 0.25f)),
        EFS_shock_01_00 => Animated($"{kind}", ParticleSprites.Star(Slabs.Gold), 0.012f,
            Flash(eff_EF_Shock_00.c_sAnimName_Star, 0.45f).MoveX("", -3, (0.45f, 0, Ease.OutCubic)).TurnZ("", 0, 140)),
        EFS_touch_00_00 => Animated($"{kind}", MarkSprites.Halo(Slabs.Gold), 0.36f, Spreading(eff_EF_touch_00.s_AnimName, 0.35f)),
        EFS_Bubble_00_00 =>
            Flat($"{kind}").Add(new eff_EF_bubble_00 { p_EffectData = ParticleSprites.Bubble with { Size = new(46) } }).Object,
        EFS_foodChange_00 => Still($"{kind}", ParticleSprites.Star(Slabs.Pink.Darkened(0.3f)) with { Size = new(46) }),
        EFS_move_00_00 => SpeedLines($"{kind}"),
        EFS_recovery_00 => Alarm($"{kind}"),
        _ => throw new ArgumentOutOfRangeException(nameof(kind)),
    };

    public static SceneObject Flat(string name) => new(name) { Layer = (int)eSYS_LAYER_DEF.eL_2D_COM };

    public static SceneObject Still(string name, Sprite sprite) => Flat(name).Add(new SpriteRenderer { Sprite = sprite }).Object;

    /// <summary>
    /// The picture must stay the first child, because Verdict here and Playing in
    /// CustomEffectTemplates reach it as Children[0].
    /// </summary>
    public static SceneObject Animated(string name, Sprite sprite, float scale, Clip clip)
    {
        var root = Flat(name);
        AddPicture(root, "Picture", sprite, scale).Animate(clip);
        return root;
    }

    /// <summary>Pops up and shrinks away.</summary>
    public static Clip Flash(string name, float seconds) =>
        Clip.Once(name, seconds).Scale("", 0.3f, (0.35f * seconds, 1, Ease.OutBack), (0.7f * seconds, 0.95f), 0);

    /// <summary>
    /// The scale key sits at the full length, so the sprite grows from a quarter to its full size
    /// over the whole clip, while the fade holds at first and ends at 0.
    /// </summary>
    public static Clip Spreading(string name, float seconds) =>
        Clip.Once(name, seconds).Scale("", 0.25f, (seconds, 1, Ease.OutCubic)).Fade("", 1, 1, 0);

    /// <summary>
    /// The scale goes on the child and not on the root, so it multiplies with whatever scale a user
    /// gives the root.
    /// </summary>
    static SceneObject AddPicture(SceneObject root, string name, Sprite sprite, float scale)
    {
        var picture = root.AddChild(name);
        picture.LocalScale = new(scale);
        return picture.Add(new SpriteRenderer { Sprite = sprite }).Object;
    }

    // A verdict lies on top of the particles that come with it.
    static SceneObject Verdict(eRES_EFF_EFS kind, Sprite sprite, float scale, Clip clip)
    {
        // Adds the pop-up to the clip it is given, so the sprite grows from 0 to full size in the
        // first 0.22 seconds while the turning already runs.
        var verdict = Animated($"{kind}", sprite, scale, clip.Scale("", 0, (0.22f, 1, Ease.OutBack)));
        var picture = verdict.Children[0].Get<SpriteRenderer>()!;
        (picture.SortingLayer, picture.SortingOrder) = (SortingLayer.Foreground, 2);
        return verdict;
    }

    static Clip Nodding() => Clip.Once("Show", 0.7f).TurnZ("", 25, -9, 4, 0);

    /// <summary>
    /// The two zeros at the start hold the sprite upright while it pops up, and the zero at the end
    /// leaves it upright.
    /// </summary>
    static Clip Shaking() => Clip.Once("Show", 0.7f).TurnZ("", 0, 0, 14, -14, 10, -6, 0);

    static SceneObject SpeedLines(string name)
    {
        var root = Flat(name);
        // The number of lines and the names of lines and clips come from eff_EF_Move, one set for
        // each index.
        for (int i = 0; i < eff_EF_Move.s_EffectNum; i++)
        {
            var line = AddPicture(root, eff_EF_Move.ModelName(i), MarkSprites.Streak, i == 1 ? 0.7f : 0.5f);
            line.LocalPosition = new(0, 9 * (i - 1), 0);
            // Each line takes 0.04 seconds longer than the one before: 0.3, 0.34, 0.38. They
            // therefore do not end together.
            line.Animate(Clip.Once(eff_EF_Move.AnimName(i), 0.3f + 0.04f * i, Ease.OutQuad).MoveX("", -35, 35).Fade("", 0, 0.9f,
                0));
        }
        return root;
    }

    /// <summary>
    /// Has two named pictures and no clip, unlike most kinds here. The names are constants of
    /// eff_EF_Recovery, so they must not be changed on this side alone.
    /// </summary>
    static SceneObject Alarm(string name)
    {
        var root = Flat(name);
        AddPicture(root, eff_EF_Recovery.BackName, MarkSprites.Bang with { Size = new(92) }, 1);
        AddPicture(root, eff_EF_Recovery.MarkName, MarkSprites.Exclamation, 1);
        return root;
    }

    static Color SplatColor(BICHA_TYPE_ kind)
    {
        // For kinds without a colour of their own, picked by value modulo the 12 entries: a value
        // of 26 gives entry 2, Yolk. Adding, removing or moving an entry changes the colour of
        // other kinds as well.
        Color[] foods =
        [
            Palette.Cocoa, Palette.Butter, Palette.Yolk, Palette.EggCream, Palette.MeatRaw, Palette.MeatDone, Palette.Dough,
            Palette.Soup, Palette.Pea, Palette.Rose, Palette.Water, Palette.Tomato,
        ];
        return kind switch
        {
            BICHA_TYPE_.B02 => Palette.Custard,
            BICHA_TYPE_.B04 => Palette.Aubergine.Darker(0.7f),   // squid ink
            BICHA_TYPE_.B09 => Palette.Sunshine,
            BICHA_TYPE_.B10 or BICHA_TYPE_.B15 => Palette.Tomato,
            BICHA_TYPE_.B11 => Palette.Tangerine,
            BICHA_TYPE_.B24 or BICHA_TYPE_.B31 => Palette.EggCream,
            BICHA_TYPE_.B32 => Palette.Butter,
            BICHA_TYPE_.B30 => Palette.Tangerine,
            _ => foods[(int)kind % foods.Length],
        };
    }
}
