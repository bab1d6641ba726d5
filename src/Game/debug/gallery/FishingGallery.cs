using static Kelu.Game.task_FishingLevelUp;

namespace Kelu.Game;

/// <summary>
/// The gallery pages of the fishing game's boards: the offer of chum, then one after another what a level can give; and a board for
/// each catch.
/// </summary>
sealed class FishingGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Fishing", static () => Ui.Group(null, "Page").Add<Show>());
        catalogue.Scene("Gallery_Fishing_Catches", static () => Ui.Group(null, "Page").Add<Results>());
    }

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

    sealed class Results : Component
    {
        protected override void OnStarted()
        {
            Launch.StartServices();
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Sky);
            StartRoutine(Show());
        }

        IEnumerator<Wait> Show()
        {
            var effects = task_FishingResult.Load();
            var book = Ui.Picture(Object, "open_book", 62, 350, 96).Object;
            var basket = Ui.Picture(Object, "basket", 62, -350, -245).Object;
            for (int type = 0; ; type = (type + 1) % (int)Menu_Fishing_Tbl.FISH_TYPE.MAX)
            {
                var board = task_FishingResult.Entry(Object, task_FishingResult.Template, new(0, -20, -30), new(0.9f, 0.9f, 1),
                    (Menu_Fishing_Tbl.FISH_TYPE)type, effects, book, basket);
                board.SetWeight(Menu_Fishing_Tbl.getFishData(type).m_iSizeMax);
                yield return Wait.Until(board.IsEnd);
                board.Release();
            }
        }
    }
}
