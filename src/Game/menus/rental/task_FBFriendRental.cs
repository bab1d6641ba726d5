/*
 * Fills the general board of friends with what concerns one pack. EntryFBFriendRental fixes the
 * pack and the mode, and the title, the action, the question and the list of friends all follow
 * from these two. Furnish builds the upper part and the list, which NoteLetters needs later to
 * record the loans.
 */
using static Kelu.Game.eKELU_TEXT;
using static Kelu.Game.KELU_GAI_ACTION;
using static Kelu.Game.task_FBFriendRental_Com;
using Pack = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

/// <summary>The board on which the player lends a pack of recipes to friends or, without having it, asks them for it.</summary>
public sealed partial class task_FBFriendRental : FriendBoard
{
    const float HeaderY = 188, IconsX = -160, IconsWidth = 240, WordsX = 138, WordsWidth = 312;

    static readonly Vector3 VEC_OFF_MAIN = new(0, -15, 0);

    task_FBFriendRental_Com m_compFriendList = null!;
    eMODE_DEF m_eMode;
    Pack m_ePackNo;

    /// <summary>Null without a social network, and then no pack goes round.</summary>
    public static SceneObject? Template => qzFB.HasNetwork
        ? SceneObject.Template(static () => Ui.Group(null, nameof(task_FBFriendRental)).Add<task_FBFriendRental>().Object)
        : null;

    protected override eKELU_TEXT Title => IsLending ? RTL_MESS_KASI_RECIPE : RTL_MESS_KARI_RECIPE;

    protected override eKELU_TEXT Action => IsLending ? RTL_KASI : RTL_KARI;

    bool IsLending => m_eMode == eMODE_DEF.RENTAL;

    public static task_FBFriendRental EntryFBFriendRental(SceneObject template, SceneObject objOya, Vector3 vec3Pos, Pack ePackNo)
    {
        var board = Placing.Copy<task_FBFriendRental>(template, objOya);
        board.Place = vec3Pos + VEC_OFF_MAIN;
        board.m_ePackNo = ePackNo;
        // Settled once, on opening: an open pack is lent, any other is asked for. The texts and
        // Furnish read it, so it must be set before they are used.
        board.m_eMode = GameSecret.Is_PackOpen(ePackNo) ? eMODE_DEF.RENTAL : eMODE_DEF.REQUEST;
        return board;
    }

    protected override FriendPicker Furnish(SceneObject board)
    {
        ShowRecipes(board);
        string? question = keluTextTable.Get(IsLending ? RTL_MESS_KASI_FRIEND : RTL_MESS_KARI_FRIEND);
        string words = $"{GameSecret.GetPakcNameString(m_ePackNo)}\n{question}";
        FontTextTemplates.Build(board, words, FONTTEXT_COLOR.BLUE_WHITE, WordsX, HeaderY, 25, WordsWidth, 84);
        return m_compFriendList = Entry(m_eMode, m_ePackNo, board);
    }

    protected override void NoteLetters()
    {
        keluGAI.LogEvent(
            KELU_GAI_CATEGORY.eCATEGORY_RENTAL, IsLending ? eACTION_START : eACTION_CHECK, KELU_GAI_LABEL.eLABEL_NONE);
        // Asking changes nothing in the save. For a loan, the list notes its friends first, so
        // that the write after it covers them.
        if (!IsLending) return;
        m_compFriendList.SaveRequestAppToFriends();
        keluSaveData.memCardChkWrite();
    }

    /// <summary>What is in the pack, but for the recipe that is still to be discovered.</summary>
    void ShowRecipes(SceneObject board)
    {
        const float LargestScale = 1, Overlap = 1.5f, Stagger = 14;
        var pack = GameSecret.Chg_SecretNo(m_ePackNo);
        var icons = keluFunc_Menu.ReadKelu_RecipeIconAll();
        var recipes = Enumerable.Range(0, GameSecret.Get_SecretTblMax(pack))
            .Select(row => GameSecret.Get_SecretTbl(pack, row)!).Where(static row => !row.m_bHakken).ToList();
        // The row is shared out among the recipes left after the filter, so a hidden one leaves no
        // gap. Four get steps of 60 and lie at -250, -190, -130 and -70. With none, the step is
        // infinite, but the loop doesn't run.
        float step = IconsWidth / recipes.Count;
        foreach (var (i, recipe) in recipes.Index())
        {
            var icon = keluFunc_Menu.GetKelu_RecipeIcon(icons, recipe.m_eRecipeNo);
            // Neighbours stand 14 above and below the middle in turn, as they may be half as wide
            // again as their step. A single dish stays in the middle.
            float y = recipes.Count == 1 ? 0 : i % 2 == 0 ? Stagger : -Stagger;
            // With steps of 60, an icon 120 wide shrinks to 90, a scale of 0.75. Small icons
            // aren't enlarged.
            Ui.Image(board, icon, IconsX + (i - (recipes.Count - 1) / 2f) * step, HeaderY + y)
                .Object.Scaled(Math.Min(Overlap * step / icon.Size.X, LargestScale));
        }
    }
}
