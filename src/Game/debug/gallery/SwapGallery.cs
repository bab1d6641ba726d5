using static Kelu.Game.eFB_REQUEST_KIND;

namespace Kelu.Game;

/// <summary>
/// The screen on which friends swap recipes, for a player who lacks some packs and has lent another. On the way back to the menu
/// letters arrive. The other scene shows letters alone.
/// </summary>
sealed class SwapGallery : IContent
{
    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Swap", () => Ui.Group(null, "Page").Add<Swap>());
        catalogue.Scene("Gallery_Swap_Letters", () => Ui.Group(null, "Page").Add<Letters>());
    }

    /// <summary>
    /// Sets which packs may be swapped, as the served configuration does, and to whom: two friends at once, three a week.
    /// </summary>
    internal static void Configure(FB_RENTAL_LIMIT_MODE limit)
    {
        const string Rest = """{ "ADS_Disp": [""], "ADS_Disp_Ticket": [""] }""";
        var record = new keluJSON.KELU_JSON_DATA { m_clsFBRental = { m_eLimitMode = limit, m_iLimitNo = 2, m_iLimitMaxNo = 3 } };
        record.m_clsFileDataJSON_Array[0] = new() { m_clsJSONObject = JsonTree.Parse(Rest) };
        keluJSON.SetJSON_Version_Ad(record);
    }

    sealed class Swap : Component
    {
        static readonly GAME_SECRET_PACK[] Missing = [GAME_SECRET_PACK._002, GAME_SECRET_PACK._008, GAME_SECRET_PACK._014];

        protected override void OnStarted()
        {
            Launch.StartServices();
            var friends = SampleFriends.AttachLoggedIn();
            friends.Ask("SEND:08", friend: 3);
            friends.Ask("SEND_PLAY", friend: 5);
            Configure(FB_RENTAL_LIMIT_MODE.ALL);
            foreach (var pack in Missing)
                for (int row = 0; row < GameSecret.Get_SecretTblMax(pack); row++)
                    keluGameInfo.DelSave_RecipeOpen(GameSecret.Get_SecretTbl(pack, row)!.m_eRecipeNo);
            keluSaveData.SET_SAVE_FB_RENTAL_DATETIME(GameSecret.ePack_ItemIdx.PACK_03);
            Launch.Open(MENU_Rental.SceneName, new() { Stars = 0 });
        }
    }

    sealed class Letters : Component
    {
        protected override void OnStarted()
        {
            Launch.StartServices();
            Ui.Backdrop(Object, BookSprites.Room);
            StartRoutine(Show());
        }

        IEnumerator<Wait> Show()
        {
            var template = task_RentalInfomation.Load()!;
            string friend = SampleFriends.NameOf(SampleFriends.IdOf(15));
            for (int i = 0; true; i++)
            {
                var kind = (i % 3) switch { 0 => PACK_SEND, 1 => PACK_REQUEST, _ => PLAY_SEND };
                var letter = task_RentalInfomation.Entry(template, Object, friend, GameSecret.PACK_EVENT_HALLOWEEN, kind)!;
                yield return Wait.Until(letter.IsEnd);
                letter.Release();
            }
        }
    }
}
