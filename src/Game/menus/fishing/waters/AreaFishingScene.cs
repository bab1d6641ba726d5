/*
 * Sets up the map scene from which the player chooses a water. Register hands Build to the
 * catalogue, and Build creates the backdrop, an empty group for the map and the buttons, then
 * passes them to a Menu_Area_Fishing component. Paint draws only the sea, pale patches and dotted
 * ways, taking their places from FishingSpot.PlaceOf.
 */
namespace Kelu.Game;

/// <summary>Builds the map: the waters as islands in the sea, with the ways from one to the other.</summary>
sealed class AreaFishingScene : IContent
{
    static readonly Color Shallow = Palette.Rgb(0x8FE3E0), Deep = Palette.Rgb(0x58B8DE);

    public void Register(Catalogue catalogue) => catalogue.Scene(Menu_Area_Fishing.SceneName, Build);

    static void Build()
    {
        var root = Ui.Group(null, "AreaFishing");
        Ui.Backdrop(root, Painter.Sprite("SeaMap", Backdrops.Width, Backdrops.Height, Paint, pixelsPerUnit: 1));
        var map = Ui.Group(root, "Button", z: -1);
        root.Add(new Menu_Area_Fishing
        {
            Map = map,
            m_cmpLinkedMenuRoot = FrontStage.ReturnBar(root),
            m_prefabAnchorTopLeft = FrontStage.Corner(root, qzAnchor.Side.TopLeft),
            m_spAreaIconArray = WaterPictures.All(FishingSpot.Width, FishingSpot.Height),
            CollectionButton = FishingScene.FishBook(FrontStage.Corner(root, qzAnchor.Side.Right)).Shown(),
            HarvestButton = FishingScene.Basket(FrontStage.Corner(root, qzAnchor.Side.Left)).Shown(),
            FoodButton = FishingScene.PictureButton(FrontStage.Corner(root, qzAnchor.Side.TopRight), "Ingredients", "red_apple",
                -FishingScene.EdgeDistance, -56, Slabs.Secondary).Shown(),
        });
    }

    static void Paint(Painter p)
    {
        p.Fill(p.Whole, (Shallow, Deep));
        for (int i = 0; i < 70; i++)
        {
            float x = (Shape.Jitter(i) - 0.5f) * p.Width, y = (Shape.Jitter(i, 1) - 0.5f) * p.Height;
            // Two arcs of 16 each, begun at x - 16, centre the wave on x.
            p.Pen(Figure.Curve($"M{x - 16:0} {y:0} q8 9 16 0 q8 9 16 0"), Color.White.WithAlpha(0.3f), 3);
        }
        for (int area = 0; area < (int)Menu_Fishing_Tbl.FISH_SPOT_TYPE.MAX; area++)
        {
            var place = FishingSpot.PlaceOf(area);
            p.Soft(Figure.Oval(290, 170).At(place.X, place.Y - 14), Color.White.WithAlpha(0.5f), blur: 16);
        }
        // The numbers are those of FISH_SPOT_TYPE; the four ways form a ring from lake to pier,
        // boat, river and back.
        Route(p, 0, 1);
        Route(p, 0, 2);
        Route(p, 2, 3);
        Route(p, 1, 3);
    }

    /// <summary>A dotted way, which bends a little.</summary>
    static void Route(Painter p, int from, int to)
    {
        const int Dots = 11;
        Vector2 start = FishingSpot.PlaceOf(from), end = FishingSpot.PlaceOf(to), way = end - start;
        // The way turned by a right angle, at 0.14 of its length. Swapping from and to bends the
        // way to the other side.
        var aside = new Vector2(-way.Y, way.X) * 0.14f;
        for (int i = 1; i < Dots; i++)
        {
            // The sine is 0 at both ends and largest in the middle, so the bow still meets both
            // places.
            var dot = start + way * i / Dots + aside * Maths.Sin(180f * i / Dots);
            p.Fill(Figure.Circle(5.5f).At(dot.X, dot.Y), Color.White.WithAlpha(0.85f));
        }
    }
}
