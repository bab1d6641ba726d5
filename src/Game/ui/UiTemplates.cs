/*
 * Registers a template for each of the tasks listed here, under a path made of Prefix and the
 * component's type name, by which Of finds it again. The generic Register hands the catalogue a
 * factory that makes a root group, lets the builder create the component and any parts under that
 * root, and then puts the component on it. The helpers at the end draw the sprites and assemble
 * the tasks that need more than a line.
 */
namespace Kelu.Game;

/// <summary>Builds the templates of the toolkit's tasks. Each task hands out its own as <c>Template</c>.</summary>
sealed class UiTemplates : IContent
{
    internal const string Prefix = _Fenk_Folder.COMMON + "Prefab_";

    /// <summary>
    /// Must form the path just as Register does. Since both use the type's name, renaming a task
    /// changes both together.
    /// </summary>
    public static SceneObject Of<T>() where T : Component => Resources.Template(Prefix + typeof(T).Name)!;

    /// <summary>Registers a template whose root carries the component that <paramref name="build"/> makes for it.</summary>
    public static void Register<T>(Catalogue catalogue, Func<SceneObject, T> build) where T : Component, new() =>
        catalogue.Template(Prefix + typeof(T).Name, () =>
        {
            // The builder runs before Add, so the parts it makes and the fields it sets are in
            // place when the component joins the root.
            var root = Ui.Group(null, typeof(T).Name);
            return root.Add(build(root)).Object;
        });

    public void Register(Catalogue catalogue)
    {
        // The component type, and with it the path, is inferred from what each lambda or method
        // returns.
        Register(catalogue, _ => new task_Loading { m_sprite_Loading = Spinner });
        Register(catalogue, _ => new task_ServerError());
        Register(catalogue, _ => new qzTask_WebDisp());
        Register(catalogue, ScrollBar);
        Register(catalogue, root => new task_BookYaji
        {
            m_objYaji = Hidden(Ui.Image(root, Symbols.Sticker(Symbol.Next)).Object),
        });
        Register(catalogue, Balloon);
        Register(catalogue, _ => new task_DispTapTheScreen
        {
            m_prefabBoard = Picture(PromptGlow),
            m_prefabFontText = FontTextTemplates.Boxed(320, size: 26),
        });
        Register(catalogue, TitleTag);
        Register(catalogue, _ => new task_DispTips
        {
            p_IconData = Pictures.Shadowed("light_bulb", 50),
            p_qzFontText = FontTextTemplates.Common,
        });
        Register(catalogue, _ => new task_NextWord { p_oText = FontTextTemplates.Boxed(310) });
        Register(catalogue, _ => new task_NewDisp
        {
            p_NewData = keluFunc_Menu.NewIconSprites()[0],
            p_NewOnData = keluFunc_Menu.NewIconSprites()[1],
        });
    }

    /// <summary>
    /// Returns the part, so that it can be switched off within an initializer.
    /// </summary>
    internal static SceneObject Hidden(SceneObject part)
    {
        part.Active = false;
        return part;
    }

    /// <summary>
    /// A template of one sprite, which has its own shape once the template has been given <paramref name="stretch"/>.
    /// </summary>
    internal static SceneObject Picture(Sprite sprite, Vector3? stretch = null) => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, sprite.Name);
        // The inverse scale cancels the later stretch: with a stretch of 2 in x the image gets
        // 0.5, and 2 × 0.5 is 1 again. No component of the stretch may be zero.
        Ui.Image(root, sprite).Object.LocalScale = Vector3.One / (stretch ?? Vector3.One);
        return root;
    });

    static Sprite Spinner => Painter.Sprite("Spinner", 170, 170, p =>
    {
        SlabColors[] sweets = [Slabs.Over, Slabs.Primary, Slabs.Fair, Slabs.Good, Slabs.Low, Slabs.Violet, Slabs.Pink];
        p.Shadow(Figure.Circle(62), drop: 0, blur: 8).Fill(Figure.Circle(62), Color.White).Fill(Figure.Circle(55),
            Slabs.Cream.Top);
        // Seven dots shrink from radius 13 to 5.8 while turning by 46 each, up to 276. That leaves
        // a gap of 84 between the last and the first, wider than the others.
        foreach (var (i, sweet) in sweets.Index())
            p.Fill(Figure.Circle(13 - 1.2f * i).At(0, 35).Turned(46 * i), sweet.Face);
    });

    static Sprite PromptGlow =>
        Painter.Sprite("PromptGlow", 480, 80, p => p.Soft(Figure.Pill(430, 44), Color.White.WithAlpha(0.5f), blur: 1.5f));

    static task_DispScrollBar ScrollBar(SceneObject root)
    {
        var bar = Ui.Image(root, UiSprites.Well(32, 410, Palette.Hollow), name: "Bar").Object;
        bar.LocalScale = task_DispScrollBar.BASE_BAR_SCALE;
        // The knob hangs under the root and not under the bar, whose scale would otherwise distort
        // it.
        return new() { p_ScrollBarObj = bar, p_ScrollPosObj = Ui.Image(root, UiSprites.Card(26, 44, Slabs.Primary),
            name: "Knob").Object };
    }

    /// <summary>
    /// The bubble and the text are templates of their own; only the empty, hidden group is a child
    /// of the root.
    /// </summary>
    static task_Fukidashi Balloon(SceneObject root) => new()
    {
        m_objOya = Hidden(root.AddChild("Balloon")),
        m_prefabFukidashi = Picture(UiSprites.Bubble(340, 92, tip: new(-70, -80))),
        m_prefabFontText = FontTextTemplates.Boxed(236, size: 28),
    };

    /// <summary>
    /// Each board is given the scale constant that its picture has to cancel, so a changed constant
    /// needs no redrawn sprite.
    /// </summary>
    static task_TitleTag TitleTag(SceneObject root)
    {
        root.Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST;
        return new()
        {
            p_prefabFontText = FontTextTemplates.Boxed(0, size: 40),
            p_BoardArray =
            [
                Picture(UiSprites.Band(task_TitleTag.Width, 66, Slabs.Violet), task_TitleTag.VEC_SCA_DEF_BOARD),
                Picture(UiSprites.Flat(task_TitleTag.Width, 92, 40), task_TitleTag.VEC_SCA_RESTAURANT_BOARD),
            ],
        };
    }
}
