/*
 * Walks the save's backed-up values and either records differences or writes in what the server
 * holds. runAll sets _pass, and the methods below it choose the indices, while setPara and
 * setPara_String decide from _pass what happens to each value. A Send walk reads a value twice,
 * live and inside qzSaveData.UseBackup(), and adds a record to m_listRecord where the two differ.
 * An Apply walk looks the value up in m_dicRetJson, which must be filled before it starts.
 * sendVersionUpData stands apart from the walk, but puts its commands into the same m_listRecord.
 */
using static Kelu.Game.QZ_BACKUP_CATEGORY;
using static Kelu.Game.keluSaveData;
using Category = Kelu.Game.QZ_BACKUP_CATEGORY;

namespace Kelu.Game;

// One walk over every value that has a backup, in the order in which the server is told. It either collects what has changed,
// or takes over what the server has.
public sealed partial class keluSaveServer
{
    /// <summary>
    /// The walk tests only for Apply, so any other pass takes the collecting branch.
    /// </summary>
    enum Pass { None, Send, Apply }

    /// <summary>
    /// An inclusive bound: the recipe loops run from 1, and number 0 is left out.
    /// </summary>
    const int LastRecipe = RECIPE_SECRETMAX - 1;
    const int FirstRowOfList02 = CHALLENGE_SECRETMAX;

    // What the server was told that the lists hold. Some are longer than what the game has by now.
    const int SecondCostumes = 16, HeadAccessories = 15, Accessories = 17, FishPlaces = 40;
    /// <summary>
    /// The walk covers fish 0 to 27, while the server is told of 40 places in each fish list.
    /// </summary>
    const int FishInBackup = 28;

    Dictionary<string, object> m_dicRetJson = [];
    Pass _pass;

    /// <summary>
    /// The challenge table runs on across both score lists, so the rows of the first list are taken
    /// off.
    /// </summary>
    static int ScoresInList02 => keluChallenge_Tbl.GetTblMax() - FirstRowOfList02;

    void runAll(Pass pass)
    {
        _pass = pass;
        sendRecipeSecret();
        sendCombieSecret();
        sendChallengeSecret();
        setPara(PLAY_RECIPE_TYPE, PLAY_BROM_GOCHISOU);
        sendSecretItem();
        for (int friend = 0; friend < qzSaveData.KELU_SAVE_FB_INVITE_AND_INSTALL_MAX; friend++)
            setPara_String(FB_INVITE_AND_INSTALL, friend);
        setPara(RESTAURANT_EXP);
        // Steps through neighbouring enum values, so a category inserted between these two would
        // join the walk.
        for (var part = RESTAURANT_FLOOR; part <= RESTAURANT_WITM; part++)
            setPara_List(part, RESTAURANT_SAVE_PARTS_KIND_MAX);
        setPara(FARM_FISH_EXP, FARM_FISH_AREA);
        setPara_List(FARM_FISH_LIST_OPEN, FishInBackup);
        setPara_List(FARM_FISH_LIST_WEIGHT, FishInBackup);
        _pass = Pass.None;
    }

    void sendRecipeSecret()
    {
        for (int recipe = 1; recipe <= LastRecipe; recipe++)
        {
            // In a Send walk this saves comparing the three values of a closed recipe.
            if (!IsVisited(recipe)) continue;
            setPara(RECIPE_OPEN, recipe);
            setPara(RECIPE_RESULT, recipe);
            setPara(RECIPE_BROM_RESULT, recipe);
        }

        setPara_List(RECIPE_PACK_LBR, LOGINBONUS_RECIPE_MAX);
        for (int part = 0; part < SAVE_DIFF_RECIPE_MAX; part++)
        {
            setPara(NORMAL_RECIPE, part);
            setPara(HARD_RECIPE, part);
        }
    }

    /// <summary>The combinations lie in the order of their first recipe.</summary>
    void sendCombieSecret()
    {
        int slot = 0;
        for (int main = 1; main <= LastRecipe; main++)
        {
            // Each first recipe owns one slot for every recipe after it. With LastRecipe at 4,
            // recipe 1 has slots 0 to 2, recipe 2 has 3 and 4, recipe 3 has 5, and recipe 4 has
            // none.
            int end = slot + LastRecipe - main;
            for (; slot < end && IsVisited(main); slot++)
            {
                setPara(COMBI_RESULT, slot);
                setPara(COMBI_BROM_RESULT, slot);
            }

            // A closed recipe ends the inner loop at once, so its slots must be jumped here, or
            // all later pairs would shift.
            slot = end;
        }

        setPara_List(NORMAL_COMBIE, SAVE_DIFF_COMBI_MAX);
        setPara_List(HARD_COMBIE, SAVE_DIFF_COMBI_MAX);
    }

    void sendChallengeSecret()
    {
        setPara_List(CHALLENGE_SCORE, CHALLENGE_SECRETMAX);
        // Apply stops at the rows that the table really has; Send goes up to the fixed length of
        // the list.
        for (int row = 0; row < (_pass == Pass.Apply ? ScoresInList02 : CHALLENGE_02_SECRETMAX); row++)
            if (keluChallenge_Tbl.CheckMGOpenNowVer_Save02(row)) setPara(CHALLENGE_SCORE02, row);
    }

