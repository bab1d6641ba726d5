/*
 * Registers one page that shows a girl above a dog in a column for each entry of Acts. Show places
 * a walker and gives it an Acting, which starts it walking and then carries out the act.
 */
namespace Kelu.Art;

/// <summary>Shows the walking figures of flat games in each of their movements.</summary>
sealed class WalkerGallery : IContent
{
    static readonly Action<Walker>[] Acts =
    [
        static walker => walker.Pace = 0, static walker => walker.Pace = 1, static walker => walker.Rejoice(),
        static walker => walker.FallDown(),
    ];

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Walkers", () =>
    {
        var page = GalleryPage.Flat("WalkingGirl, WalkingDog: Walker", Palette.Mint);
        foreach (var (i, act) in Acts.Index())
        {
            // With four acts, the columns stand at x = -330, -90, 150 and 390.
            Show(WalkingGirl.Build(page), -330 + 240 * i, 20, act);
            Show(WalkingDog.Build(page), -330 + 240 * i, -230, act);
        }
    });

    static void Show(Walker walker, float x, float y, Action<Walker> act)
    {
        walker.Object.LocalPosition = new(x, y, 0);
        walker.Object.Add(new Acting { Walker = walker, Act = act });
    }

    sealed class Acting : Component
    {
        public Walker Walker = null!;
        public Action<Walker> Act = null!;

        protected override void OnStarted()
        {
            // Walking comes first, so that pace 0 shows as a stop.
            Walker.Pace = 1;
            After(0.1f, () => Act(Walker));
        }
    }
}
