using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>Shows the icons of mini-games, and builds the strip of them.</summary>
sealed class GameIconArt : IContent
{
    const string PictureName = "Picture";
    const float TileSize = 84, PictureSize = 88;

    /// <summary>An icon sways and pulses about a point low on its tile.</summary>
    const float TileLift = 24;
    const float Sharp = 3;

    static Sprite Unknown => Pictures.Sprite("cooking");

    /// <summary>Scales an object so that its sprite fills a square.</summary>
    static void Fit(SceneObject image, float size)
    {
        var own = image.Get<SpriteRenderer>()!.Sprite!.Size;
        float scale = size / MathF.Max(own.X, own.Y);
        image.Scaled(scale, scale, 1);
    }

    /// <summary>Puts an icon onto a copy of the strip's tile.</summary>
    public static void Show(SceneObject tile, Sprite? icon)
    {
        var picture = tile.Child(PictureName)!;
        qzModel_Material.SetSprite(picture, icon ?? Unknown);
        Fit(picture, PictureSize);
    }

    public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, root => new Menu_GameSelect_Icon
    {
        m_objMGIconBase = SceneObject.Template(Tile),
        m_objCheck = SceneObject.Template(Check),
        m_prefabMark = [null, Bar(Palette.HollowEdge), Bar(Slabs.Good.Top), Stop(Slabs.Secondary), Stop(Slabs.Good)],
        Pointer = Pointer(root),
    });

    static SceneObject Tile()
    {
        var tile = Ui.Group(null, "MGIcon");
        Ui.Image(tile, Painter.Sprite("GameTile", TileSize + 40, TileSize + 40,
            p => p.Slab(Box(TileSize, TileSize, 22), Slabs.Secondary, lip: 4), pixelsPerUnit: Sharp), y: TileLift);
        Ui.Image(tile, Unknown, y: TileLift, name: PictureName);
        return tile;
    }

    static SceneObject Check()
    {
        var check = Ui.Group(null, "Check", z: -1);
        Ui.Image(check, Symbols.Sticker(Symbol.Check, 76), 25, TileLift + 29, name: "Sticker").Object.Scaled(0.5f);
        return check;
    }

    // It reaches from one stop to the next, although it is placed nearer to the first.
    static Sprite Bar(Color color) =>
        Painter.Sprite("StepBar", 168, 16, p => p.Fill(Pill(128, 10).At(16, 0), color), color, Sharp);

    static Sprite Stop(SlabColors colors) => Painter.Sprite("StepStop", 30, 30, p => p
        .Fill(Circle(12), colors.Lip).Fill(Circle(9), colors.Face), colors, Sharp);

    static Menu_GameSelect_Yaji Pointer(SceneObject strip)
    {
        var pointer = strip.AddChild("Pointer", -2 * Vector3.UnitZ).Hidden();
        var finger = Ui.Picture(pointer, "backhand_index_pointing_down", 104, y: 14).Object;
        return pointer.Add(new Menu_GameSelect_Yaji { m_objYajiSprite = finger });
    }
}
