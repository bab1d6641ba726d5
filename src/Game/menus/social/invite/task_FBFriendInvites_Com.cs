namespace Kelu.Game;

/// <summary>
/// The friends on the invitation screen. It loads those who play and those who can be invited, finds them by the beginnings of
/// their names, and counts the invitations: there are ten in all, earlier ones included.
/// </summary>
public sealed class task_FBFriendInvites_Com : FriendPicker
{
    const int TEXTINPUT_MAX = 10;
    const float ListY = -30, FieldX = 152, FieldY = 172, FieldWidth = 296;

    /// <summary>The list is shown once it has three pages; the rest may take its time.</summary>
    const int FriendsToBegin = 2 * FriendList.PageLength + 1;

    static readonly Vector3 VEC_SCA_TEXT = new(0.8f, 0.8f, 1);

    task_SpriteButton _fieldButton = null!;
    qzMobileInputText m_compMobileInputText = null!;
    int m_iCnt_InviteFriend;

    /// <summary>Whoever has the typed name. Friends join as they arrive from the network.</summary>
    List<qzFriendData> m_listFriendData_ListFind = [];

    string m_strFindName_Bk = "";

    /// <summary>How many of the network's friends have been compared with the name.</summary>
    int _compared;

    bool _hasList;

    protected override int Most => qzFBManager.InvitedTokenMax;

    protected override int Earlier => m_iCnt_InviteFriend;

    static bool HasEnough => !keluFacebook.FB_IsFbProcessRun()
        && (keluFacebook.FB_IsFriendListEnd() || keluFacebook.FB_GetInvitableFriend().Count >= FriendsToBegin);

    /// <param name="hasList">Without a list of friends nobody can be invited.</param>
    public static task_FBFriendInvites_Com EntryFBICom(SceneObject board, bool hasList)
    {
        var friends = Ui.Group(board, nameof(task_FBFriendInvites_Com)).Add<task_FBFriendInvites_Com>();
        friends.m_iCnt_InviteFriend = hasList
            ? keluSaveData.GET_SAVE_FB_INVITE_FREIND()?.Count(static id => id != "") ?? 0
            : qzFBManager.InvitedTokenMax;
        friends._hasList = hasList;
        friends.Build(ListY);
        return friends;
    }

    /// <summary>Loads the friends who play too, and then those who can be invited.</summary>
    public override IEnumerator<Wait> Load(Func<bool> isGivenUp)
    {
        keluFacebook.FB_GetFriendListOnApp();
        yield return Wait.Until(() => isGivenUp() || !keluFacebook.FB_IsFbProcessRun());
        if (!_hasList || isGivenUp()) yield break;
        keluFacebook.FB_GetFriendList_Invite();
        yield return Wait.Until(() => isGivenUp() || HasEnough);
        Explain();
        Find("");
    }

    public override void SetTouchOn(bool on)
    {
        base.SetTouchOn(on);
        _fieldButton.SetButtonTouchOn(on);
    }

    protected override void Write(IReadOnlyList<string> friends) => keluFacebook.FB_RequestAppToFriendsByID(friends);

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_fieldButton.IsButtonTouch() && !m_compMobileInputText.IsOpenKeyboard()) m_compMobileInputText.OpenKeyboard();
        if (m_compMobileInputText.GetStr() != m_strFindName_Bk) Find(m_compMobileInputText.GetStr());
        else CompareNewFriends();
    }

    protected override void Build(float listY)
    {
        base.Build(listY);
        var search = Ui.Group(Object, "Search", FieldX, FieldY);
        search.Active = _hasList;
        _fieldButton = Buttons.Of(search, "Field", UiSprites.Well(FieldWidth, 46, Color.White, corner: 16)).Staying().Shown();
        Ui.Picture(_fieldButton.Content, "magnifying_glass_tilted_left", 32, x: ReadingOrder.Along(FieldWidth / 2 - 26));
        m_compMobileInputText = qzMobileInputText.Init(search, qzMobileInputText.Template(FieldWidth / VEC_SCA_TEXT.X - 90),
            keluTextTable.Get(eKELU_TEXT.FB_FIND_FRIEND), TEXTINPUT_MAX, new(ReadingOrder.Along(18 - FieldWidth / 2), 0, -1));
        m_compMobileInputText.SetTextAnchor(ReadingOrder.Along(TextAnchor.MiddleLeft));
        m_compMobileInputText.SetFontColor(FONTTEXT_COLOR.GRAY, FONTTEXT_COLOR.BROWN);
        m_compMobileInputText.SetFontScale(VEC_SCA_TEXT);
    }

    void Find(string name)
    {
        (m_strFindName_Bk, m_listFriendData_ListFind, _compared) = (name, [], 0);
        CompareNewFriends();
        List.Show(m_listFriendData_ListFind);
    }

    void CompareNewFriends()
    {
        var friends = keluFacebook.FB_GetInvitableFriend();
        if (!_hasList || friends.Count <= _compared) return;
        m_listFriendData_ListFind.AddRange(friends.Skip(_compared).Where(friend =>
            (friend.m_Name ?? "").StartsWith(m_strFindName_Bk, StringComparison.CurrentCultureIgnoreCase)));
        _compared = friends.Count;
    }
}
