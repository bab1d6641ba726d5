namespace Kelu.Game;

// Opening a mini-game directly, as if the player had come to it through the menus.
public static partial class Launch
{
    /// <summary>Whose scores the placeholder and the sample use in a challenge.</summary>
    const GAME_NO_DEF BorrowedChallenge = GAME_NO_DEF._107;

    /// <summary>Every step of every recipe that plays the game of this scene.</summary>
    public static IEnumerable<(RECIPE_NO_DEF Recipe, int Step, int Variant)> StepsPlaying(string scene)
    {
        var game = GameOf(scene);
        return
            from recipe in keluRecipeTbl.GetRecipeInfoTbl().OfType<RECIPE_TBL_INFO>()
            where recipe.m_eRecipeNo != RECIPE_NO_DEF.COMBI
            from step in (recipe.m_clsRecipeTbl_Array ?? []).TakeWhile(step => step.m_eGameNo != GAME_NO_DEF.NONE).Index()
            where step.Item.m_eGameNo == game
            select (recipe.m_eRecipeNo, step.Index, (int)step.Item.m_sGameParaNo);
    }

    /// <summary>The variants that a recipe or a challenge plays; 0 where neither does.</summary>
    public static IReadOnlyList<int> VariantsOf(string scene)
    {
        int challenge = keluChallenge_Tbl.GetTblNo(GameOf(scene));
        var variants = StepsPlaying(scene).Select(static step => step.Variant);
        if (challenge >= 0) variants = variants.Append(keluChallenge_Tbl.GetTblData(challenge).m_sGameParaNo);
        return [.. variants.Distinct().Order().DefaultIfEmpty()];
    }

    /// <summary>The game that the table gives this scene, or NONE.</summary>
    public static GAME_NO_DEF GameOf(string scene) => Enum.GetValues<GAME_NO_DEF>()
        .FirstOrDefault(game => game < GAME_NO_DEF.MAX && keluGameFunc.GetGameFuncTbl(game)?.m_strGameLevel == scene);

    public static bool IsMiniGame(string scene) =>
        scene.StartsWith("MG", StringComparison.Ordinal) && scene != _MenuSystem.SceneOf(MENUCHOICE_MODE.MGRESULT);

    /// <summary>Whether the game is in no recipe and only played for points.</summary>
    public static bool IsScoreGame(string scene) => GameOf(scene) != GAME_NO_DEF.NONE && !StepsPlaying(scene).Any();

    static void PrepareMiniGame(string scene, PlayChoice choice)
    {
        var game = GameOf(scene);
        if (game != GAME_NO_DEF.NONE && choice.Variant is { } wanted && !VariantsOf(scene).Contains(wanted))
            throw new FormatException($"{scene} has no variant {wanted}, but {string.Join(", ", VariantsOf(scene))}.");
        _MenuSystem.SET_MENU_CHOICE_MODE(MENUCHOICE_MODE.GO_GAME);
        keluGameInfo.SET_MG_RANK(choice.Difficulty);
        if (choice.Mode == PlayMode.Challenge || IsScoreGame(scene))
            PrepareChallenge(game == GAME_NO_DEF.NONE ? BorrowedChallenge : game);
        else PrepareStep(scene, choice);

        if (choice.Variant is { } variant) keluGameInfo.MG_SET_GAMEPARANUM(variant);
        keluGameInfo.getGameInfo().m_strGameLevel = scene;
    }

    static void PrepareChallenge(GAME_NO_DEF game)
    {
        int row = keluGameInfo.getChallengTblIdx(game);
        keluGameInfo.SET_MENU_MODE(MENU_MODE_DEF.CHALLENGE);
        keluGameInfo.SET_MENU_MODE_SUB(MENU_MODE_SUB_DEF.NONE);
        keluGameInfo.setGameInfo(game, keluChallenge_Tbl.GetTblData(row).m_sGameParaNo);
        _MenuSystem.SET_CHALLENGE_GAME_HOUSE(row >= 0 && keluChallenge_Tbl.CheckSelectKind_GameHouse(row));
        // The game house opens this game's panel afterwards, and counts points only for its own.
        _MenuSystem.SET_MENU_PAGE_NO_EX(MENU_SelectChallenge.GamePage, Math.Max(row, 0));
    }

    static void PrepareStep(string scene, PlayChoice choice)
    {
        var steps =
            StepsPlaying(scene).Where(step => choice.Recipe is not { } number || $"{step.Recipe}" == $"_{number:000}").ToList();
        if (steps.Count == 0 && choice.Recipe is not null)
            throw new FormatException($"Recipe {choice.Recipe} has no step that plays {scene}.");

        // The placeholder and the sample are in no recipe; they borrow the very first step.
        var (recipe, index, _) =
            steps.OrderByDescending(step => step.Variant == choice.Variant).FirstOrDefault((RECIPE_NO_DEF._001, 0, 0));
        EnterStep(recipe, index, choice.Mode);
    }

    internal static void EnterStep(RECIPE_NO_DEF recipe, int index, PlayMode mode)
    {
        keluGameInfo.SET_MENU_MODE(MENU_MODE_DEF.RECIPE);
        keluGameInfo.SET_MENU_MODE_SUB(mode switch
        {
            PlayMode.Practice => MENU_MODE_SUB_DEF.PRACTICE,
            PlayMode.Dojo => MENU_MODE_SUB_DEF.DOUJYOU,
            _ => MENU_MODE_SUB_DEF.RECIPE,
        });
        keluGameInfo.setGameInfo_Recipe(recipe);
        keluGameInfo.SET_MGCURNO(index);
        keluGameInfo.setGameInfo_MiniGame();
    }
}
