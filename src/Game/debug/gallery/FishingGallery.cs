/*
 * Registers six pages, each run by a small nested component that starts the services and prepares
 * what its board needs. `Show`, `Results`, `Book` and `Exchange` repeat their boards in a
 * coroutine, releasing one before the next is made. `Waters` shows no board itself: it fills the
 * save data and opens the real map. Because the pages write to the save data, the values must be
 * set before the board or scene that reads them is made.
 */
using static Kelu.Game.task_FishingLevelUp;

namespace Kelu.Game;

/// <summary>
/// The gallery pages of the fishing game's boards: the offer of chum, then one after another what a level can give; and a board
/// for each catch.
/// </summary>
sealed class FishingGallery : IContent
{
    const int Coins = 60, Experience = 200;

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Fishing", static () => Ui.Group(null, "Page").Add<Show>());
        catalogue.Scene("Gallery_Fishing_Catches", static () => Ui.Group(null, "Page").Add<Results>());
        catalogue.Scene("Gallery_Fishing_Book", static () => Ui.Group(null, "Page").Add<Book>());
        catalogue.Scene("Gallery_Fishing_Exchange", static () => Ui.Group(null, "Page").Add<Exchange>());
        catalogue.Scene("Gallery_Fishing_Waters", static () => Ui.Group(null, "Page").Add<Waters>());
        catalogue.Scene("Gallery_Fishing_NewDay", static () => Ui.Group(null, "Page").Add(new Waters { IsNewDay = true }));
    }

    sealed class Show : Component
    {
        protected override void OnStarted()
        {
            Launch.StartServices();
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Sky);
            StartRoutine(Levels());
        }

        IEnumerator<Wait> Levels()
        {
            task_FishingItemInfo.Entry(task_FishingItemInfo.Template, Object, new(-380, 250, 0));
            // The purse is filled before the offer of chum is made, so that there are coins to pay
            // with.
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(Coins);
            var offer = keluCoinGetBoard.EntryFishing(keluCoinGetBoard.Template, Object);
            yield return Wait.Until(offer.IsProcEnd);
            offer.Release();
            // The gains go round without end, and the level shown is always one more than the
            // number of the gain. `Entry`, `Template` and `GET_TYPE` come from
            // `task_FishingLevelUp`.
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
            // The effects and the two pictures are made once and handed to every board; they stay
            // on the page when a board is released.
            var effects = task_FishingResult.Load();
            var book = Ui.Picture(Object, "open_book", 62, 350, 96).Object;
            var basket = Ui.Picture(Object, "basket", 62, -350, -245).Object;
            for (int type = 0; ; type = (type + 1) % (int)Menu_Fishing_Tbl.FISH_TYPE.MAX)
            {
                var board = task_FishingResult.Entry(Object, task_FishingResult.Template, new(0, -20, -30), new(0.9f, 0.9f, 1),
                    (Menu_Fishing_Tbl.FISH_TYPE)type, effects, book, basket);
                // Each catch is shown at the greatest weight its kind can have.
                board.SetWeight(Menu_Fishing_Tbl.getFishData(type).m_iSizeMax);
                yield return Wait.Until(board.IsEnd);
                board.Release();
            }
        }
    }

    /// <summary>The fish book of somebody who has caught two thirds of all, some of them today.</summary>
    sealed class Book : Component
    {
        protected override void OnStarted()
        {
            Launch.StartServices();
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Sky);
            for (int type = 0; type < Menu_Fishing_Tbl.getFishDataMax(); type++)
            {
                // Types 1, 4, 7 and so on stay uncaught, which leaves two thirds.
                if (type % 3 == 1) continue;
                var fish = Menu_Fishing_Tbl.getFishData(type);
                // Every fourth type counts as new, except those skipped above: 0 and 8 are new,
                // but 4 is missing.
                var state = type % 4 == 0 ? qzSaveData.OPEN_FLG.NEW : qzSaveData.OPEN_FLG.ON;
                keluSaveData.SET_SAVE_FISHING_COLLECTION_OPEN(type, state);
                // The weight lies one to five fifths of the way from the least to the greatest.
                // For type 2 it is three fifths: with limits of 100 and 600, that gives 400.
                keluSaveData.SET_SAVE_FISHING_COLLECTION_WEIGHT(type,
                    (ushort)(fish.m_iSizeMin + (fish.m_iSizeMax - fish.m_iSizeMin) * (type % 5 + 1) / 5));
            }
            StartRoutine(Show());
        }

        IEnumerator<Wait> Show()
        {
            var book = task_FishingCollection.Entry(Object, task_FishingCollection.Template, default, Vector3.Zero, Vector3.One);
            yield return Wait.Until(book.IsTouchClose);
            // A touch on the close button only asks for the end; the page itself has to send the
            // book away, and then waits until it is gone.
            book.SetExit();
            yield return Wait.Until(book.IsEnd);
            book.Release();
            StartRoutine(Show());
        }
    }

    /// <summary>How the catches of ever richer days are exchanged.</summary>
    sealed class Exchange : Component
    {
        protected override void OnStarted()
        {
            Launch.StartServices();
            Ui.Backdrop(Object, BackdropPattern.Gingham, Palette.Sky);
            task_PopUp_FishingDailyResult.Load();
            StartRoutine(Show());
        }

        IEnumerator<Wait> Show()
        {
            // The count starts at 20, climbs to 30 and goes on from 1, as 30 % 30 + 1 is 1.
            for (int count = 20; ; count = count % 30 + 1)
            {
                float kilograms = 17.3f * count;
                // The fish numbers go 0, 7, 3, 10, 6 and so on. As 7 and 11 share no factor, all
                // numbers from 0 to 10 come up before one repeats. The food and the coins are
                // worked out from the same kilograms as the weight, so the board's figures agree.
                var harvest = new Menu_Fishing_Tbl.Harvest((int)(kilograms * Menu_Fishing_Tbl.WEIGHT_KG_MAGN),
                    [.. Enumerable.Range(0, count).Select(static i => i * 7 % 11)],
                    Menu_Fishing_Tbl.GetExchangeFoodon(kilograms), Menu_Fishing_Tbl.GetExchangeCoin(kilograms), default);
                var board = task_PopUp_FishingDailyResult.Entry(task_PopUp_FishingDailyResult.Template, Object, new(0, 0, -30),
                    harvest);
                board.SetKira(eff_PT_Common.LoadCustomEffect_SeLoad(eRES_EFF_CUSTOM_EFFECT.pPT_CircleKira));
                board.SetChara(task_Character_Message.GetCharaObject(task_Character_Message.Template, Object, CHARA_DATA.BOY,
                    CHARA_FACE_TYPE._01)!);
                yield return Wait.Until(board.IsEnd);
                board.Release();
            }
        }
    }

    /// <summary>The map itself, with a water open, one for sale and two locked, as after a few catches today.</summary>
    sealed class Waters : Component
    {
        /// <summary>Then the catches are yesterday's.</summary>
        public bool IsNewDay;

        protected override void OnStarted()
        {
            Launch.StartServices();
            keluSaveData.SET_SAVE_PLAY_KELUCOIN(Coins);
            keluSaveData.SET_SAVE_FISHING_EXP(Experience);
            // Only the first two waters are given a state; the others are left as the save data
            // has them.
            keluSaveData.SET_SAVE_FISHING_AREA_OPEN(0, qzSaveData._FISHING.STATE.ON);
            keluSaveData.SET_SAVE_FISHING_AREA_OPEN(1, qzSaveData._FISHING.STATE.BUY);
            keluSaveData.SET_SAVE_FISHING_OPEN_TIME();
            for (int fish = 0; fish <= 10; fish++)
            {
                // The weights rise with the number of the fish, from 200 for fish 0 to 2200 for
                // fish 10.
                keluSaveData.SET_SAVE_FISHING_DAYLY_WEIGHT(fish, Experience * (fish + 1));
                keluSaveData.SET_SAVE_FISHING_DAYLY_FISH_NO(fish);
            }
            // The start of the fishing day is moved back by one day, after the opening time has
            // been set and before the map opens and reads it.
            if (IsNewDay)
                qzSaveData.getKeluSAVEdata_HappyFarm()!.clsFish.m_clsDateTimeAll_Start =
                    keluSaveData.ChgDateTimeAll(qzSystem.GetDateTime_Now().AddDays(-1));
            Launch.Open(Menu_Area_Fishing.SceneName);
        }
    }
}
