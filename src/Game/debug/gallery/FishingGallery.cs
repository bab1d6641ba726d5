using static Kelu.Game.task_FishingLevelUp;

namespace Kelu.Game;

/// <summary>
/// The gallery page of the fishing game's small boards: the offer of chum, then one after another what a level can give.
/// </summary>
sealed class FishingGallery : IContent
{
    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_Fishing", static () =>
        Ui.Group(null, "Page").Add<Show>());

    sealed class Show : Component
    {
        const int Coins = 50;

        protected override void OnStarted()
        {
            Launch.StartServices();
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Sky);
            StartRoutine(Levels());
        }

        IEnumerator<Wait> Levels()
        {
            task_FishingItemInfo.Entry(task_FishingItemInfo.Template, Object, new(-380, 250, 0));
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(Coins);
            var offer = keluCoinGetBoard.EntryFishing(Object);
            yield return Wait.Until(offer.IsProcEnd);
            offer.Release();
            for (int gain = 0; ; gain = (gain + 1) % (int)GET_TYPE.MAX)
            {
                var board = Entry(Template, Object, default, (GET_TYPE)gain);
                board.SetLevel(gain + 1);
                board.SetSpot(Menu_Fishing_Tbl.FISH_SPOT_TYPE.RIVER);
                yield return Wait.Until(board.IsEnd);
                board.Release();
            }
        }
    }
}