    void sendSecretItem()
    {
        for (var counted = TOOL_OPEN_COLOR_CNT; counted <= SEAL_OPEN_COLOR_CNT; counted++)
            setPara_List(counted, GameSecret_Item.GetTypeMax(ItemsOf(counted)));
        setPara(EVENT_ISHOU_OPEN_COLOR_CNT);
        // The index runs on from one category to the next, 0 for the table and 2 for the clock,
        // instead of starting again at 0.
        for (var kitchen = EVENT_TABLE_OPEN_COLOR_CNT; kitchen <= EVENT_CLOCK_OPEN_COLOR_CNT; kitchen++)
            setPara(kitchen, kitchen - EVENT_TABLE_OPEN_COLOR_CNT);
        setPara(EVENT_TABLET_OPEN_COLOR_CNT);
        setPara(EVENT_SEAL_OPEN_COLOR_CNT);
        for (var worn = ISHOU02_OPEN; worn <= ACCE_KAMIKAZARI_OPEN; worn++)
            setPara_List(worn, _pass == Pass.Apply ? GameSecret_Item.GetTypeMax(ItemsOf(worn)) : WordsOf(worn));
    }

    /// <summary>Nothing can have changed in a recipe that is closed here, but another device may have opened it.</summary>
    bool IsVisited(int recipe) => _pass == Pass.Apply || keluGameInfo.IsRecipeOpenCntl((RECIPE_NO_DEF)recipe);

    void setPara_List(Category category, int count)
    {
        for (int index = 0; index < count; index++) setPara(category, index);
    }

    void setPara(Category first, Category last)
    {
        for (var category = first; category <= last; category++) setPara(category);
    }

    void setPara(Category category, int index = 0)
    {
        if (_pass == Pass.Apply)
        {
            // A value missing from the reply leaves both copies untouched, and so does a text
            // where a number belongs.
            if (!qzServerBackup.getBackupData(m_dicRetJson, category, index, out string? text, out int sent)) return;
            if (text != null) return;
            // chgPara is used on the way in and on the way out, so a change to it affects both.
            int value = chgPara(category, sent);
            // The limit check may alter the value through the ref, or refuse it altogether.
            if (!getPara_SaveLimit(category, index, ref value)) return;
            // Both copies get the same value. If only the live one did, the next Send walk would
            // see a difference and send the server its own value back.
            using (qzSaveData.UseBackup())
                setPara_Save(category, index, value);
            setPara_Save(category, index, value);
            return;
        }

        int live = getPara(category, index), agreed;
        using (qzSaveData.UseBackup())
            agreed = getPara(category, index);
        // The raw values are compared, and only the record carries the converted one. The backup
        // copy is not updated here.
        if (live != agreed) qzServerBackup.makeBackupListByInt(m_listRecord, category, index, chgPara(category, live));
    }

    /// <summary>The friends who came by an invitation.</summary>
    void setPara_String(Category category, int index)
    {
        if (_pass == Pass.Apply)
        {
            if (!qzServerBackup.getBackupData(m_dicRetJson, category, index, out string? id, out _)) return;
            if (id is not { Length: > 0 and <= LongestFriendId }) return;
            // The setter takes only the ID, so the index from the server has no say in where it is
            // stored.
            using (qzSaveData.UseBackup())
                SET_SAVE_FB_IAI_FREINDID(id);
            SET_SAVE_FB_IAI_FREINDID(id);
            return;
        }

        string? live = GET_SAVE_FB_IAI_FREINDID(index), agreed;
        using (qzSaveData.UseBackup())
            agreed = GET_SAVE_FB_IAI_FREINDID(index);
        // An empty place, read as null, makes no record even if the backup copy has a friend
        // there.
        if (live != null && live != agreed) qzServerBackup.makeBackupListByString(m_listRecord, category, index, live);
    }

    /// <summary>Tells the server which lists have grown since the version that it last heard of.</summary>
    void sendVersionUpData()
    {
        // The version in the backup copy is the one last told; the live one is read outside the
        // scope.
        int told;
        using (qzSaveData.UseBackup())
            told = GET_SERVER_VERSIONUP();
        if (told == GET_SERVER_VERSIONUP()) return;

        // The blocks build on each other: a version between 1.23.0 and 1.25.0 skips the first two
        // and runs the last two, while one before 1.12.0 runs all four in order.
        if (IsBefore(qzSaveData.KELU_SAVE_VERSOIN_1_12_0))
        {
            Grow(CHALLENGE_SCORE02, CHALLENGE_02_SECRETMAX);
            for (var worn = ISHOU02_OPEN; worn <= ACCE_KAMIKAZARI_OPEN; worn++) Grow(worn, WordsOf(worn));
        }

        if (IsBefore(qzSaveData.KELU_SAVE_VERSOIN_1_23_0))
        {
            Grow(RESTAURANT_EXP, 1);
            for (var part = RESTAURANT_FLOOR; part <= RESTAURANT_WITM; part++) Grow(part, RESTAURANT_SAVE_PARTS_KIND_MAX);
        }

        // Unlike Grow, this command carries a value, here 0, along with the length.
        if (IsBefore(qzSaveData.KELU_SAVE_VERSOIN_1_25_0))
            qzServerBackup.makeBackupListAddIndexInt(m_listRecord, CHALLENGE_SCORE02, CHALLENGE_02_SECRETMAX, 0);
        if (IsBefore(qzSaveData.KELU_SAVE_VERSOIN_1_32_0))
        {
            Grow(FARM_FISH_EXP, 1);
            Grow(FARM_FISH_AREA, 1);
            Grow(FARM_FISH_LIST_OPEN, FishPlaces);
            Grow(FARM_FISH_LIST_WEIGHT, FishPlaces);
        }

        bool IsBefore(string version) => told < qzSystem.GetVersion_Int(version);
        void Grow(Category category, int count) => qzServerBackup.makeBackupListAddInt(m_listRecord, category, count);
    }

    /// <summary>
    /// The Send walk and Grow both take their lengths from here, so the indices sent stay within
    /// the length announced.
    /// </summary>
    static int WordsOf(Category worn) => worn switch
    {
        ISHOU02_OPEN => SecondCostumes,
        ACCEHEAD_OPEN => HeadAccessories,
        _ => Accessories,
    };
}
