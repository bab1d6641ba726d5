using static Kelu.Art.Figure;
using static Kelu.Game.eRES_MG_ICON_BASE_PROP;
using static Kelu.Game.eRES_MG_ICON_MODEL_PROP;

namespace Kelu.Game;

/// <summary>
/// The tap icons and judge icons. At scale 1 a plate for a picture is 160 units across, a sign (start, stop, done) 72,
/// and a judge icon 66.
/// </summary>
public sealed class TapIconTemplates : IContent
{
    const float OpenScale = 3;
    const float PlateSize = 160, SignSize = 72, JudgeSize = 66;

    static readonly Clip Press = Clip.Once("Press", 0.06f).Scale("Picture", 1, 0.92f).MoveY("Picture", 0, -1.2f)
        .Color("Picture", Color.White, Palette.Hollow.Lighter(0.6f));

    static Sprite Plate => WidgetArt.Badge("IconPlate", PlateSize, p =>
        p.Slab(Circle(50), Slabs.Primary, lip: 5).Fill(Circle(42), (Slabs.Cream.Bottom, Color.White))
            .Sunk(Circle(42), depth: 1.5f));

    static Sprite Done => WidgetArt.Badge("Done", 140, p => p
        .Sticker(Star(48, points: 12, waist: 0.84f), Slabs.Good).Fill(Circle(33), Color.White).Picture("thumbs_up", 50, y: 1)
        .Fill(Star(11, points: 4, waist: 0.35f).At(48, 42) + Star(8, points: 4, waist: 0.35f).At(-50, -38), Slabs.Gold.Face));

    /// <summary>The end switch's sign without its colour, for as long as it doesn't work.</summary>
    public static Sprite QuietCheck => Sign("QuietCheck", Symbols.Shape(Symbol.Check, 48), Slabs.Disabled);

    /// <summary>The end switch's sign while it works, but would be pressed too early.</summary>
    public static Sprite EarlyCheck => Sign("EarlyCheck", Symbols.Shape(Symbol.Check, 48), Slabs.Fair);

    /// <summary>A picture of the set that fills a plate at the body scale 2.</summary>
    public static Sprite InnerPicture(string name) => Pictures.Sprite(name, 22);

    /// <summary>
    /// A template for icons that pop in. Those open at the plate's own size, 160, whatever their scale would be, and show their
    /// picture so large as it is.
    /// </summary>
    public static SceneObject Popping(_MG_ICON_TYPE_DEF type, Sprite picture) => SceneObject.Template(() =>
    {
        var icon = TapIcon(Plate, PlateSize, openScale: 1);
        var sign = icon.Get<MG_Icon>()!;
        (sign.m_eType, sign.m_resIntoIconSprite, sign.m_bBofunIn, sign.m_fMaxExpandScale) = (type, picture, true, 1);
        return icon;
    });

    public void Register(Catalogue catalogue)
    {
        Add(eRES_MG_ICON_BASE_PROP.MG_Icon, () => TapIcon(Plate, PlateSize));
        Add(MG_Icon_01, () => TapIcon(UiSprites.Card(PlateSize, PlateSize, Slabs.Cream, corner: 36), PlateSize));
        Add(MG_Icon_02, () => TapIcon(UiSprites.Board(PlateSize, PlateSize), PlateSize));
        Add(MG_UpperIcon_01, () => TapIcon(Sign(Symbol.Check, Slabs.Good), SignSize));
        Add(eRES_MG_ICON_BASE_PROP.MG_UpperIcon, () => JudgeIcon(UiSprites.Card(JudgeSize, JudgeSize, corner: JudgeSize)));
        // It counts misses: each turns a happy face into a dizzy one.
        Add(MG_UpperIcon_02, () => JudgeIcon(WidgetArt.Face(WidgetArt.Smiley.Delighted, JudgeSize)));
        Add(MG_info_02_00, () => Base(Sign(Symbol.Stop, Slabs.Over)));
        Add(MG_info_02_01, () => Base(Sign(Symbol.Play, Slabs.Primary)));
        Add(MG_info_03_00, () => Base(Sign(Symbol.Check, Slabs.Good)));
        Add(MG_info_14_00, () => Base(Sign(Symbol.Menu, Slabs.Violet)));
        catalogue.Template(task_DekitayoIconAnim.TemplatePath, () =>
            WidgetArt.Shrunk("Done", Done, task_DekitayoIconAnim.ICON_ANIM_SIZE).Add<task_DekitayoIconAnim>().Object);

        void Add(Enum kind, Func<SceneObject> build) => catalogue.Template($"{_Morvane_Folder.COM_PROP}{kind}", build);
    }

    static Sprite Sign(Symbol symbol, SlabColors colors) => Sign($"{symbol}", Symbols.Shape(symbol, 48), colors);

    // Games show signs at nearly twice their size, so they are painted twice as large.
    static Sprite Sign(string name, Figure shape, SlabColors colors)
    {
        var large = WidgetArt.Badge($"{name}Sign", 2 * SignSize, p => p
            .Slab(Circle(50), Slabs.White, lip: 4).Slab(Circle(43).At(0, 2), colors, lip: 4, shadow: false)
            .Lip(shape.At(0, 2), colors.Lip, 3).Fill(shape.At(0, 2), Color.White));
        return large with { Size = large.Size / 2 };
    }

    static SceneObject Base(Sprite sprite, float openScale = OpenScale)
    {
        var picture = WidgetArt.Shrunk("Base", sprite, openScale);
        picture.Animate(Press);
        return picture;
    }

    static SceneObject TapIcon(Sprite sprite, float size, float openScale = OpenScale)
    {
        var icon = Ui.Group(null, "MG_Icon");
        icon.Add(new BoxCollider { Size = new Vector3(size, size, 1) });
        return icon.Add(new MG_Icon { m_resBaseIcon = SceneObject.Template(() => Base(sprite, openScale)) }).Object;
    }

    static SceneObject JudgeIcon(Sprite empty) =>
        Ui.Image(null, empty, name: "MG_UpperIcon").Object.Add(new MG_UpperIcon
        {
            m_resJudgeIcon_oo =
                Mark(WidgetArt.Badge("DoubleCircle", 52, p => p.Sticker(Ring(48, 15) + Ring(22, 15), Slabs.Good))),
            m_resJudgeIcon_o = Mark(WidgetArt.Badge("Circle", 52, p => p.Sticker(Ring(38, 20), Slabs.Fair))),
            m_resJudgeIcon_x = Mark(Symbols.Sticker(Symbol.Close, 50)),
            m_resJudgeIcon_xf = SceneObject.Template(CrossedFace),
        }).Object;

    static SceneObject Mark(Sprite sprite) => WidgetArt.Template(sprite.Name, sprite, MG_UpperIcon.MarkScale);

    // This mark is placed by its feet, far below the slot's middle.
    static SceneObject CrossedFace()
    {
        var face = WidgetArt.Shrunk("CrossedFace", WidgetArt.Face(WidgetArt.Smiley.Dizzy, JudgeSize), MG_UpperIcon.FaceScale);
        face.Children[0].LocalPosition = new Vector3(0, -MG_UpperIcon.FaceY / MG_UpperIcon.FaceScale, 0);
        return face;
    }
}
