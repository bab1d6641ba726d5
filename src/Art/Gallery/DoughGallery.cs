/*
 * Lays six lumps of dough on a counter in two rows of three. The first three stand still at rising
 * degrees of mixing, and the others loop through kneading, slapping and rolling out by animating
 * values of the dough body.
 */
namespace Kelu.Art;

/// <summary>The gallery page of dough that is kneaded, pressed and flattened.</summary>
sealed class DoughGallery : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Dough", Page);

    static void Page()
    {
        var counter = GalleryPage.Counter("Dough", pitch: 45, distance: 140).AddChild("Table");
        var raw = DoughMix.Wheat with { Patches = [new(default, 0.5f, Palette.Wafer)], Surface = DoughSurfaces.Crumbly };
        Lump(0, raw, mixed: 0);
        Lump(1, raw, mixed: 0.4f);
        Lump(2, DoughMix.Wheat, mixed: 1);
        Lump(3, DoughMix.Wheat, mixed: 1).Animate(Clip.Loop("Knead", 1.4f).Computed((pose, time) =>
        {
            // The factor 1.6 with the clamp holds full pressure from about 0.15 to 0.55 seconds,
            // and the negative half of the sine becomes a rest from 0.7 to 1.4.
            float press = Maths.Clamp01(1.6f * Maths.Sin(360 * time / 1.4f));
            pose.Value(DoughBody.Part, DoughBody.Pressing) = new(new(0, 2 - 4 * press), press, new(0, -press));
        }));
        Lump(4, DoughMix.Wheat, mixed: 1).Animate(Clip.Loop("Slap", 1.4f)
            .Set(DoughBody.Part, DoughBody.Spreading, 0, (0.1f, 0.45f), (0.3f, 0.2f), (0.9f, 0), 0));
        // The spreading ends at 0.6 and not at its starting 0, so it jumps back when the loop
        // repeats.
        Lump(5, DoughMix.Wheat, mixed: 1).Animate(Clip.Loop("Roll out", 4)
            .Set(DoughBody.Part, DoughBody.Spreading, 0, (3, 0.6f), 0.6f));

        SceneObject Lump(int number, DoughMix mix, float mixed)
        {
            var place = counter.AddChild("Place", GalleryPage.InRow(number % 3, 3, 20, number < 3 ? -9 : 11));
            DoughBody.Build(place, mix, DoughForm.OnTable).Mixed = mixed;
            return place;
        }
    }
}
