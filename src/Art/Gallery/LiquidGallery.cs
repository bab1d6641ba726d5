namespace Kelu.Art;

/// <summary>The gallery page of liquids: what they look like at rest, stirred, boiling, boiled over, scorched.</summary>
sealed class LiquidGallery : IContent
{
    const float Spacing = 24;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Liquids", Page);
        catalogue.Scene("Gallery_Pouring", PouringPage);
    }

    /// <summary>A bowl that empties itself into a pot, and a pot that is pushed to and fro.</summary>
    static void PouringPage()
    {
        var counter = GalleryPage.Counter("Pouring", pitch: 42, distance: 125);
        var pot = Tools.Pot.Build(counter).At(-4, 0, 10);
        var soup = Liquid.In(pot, Tools.Pot, 0.15f, Liquids.CreamSoup);
        var bowl = Tools.SmallBowl.Build(counter).At(12, 9, 6).Scaled(1.5f);
        Pouring.Between(Liquid.In(bowl, Tools.SmallBowl, 0.85f, Liquids.Chocolate), soup);
        bowl.Animate(Clip.Once("Tip", 9).TurnZ("", 0, (1, 0), (7, 110), (9, 110)));

        var pushed = Tools.Bowl.Build(counter).At(-27, 0, 8).Scaled(0.9f);
        Liquid.In(pushed, Tools.Bowl, 0.6f, Liquids.Water);
        pushed.Animate(Clip.Loop("Push", 2).MoveX("", 0, (0.2f, 4), (1, 4), (1.2f, 0), 0));
    }

    static void Page()
    {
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
            for (int i = 0; i < looks.Length; i++)
                Liquid.In(vessel.Build(table).At(GalleryPage.InRow(i, looks.Length, Spacing, z)), vessel, 0.75f, looks[i])
                    .Object.Add(new Stirring { Speed = 180 });
        }

        Liquid Still(int index, LiquidLook look) =>
            Liquid.In(Tools.Pot.Build(table).At(GalleryPage.InRow(index, 6, Spacing, 0)), Tools.Pot, 0.75f, look);
    }

    sealed class Stirring : Component
    {
        public float Speed;

        protected override void OnUpdate() => Object.LocalAngles += new Vector3(0, Speed * Time.Delta, 0);
    }
}
