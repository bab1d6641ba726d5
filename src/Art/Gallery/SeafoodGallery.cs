/*
 * Lays out squids and shrimps on one table, whole ones further back and parts in front, with a
 * crab behind them. The local functions Whole and Shrimps build one animal at its place. The front
 * row has squid rings, a squid with its skin partly drawn off, and the flesh of the shrimps.
 */
namespace Kelu.Art;

/// <summary>The gallery page of squids and shrimps, whole and in parts.</summary>
sealed class SeafoodGallery : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Seafood", Page);

    static void Page()
    {
        var table = GalleryPage.Counter("Seafood", pitch: 50, distance: 150);
        Whole(RawSquid.Plump, 22, -9);
        Whole(RawSquid.Spear, 22, 4);
        var pieces = table.AddChild("Pieces", new(14, 0, 16));
        // A ring takes 2.1 out of a step of 2.2, so ring 2 is the stretch from 4.4 to 6.5 of the
        // body.
        for (int i = 0; i < 4; i++)
            pieces.Part("Ring", Materials.Wet, RawSquid.Plump.Slice(2.2f * i, 2.2f * i + 2.1f).ToMesh()).At(0.8f * i, 0, 0);

        Shrimps(RawShrimp.Tiger, -9);
        Shrimps(RawShrimp.Sweet, 4);

        table.Part("Crab", Materials.Wet, BoiledCrab.Whole).At(-1, 0, -15).Scaled(0.55f);

        // Its skin is drawn off like a stocking.
        var plump = RawSquid.Plump;
        var skin = plump.BuildSkin(pieces.AddChild("Skinned", new(-14, 0, 0)));
        // The gather measures from the other end of the body, so the radius is looked up at Length
        // minus its distance.
        var gather = new Gather(-Vector3.UnitX, -plump.Length, plump.Length, plump.Middle,
            it => plump.RadiusAt(plump.Length - it));
        Supple.Make(skin, gather)[gather] = 0.45f;
        // The flesh is a sibling of the skin, so gathering the skin leaves it as it is.
        skin.Parent!.Part("Flesh", Materials.Wet, plump.Slice(0, plump.Length).ToMesh());

        void Shrimps(RawShrimp shrimp, float z)
        {
            var place = table.AddChild(shrimp.Name, new(-12, 0, z));
            shrimp.BuildWhole(place);
            shrimp.BuildFlesh(table).At(shrimp.IsStriped ? -23 : -10, 0, 16).Scaled(0.85f);
        }

        void Whole(RawSquid squid, float x, float z)
        {
            var place = table.AddChild(squid.Name, new(x - 9, 0, z));
            squid.BuildSkin(place);
            squid.BuildHead(place);
            var (root, slant) = squid.FinRoot();
            squid.BuildFin(place, "Near fin").At(root).Turned(0, slant, 0);
            // Mirroring the parent in z lets the far fin reuse the near fin's root and slant.
            squid.BuildFin(place.AddChild("Far side").Scaled(1, 1, -1), "Far fin").At(root).Turned(0, slant, 0);
        }
    }
}
