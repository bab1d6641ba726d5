/*
 * Registers the diary scene and builds it on demand: cloth, book, camera, and the menu component
 * with its return bar and title tag. The page's surface is a painted texture, whose proportions
 * and mapping must fit the mesh that LayBook makes.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>Builds the scene of the diary: a page of the book on a tablecloth, with the dish in its middle.</summary>
sealed class DiaryScene : IContent
{
    /// <summary>
    /// The page texture is 610 by 490, ten pixels to a unit; a change to one size without the other
    /// would stretch the dots.
    /// </summary>
    const float Width = 61, Depth = 49;

    /// <summary>The dish stands at the origin, and the bottom board hides the lower part of the page.</summary>
    static readonly Vector3 PagePlace = new(0, -0.9f, 2);

    static Texture Page { get; } = Painter.Texture("diary page", 610, 490, PaintPage, mipmaps: true);

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_Diary.SceneName, Build);

    static void Build()
    {
        var table = new SceneObject("Table");
        table.Part("Cloth", Materials.Clay.Patterned(Patterns.Gingham, Palette.Mint), static () =>
            Shape.Ground(260, 180, cells: 4).MapFromAbove(9)).At(0, -1.4f, 0).WithoutShadow();
        LayBook(table.AddChild("Book", PagePlace));
        SceneCameras.BuildMain(new(0, 0, 3.5f), new(-60, 0, 0), Characters.CameraDistance(viewHeight: 50));
        var root = Ui.Group(null, Menu_Diary.SceneName);
        root.Add(new Menu_Diary { m_compMenuRoot = FrontStage.ReturnBar(root), p_TitleTagData = task_TitleTag.Template });
    }

    static void LayBook(SceneObject book)
    {
        book.Part("Cover", Materials.Clay, static () =>
            Shape.Extrude(Outline.Rectangle(Width + 4, Depth + 4, 3.4f), 0.6f, 0.25f).Paint(Palette.Coral));
        // Maps the page from above with x mirrored: x = -30.5 gives 1 and x = 30.5 gives 0, while
        // z runs from 0 at -24.5 to 1 at 24.5.
        book.Part("Page", Materials.Clay.Pictured(Page), static () => Shape
            .Extrude(Outline.Rectangle(Width, Depth, 2.4f), 0.6f, 0.2f)
            .Map(static point => new Vector2(0.5f - point.X / Width, 0.5f + point.Z / Depth))).At(0, 0.5f, 0);
        // Nine rings centred on the page run from x = -25.2 to 25.2 along its edge at negative z.
        book.Part("Rings", Materials.Steel, static () => Shape.Many(9, static ring =>
            Shape.Torus(2, 0.36f).Turn(0, 0, 90).Move(6.3f * (ring - 4), 0.8f, -Depth / 2)).Paint(Palette.SteelShade));
    }

    static void PaintPage(Painter p)
    {
        p.Fill(p.Whole, Palette.Flour.Lighter(0.25f));
        // Makes 19 columns and 15 rows of dots, leaving 35 pixels from the outermost centres to
        // each edge.
        for (float x = -270; x <= 270; x += 30)
            for (float y = -210; y <= 210; y += 30) p.Fill(Circle(1.8f).At(x, y), Palette.Lilac.WithAlpha(0.5f));
    }
}
