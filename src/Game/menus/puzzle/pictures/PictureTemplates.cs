using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>Registers the pictures as models that can be cut into tiles, and paints what belongs to them.</summary>
sealed class PictureTemplates : IContent
{
    /// <summary>How far the frame reaches beyond the picture.</summary>
    public const float FrameWidth = 13;

    /// <summary>A tile is the whole picture's shape made smaller, and so are its corners.</summary>
    const float Corner = 44;

    /// <summary>Where a frame hangs while the whole picture is looked at.</summary>
    public const string LowerRight = "pos_rdw";

    static readonly Mesh Face = BuildFace();

    public static string NameOf(int picture) => $"mdl_Eawase_{picture:00}";

    public void Register(Catalogue catalogue)
    {
        for (int picture = 0; picture < PuzzlePictures.Names.Length; picture++)
        {
            int number = picture;
            catalogue.Template(_dulo_Folder.PICSPZL + NameOf(number), () => Build(number));
        }
    }

    /// <summary>The tray in which the tiles lie, and the frame around the small picture.</summary>
    public static SceneObject Frame()
    {
        const float Outside = PuzzlePictures.Side + 2 * FrameWidth;
        var frame = Ui.Group(null, "Frame");
        Ui.Image(frame, Painter.Sprite("PuzzleTray", Outside + 40, Outside + 40, p => p
            .Slab(Box(Outside, Outside, 34), Slabs.Cream, lip: 6)
            .Fill(Box(PuzzlePictures.Side + 6, PuzzlePictures.Side + 6, 24), (Palette.Rgb(0xB79BDD), Palette.Rgb(0xCDB6EA)))
            .Sunk(Box(PuzzlePictures.Side + 6, PuzzlePictures.Side + 6, 24), depth: 6), pixelsPerUnit: 1.5f));
        frame.AddChild(LowerRight, new(Outside / 2, -Outside / 2, 0));
        return frame;
    }

    /// <summary>Gives a cut piece the edges of a tile. Everything is a model, so that a tile fades as one.</summary>
    public static PuzzleTile MakeTile(SceneObject piece, int side)
    {
        piece.Part("Edge", Material.Flat.Pictured(EdgeOf(side)), Face).At(0, 0, -0.1f);
        var shadow = piece.Part("Shadow", Material.Flat.Pictured(Shadow), Face).At(14, -34, 0.5f).Scaled(1.12f, 1.12f, 1)
            .Hidden();
        return piece.Add(new PuzzleTile { Size = 1f / side, Shadow = shadow });
    }

    static SceneObject Build(int picture)
    {
        var model = new SceneObject(NameOf(picture)) { Layer = Ui.Layer };
        model.Showing(Face, Material.Flat.Pictured(PuzzlePictures.Of(picture).Texture));
        return model.Add(new FlatBoxCollider { Size = new(PuzzlePictures.Side) }).Object;
    }

    static Texture EdgeOf(int side) => Painter.Sprite("TileEdge", PuzzlePictures.Side / side, PuzzlePictures.Side / side, p =>
    {
        float length = PuzzlePictures.Side / side, corner = Corner / side;
        var whole = Box(length, length, corner);
        p.Fill(whole - Box(length - 3, length - 3, corner - 1).At(0, 1), Palette.Shadow.WithAlpha(0.42f))
            .Fill(Box(length - 3, length - 3, corner - 1).At(0, 0.5f) - Box(length - 6, length - 6, corner - 2).At(0, -0.8f),
                Color.White.WithAlpha(0.55f));
    }, side).Texture;

    static Texture Shadow => Painter.Sprite("TileShadow", 128, 128, static p => p
        .Soft(Box(108, 108, 12), Palette.Shadow.WithAlpha(0.5f), blur: 5)).Texture;

    static Mesh BuildFace()
    {
        const float Side = PuzzlePictures.Side;
        var shape = new Shape();
        var edge = Outline.Round(Outline.Rectangle(Side, Side, Corner), closed: true);
        int middle = shape.AddVertex(Vector3.Zero, new(0.5f));
        foreach (var point in edge) shape.AddVertex(point.Place.WithZ(0), point.Place / Side + new Vector2(0.5f));
        for (int i = 0; i < edge.Count; i++) shape.AddTriangle(middle, middle + 1 + i, middle + 1 + (i + 1) % edge.Count);
        return shape.ToMesh("Picture");
    }
}
