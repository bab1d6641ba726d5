/*
 * Registers one flat scene with three bands of models: squirrels beside an acorn on top, flowers
 * in the middle and germs at the bottom, where the last two follow the number of kinds their own
 * classes report.
 */
namespace Kelu.Art;

/// <summary>Shows the painted creatures of flat games: squirrels, flowers with their roots, and germs.</summary>
sealed class CreatureGallery : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Creatures", () =>
    {
        var page = GalleryPage.Flat("Squirrel, LivingFlower, Germ", Palette.Mint);
        foreach (var (i, fur) in ((Color[])[Squirrel.Russet, Squirrel.Chestnut, Squirrel.Smoky]).Index())
            Squirrel.Build(page, fur).Object.LocalPosition = new(-380 + 180 * i, 90, 0);
        Ui.Image(page, Squirrel.Acorn, 150, 130);
        for (int kind = 0; kind < LivingFlower.Kinds; kind++)
            LivingFlower.Build(page, kind).Object.LocalPosition = new(-420 + 130 * kind, -100, 0);
        for (int kind = 0; kind < Germ.Kinds; kind++)
        {
            // Positions are in the page's units, so halving the scale shrinks the germ but not the
            // 190 units between neighbours.
            var germ = Germ.Build(page, kind).Object;
            germ.LocalPosition = new(-420 + 190 * kind, -225, 0);
            germ.LocalScale = new(0.5f, 0.5f, 1);
        }
    });
}
