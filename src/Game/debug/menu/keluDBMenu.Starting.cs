namespace Kelu.Game;

// Starting the scene that was chosen.
public sealed partial class keluDBMenu
{
    const string GamePrefix = "MG", SharedPrefix = "MG_", TogetherPrefix = "MGMulti_";

    /// <summary>The games of the game house have higher numbers.</summary>
    const int LastCookingGame = 599;

    /// <summary>The catalogue number of the game that a scene is named after; 0 if it isn't one.</summary>
    public static int chgStrToNumber(string pwcStrBase)
    {
        if (!IsCalled(GamePrefix) || IsCalled(SharedPrefix)) return 0;
        string rest = pwcStrBase[(IsCalled(TogetherPrefix) ? TogetherPrefix : GamePrefix).Length..];
        return int.TryParse(rest[..Math.Min(3, rest.Length)], out int number) ? number : 0;

        bool IsCalled(string prefix) => pwcStrBase.StartsWith(prefix, StringComparison.Ordinal);
    }

    /// <summary>
    /// The scene that a row starts. Several dishes are never cooked at once, so the games made for that are played on their own.
    /// </summary>
    internal static string SceneOf(DEBUG_MENU_TBL row)
    {
        string scene = row.m_strScene;
        if (!scene.StartsWith(TogetherPrefix, StringComparison.Ordinal)) return scene;
        string name = scene[scene.LastIndexOf('_')..];
        return keluGameFunc.Scenes.First(own => own.EndsWith(name, StringComparison.Ordinal));
    }

    Step PrepareScene()
    {
        _MenuSystem.SET_MENU_DEBUG_NO((short)m_iTblIndex);
        _MenuSystem.SET_MENU_MODE_CALLME(MENUCHOICE_MODE.DEBUGMENU);
        int variant = keluGameInfo.MG_GET_GAMEPARANUM();
        keluGameInfo.clearGameInfo(!Input.WasPressed(Key.E));
        int number = chgStrToNumber(m_strScene);
        keluGameInfo.clearGlobalInfo();
        _MenuSystem.GetComp_Curtain()?.SetModeDoujouFlag(false);
        if (number == 0) Launch.Prepare(m_strScene);
        else if (PrepareGame(number, variant)) return Step.CloseDoors;
        return Step.Load;
    }

    Step LoadScene()
    {
        if (chgStrToNumber(m_strScene) != 0 && Input.IsHeld(Key.Shift))
        {
            _MenuSystem.LoadMenuChoiceMode(MENUCHOICE_MODE.DEBUGMENU, MENUCHOICE_MODE.GO_GAME);
            return Step.WaitForGame;
        }
        qzSceneManager.LoadScene(m_strScene);
        return Step.Done;
    }

    /// <summary>Answers whether the dojo's doors close now. They must have closed when the game opens them.</summary>
    bool PrepareGame(int number, int variant)
    {
        var variants = Launch.VariantsOf(m_strScene);
        if (!variants.Contains(variant)) variant = variants[0];
        keluGameInfo.setGameInfo(number, variant);
        int challenge = keluChallenge_Tbl.GetTblNo(keluGameInfo.MG_GET_GAMENUM());
        if (number > LastCookingGame)
        {
            SetMode(MENU_MODE_DEF.CHALLENGE);
            _MenuSystem.SET_CHALLENGE_GAME_HOUSE(keluChallenge_Tbl.CheckSelectKind_GameHouse(challenge));
            return false;
        }
        // Who has no challenge doesn't know how to be played for points.
        if (s_bMode_Challenge && challenge < 0) SetMode(MENU_MODE_DEF.DEBUG);
        if (!s_bMode_Doujyou) return false;

        // The dojo cooks a whole recipe, and judges that in the end.
        var steps = Launch.StepsPlaying(m_strScene).Where(step => step.Variant == variant).ToList();
        if (steps is [var (recipe, index, _), ..]) Launch.EnterStep(recipe, index, PlayMode.Dojo);
        _MenuSystem.GetComp_Curtain()?.SetModeDoujouFlag(true);
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.CLOSE);
        return true;
    }

    static Step LetGameTakeOver()
    {
        _MenuSystem.RunMenuChoiceMode(MENUCHOICE_MODE.DEBUGMENU, MENUCHOICE_MODE.GO_GAME);
        return Step.Done;
    }
}
