/*
 * Plays eight particle looks in two rows of four. Page walks through Looks and builds a mat, an
 * emitter and a caption for each, calling the factory there so that the page gets fresh emitters.
 * Encore sits on the emitter's own object and starts it again once it has stopped.
 */
namespace Kelu.Art;

/// <summary>The gallery page of the kit's particle looks, each over a plate and played again and again.</summary>
sealed class ParticleGallery : IContent
{
    const int Columns = 4;

    static readonly (string Caption, Func<ParticleEmitter> Make)[] Looks =
    [
        ("Steam", () => Particles.Steam(radius: 2)),
        ("Smoke", () => Particles.Smoke(radius: 2)),
        ("Fire", () => Particles.Fire()),
        ("Bubbles", () => Particles.Bubbles(radius: 3)),
        ("Puffs", () => Particles.Puffs()),
        ("Splash", () => Particles.Splash(Palette.Cherry)),
        ("Spatter", () => Particles.Spatter(Palette.Carrot, radius: 3)),
        ("Chips", () => Particles.Chips(ParticleSprites.Cube, Palette.Carrot)),
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Particles", Page);

    static void Page()
    {
        var counter = GalleryPage.Counter("Particles");
        var captions = Ui.Group(null, "Captions");
        foreach (var (i, (caption, make)) in Looks.Index())
        {
            var (row, column) = Math.DivRem(i, Columns);
            var place = counter.AddChild(caption, GalleryPage.InRow(column, Columns, 13, z: row * 24 - 8));
            place.Part("Mat", Materials.Enamel, () => Shape.Cylinder(5, 0.6f, fillet: 0.25f).Paint(Palette.Sky));
            place.AddChild("Emitter", new(0, 0.8f, 0)).Add(make()).Object.Add<Encore>();
            // Captions are flat but the mats are seen in perspective, so the nearer row takes
            // wider steps: 200 in row 0, 230 in row 1.
            Ui.Label(captions, caption, x: (column - 1.5f) * (200 + row * 30), y: -20 - row * 250);
        }
    }

    sealed class Encore : Component
    {
        protected override void OnUpdate()
        {
            // A missing or still running emitter doesn't match the pattern, so it is left alone.
            if (Object.Get<ParticleEmitter>() is { IsStopped: true } emitter) emitter.Play();
        }
    }
}
