/*
 * Builds three scenes of liquids in vessels. Page stands two rows of turning liquids around a
 * middle row with fixed states such as boiling and foam. PouringPage and BoilingPage work with
 * clips that tip and push bowls or drive the liquid's own properties. Liquid.In needs a vessel
 * that is already built and returns the liquid, which the code then links, animates or sets.
 */
namespace Kelu.Art;

/// <summary>The gallery page of liquids: what they look like at rest, stirred, boiling, boiled over, scorched.</summary>
sealed class LiquidGallery : IContent
{
    const float Spacing = 24;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Liquids", Page);
        catalogue.Scene("Gallery_Pouring", PouringPage);
        catalogue.Scene("Gallery_Boiling", BoilingPage);
    }

    /// <summary>A bowl that empties itself into a pot, and a pot that is pushed to and fro.</summary>
    static void PouringPage()
    {
        var counter = GalleryPage.Counter("Pouring", pitch: 42, distance: 125);
        var pot = Tools.Pot.Build(counter).At(-4, 0, 10);
        // The pot starts nearly empty, at 0.15, which leaves room for the chocolate from the bowl.
        var soup = Liquid.In(pot, Tools.Pot, 0.15f, Liquids.CreamSoup);
        var bowl = Tools.SmallBowl.Build(counter).At(12, 9, 6).Scaled(1.5f);
        Pouring.Between(Liquid.In(bowl, Tools.SmallBowl, 0.85f, Liquids.Chocolate), soup);
        // The bowl waits for 1 second, tips to 110 degrees by second 7 and stays there, as the
        // clip runs once.
        bowl.Animate(Clip.Once("Tip", 9).TurnZ("", 0, (1, 0), (7, 110), (9, 110)));

        var pushed = Tools.Bowl.Build(counter).At(-27, 0, 8).Scaled(0.9f);
        Liquid.In(pushed, Tools.Bowl, 0.6f, Liquids.Water);
        pushed.Animate(Clip.Loop("Push", 2).MoveX("", 0, (0.2f, 4), (1, 4), (1.2f, 0), 0));
    }

    /// <summary>What can happen to a pot on the stove, from broth to charcoal, all of it in one clip.</summary>
    static void BoilingPage()
    {
        GalleryPage.Camera3D(Kitchen.StovePlace + new Vector3(0, 5, 0), pitch: 50, distance: 105);
        GalleryPage.Flat("Boiling");
        var stove = Stove.Build(new Kitchen().Root).At(Kitchen.StovePlace);
        Flames.Build(stove, heat: 0.6f);
        var pot = Tools.Pot.Build(stove).At(0, Stove.PanHeight, 0);
        var stew = Liquid.In(pot, Tools.Pot, fill: 0.65f, Liquids.Broth, Liquids.Stew);
        for (int i = 0; i < 12; i++)
        {
            var (food, size) = i % 2 == 0 ? (Foods.Carrot, 1.1f) : (Foods.PeeledPotato, 0.8f);
            var piece = new SceneObject("Piece").Showing(Meshes.Of(food, it => it.Dice(2.4f)), Materials.Vegetable)
                .At(Shape.Spread(i, 12, 6.8f)).Turned(0, 50 * i, 0).Scaled(size);
            Afloat.On(stew, piece, depth: 0.4f);
        }

        // The tracks overlap to tell one story of 16 seconds: the broth changes from 2 to 5, comes
        // to the boil from 3 to 7, foams to a peak at 9 and starts to spill at that moment.
        // Boiling and spilling are back at 0 by 13, when scorching sets in. If the keys of one
        // track move, its neighbours have to follow.
        stew.Object.Animate(Clip.Loop("Cook", 16)
            .TurnY("", 0, (7, 1100), (16, 1100))
            .Set("", Liquid.Changing, 0, (2, 0), (5, 1), (16, 1))
            .Set("", Liquid.Boiling, 0, (3, 0), (7, 1), (12, 1), (13, 0), (16, 0))
            .Set("", Liquid.Foaming, 0, (6, 0), (9, 0.7f), (12, 0), (16, 0))
            .Set("", Liquid.Spilling, 0, (9, 0), (11, 1), (12.5f, 1), (13, 0), (16, 0))
            .Set("", Liquid.Scorching, 0, (13, 0), (14.5f, 1), (16, 1)));
    }

    static void Page()
    {
        // The table halves what stands on it, so a Spacing of 24 comes to 12 on the counter.
        var table = GalleryPage.Counter("Liquids", pitch: 52, distance: 150).AddChild("Table").Scaled(0.5f);
        Row(-28, [Liquids.Soup, Liquids.Curry, Liquids.Stew, Liquids.TomatoSauce, Liquids.CreamSoup, Liquids.Broth], Tools.Pot);
        Row(25, [Liquids.Batter, Liquids.WhippedCream, Liquids.Chocolate, Liquids.Egg, Liquids.Jam, Liquids.Caramel], Tools.Bowl);

        Still(0, Liquids.Water).Boil = 1;
        Still(1, Liquids.Stew).Boil = 0.5f;
        Still(2, Liquids.Milk).Foam = 0.5f;
        Still(3, Liquids.Oil).Boil = 0.25f;
        (Still(4, Liquids.CreamSoup).Overflow, Still(5, Liquids.Curry).Scorch) = (1, 1);

        void Row(float z, LiquidLook[] looks, Tool vessel)
        {
            // Stirring sits on the liquid's object, so the content turns while the vessel stands
            // still.
            for (int i = 0; i < looks.Length; i++)
                Liquid.In(vessel.Build(table).At(GalleryPage.InRow(i, looks.Length, Spacing, z)), vessel, 0.75f, looks[i])
                    .Object.Add(new Stirring { Speed = 180 });
        }

        // Builds a pot in the middle row and hands back its liquid, so that the caller can set a
        // state on it. The row has six places, so index runs from 0 to 5.
        Liquid Still(int index, LiquidLook look) =>
            Liquid.In(Tools.Pot.Build(table).At(GalleryPage.InRow(index, 6, Spacing, 0)), Tools.Pot, 0.75f, look);
    }

    sealed class Stirring : Component
    {
        public float Speed;

        protected override void OnUpdate() => Object.LocalAngles += new Vector3(0, Speed * Time.Delta, 0);
    }
}
