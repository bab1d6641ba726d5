namespace Kelu.Art;

/// <summary>Modelled figures: the customers of the shops, and all the faces that they can make.</summary>
sealed class FigureGallery : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Customers", Page);

    static void Page()
    {
        const float MoodsApart = 24;
        var counter = GalleryPage.Counter("Customers, and their moods", pitch: 32, distance: 330);
        for (int i = 0; i < Customers.Count; i++)
            Customers.Build(counter, i).Object.At(GalleryPage.InRow(i, Customers.Count, 24, z: 42));
        var moods = Enum.GetValues<Mood>();
        foreach (var (i, mood) in moods.Index())
        {
            int row = i / 6;
            var figure = Customers.Build(counter, (i + row) % Customers.Count);
            figure.Object.At(GalleryPage.InRow(i % 6, 6, MoodsApart, z: 2 - 40 * row));
            figure.Object.Add(new Feeling { Figure = figure, Mood = mood });
        }
    }

    sealed class Feeling : Component
    {
        public LivingModel Figure = null!;
        public Mood Mood;

        protected override void OnStarted() => Figure.Do(Gesture.Rest, Mood, float.MaxValue);
    }
}
