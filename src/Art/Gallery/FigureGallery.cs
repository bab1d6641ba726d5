/*
 * Registers three pages of living figures: customers, pets and children. Each page builds its
 * models in rows and gives them a mood. Customers, children and birds carry a Feeling component
 * that keeps renewing the act, while goldfish are told their mood once, as they are built.
 */
namespace Kelu.Art;

/// <summary>Modelled figures: the customers of the shops and all the faces that they can make, children, and pets.</summary>
sealed class FigureGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Customers", CustomersPage);
        catalogue.Scene("Gallery_Pets", PetsPage);
        catalogue.Scene("Gallery_Children", ChildrenPage);
    }

    static void ChildrenPage()
    {
        var counter = GalleryPage.Counter("Children: glad, running, surprised, shy", pitch: 32, distance: 250);
        (Gesture, Mood)[] acts = [(Gesture.Cheer, Mood.Loving), (Gesture.Run, Mood.Happy), (Gesture.Startle, Mood.Surprised),
            (Gesture.Rest, Mood.Shy)];
        foreach (var (i, (gesture, mood)) in acts.Index())
        {
            // Both rows use the same index, so a girl and a boy with the same act share a column,
            // the girl nearer to the camera.
            Add(Children.Girl(counter), i, 24);
            Add(Children.Boy(counter), i, -12);

            void Add(LivingModel child, int place, float z)
            {
                child.Object.At(GalleryPage.InRow(place, acts.Length, 24, z));
                child.Object.Add(new Feeling { Figure = child, Mood = mood, Gesture = gesture });
            }
        }
    }

    static void CustomersPage()
    {
        const float MoodsApart = 24;
        var counter = GalleryPage.Counter("Customers, and their moods", pitch: 32, distance: 330);
        for (int i = 0; i < Customers.Count; i++)
            Customers.Build(counter, i).Object.At(GalleryPage.InRow(i, Customers.Count, 24, z: 42));
        var moods = Enum.GetValues<Mood>();
        foreach (var (i, mood) in moods.Index())
        {
            int row = i / 6;
            // Adding the row shifts the choice of customer by one in each new row. With six
            // customers, i = 6 gives (6 + 1) % 6 = 1, so the column does not repeat customer 0.
            var figure = Customers.Build(counter, (i + row) % Customers.Count);
            figure.Object.At(GalleryPage.InRow(i % 6, 6, MoodsApart, z: 2 - 40 * row));
            figure.Object.Add(new Feeling { Figure = figure, Mood = mood });
        }
    }

    static void PetsPage()
    {
        Mood[] moods = [Mood.Happy, Mood.Loving, Mood.Surprised, Mood.Grumpy];
        GalleryPage.Camera3D(Vector3.Zero, pitch: 0, distance: 230);
        GalleryPage.Flat("Goldfish and little birds");
        // The pets hang under an object of their own and not under the one Flat returns, whose
        // layer the 3D camera leaves out.
        var page = new SceneObject("Pets");
        foreach (var (row, breed) in Enum.GetValues<GoldfishBreed>().Index())
        {
            foreach (var (i, mood) in moods.Index())
            {
                var fish = Goldfish.Build(page, breed);
                // A larger x is further left here, so the fish take x = 42.5 down to 6.5 on the
                // left and the birds -8.25 down to -39.75 on the right.
                fish.Object.WithoutShadow().At(24.5f + 12 * (1.5f - i), 19 - 13 * row, 0).Scaled(0.56f);
                fish.Do(mood, float.MaxValue);
            }
        }
        foreach (var (row, look) in ((BirdLook[])[BirdLook.Chick, BirdLook.Red, BirdLook.Blue, BirdLook.Green]).Index())
        {
            foreach (var (i, mood) in moods.Index())
            {
                var bird = LittleBirds.Build(page, look);
                bird.Object.WithoutShadow().At(-24 + 10.5f * (1.5f - i), 15 - 13 * row, 0).Scaled(0.66f);
                bird.Object.Add(new Feeling { Figure = bird, Mood = mood });
            }
        }
    }

    /// <summary>
    /// Repeats one gesture and mood on its figure about once a second. Figure must be set before
    /// the first update; a Gesture that is not set keeps the enum's zero value.
    /// </summary>
    sealed class Feeling : Component
    {
        public LivingModel Figure = null!;
        public Mood Mood;
        public Gesture Gesture;

        /// <summary>
        /// Starting at 1 makes the first update act at once instead of after a second.
        /// </summary>
        float _seconds = 1;

        protected override void OnUpdate()
        {
            if ((_seconds += Time.Delta) < 1) return;
            Figure.Do(Gesture, Mood, float.MaxValue);
            _seconds = 0;
        }
    }
}
