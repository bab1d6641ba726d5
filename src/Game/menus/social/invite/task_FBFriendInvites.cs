namespace Kelu.Game;

/// <summary>
/// The board on which the player invites friends of the social network to the game. It shows what that earns, and hands it out
/// once invited friends play.
/// </summary>
public sealed partial class task_FBFriendInvites : FriendBoard
{
    static readonly Vector3 VEC_POS_FBFRIENDKOKUCHI = new(0, -15, -10);

    bool m_bFriendListOff, _onlyGivesRecipe;

    /// <summary>Null without a social network, and then nothing offers this board.</summary>
    public static SceneObject? Template => qzFB.HasNetwork
        ? SceneObject.Template(static () => Ui.Group(null, nameof(task_FBFriendInvites)).Add<task_FBFriendInvites>().Object)
        : null;

    protected override eKELU_TEXT Title => eKELU_TEXT.FB_INVITE_FRIENDS;

    protected override eKELU_TEXT Action => eKELU_TEXT.BTN_INVITE;

    public static task_FBFriendInvites EntryFBFriendInvites(SceneObject template, SceneObject objOya, Vector3 vec3Pos)
    {
        var board = Placing.Copy<task_FBFriendInvites>(template, objOya);
        board.Place = vec3Pos;
        return board;
    }

    /// <summary>Shows no board: only hands out a recipe if one is due.</summary>
    public static task_FBFriendInvites EntryFBFriendInvites_RecipeGet(SceneObject template, SceneObject objOya, Vector3 vec3Pos)
    {
        var board = EntryFBFriendInvites(template, objOya, vec3Pos);
        board._onlyGivesRecipe = true;
        return board;
    }

    public void SetFriendListOff() => m_bFriendListOff = true;

    public void SetPresentNewsDispOff() => m_bPresentNewsDispOff = true;

    protected override IEnumerator<Wait> Visit() => _onlyGivesRecipe ? GiveOneRecipe() : base.Visit();

    protected override IEnumerator<Wait> AfterLogIn()
    {
        var notice = task_FBFriendKokuchi.EntryFBFriendKokuchi(task_FBFriendKokuchi.Template, Object, VEC_POS_FBFRIENDKOKUCHI);
        notice.SetFBFriendMode();
        notice.SetSkipLoginPressent();
        yield return Wait.Until(notice.IsEnd);
        if (notice.GetStatus() != task_FBFriendKokuchi.eSTATE.LOGIN) Leave();
        notice.Release();
    }

    protected override FriendPicker Furnish(SceneObject board)
    {
        if (GameSecret.Get_FB_RecipeOpen() != RECIPE_NO_DEF.NONE)
            Texts.Body(board, eKELU_TEXT.TIPS_FB_INVITE, 22, y: 234, width: Width - 80);
        BuildSlots(board);
        return task_FBFriendInvites_Com.EntryFBICom(board, !m_bFriendListOff);
    }

    protected override IEnumerator<Wait> BeforeChoice()
    {
        ShowFriendsWhoPlay();
        if (Is_FB_RecipeGetTiming()) yield return Run(GiveRecipes());
    }

    protected override void NoteLetters()
    {
        keluSaveData.memCardChkWrite();
        keluGAI.LogEvent(KELU_GAI_CATEGORY.eCATEGORY_FB_FRIEND, KELU_GAI_ACTION.eACTION_START, KELU_GAI_LABEL.eLABEL_NONE);
    }
}
