using static Kelu.Game.keluSaveData;
using Pack = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

/// <summary>
/// The friends who play too, on the board where packs go round. The player may ask any number of them for a pack, but lend it
/// only to few: so many at once, and so many in a week.
/// </summary>
public sealed class task_FBFriendRental_Com : FriendPicker
{
    const float ListY = -30;

    readonly List<qzFriendData> m_clsFriendDataOnAppBase_List = [];
    eMODE_DEF m_eMode;
    Pack m_ePackNo;
    int m_iCnt_SaveInviteFriend, FREIND_INVITE_MAX_RENTAL, FREIND_INVITEALL_MAX_RENTAL;

    public enum eMODE_DEF { NONE, RENTAL, REQUEST, MAX }

    protected override int Most => IsLending ? FREIND_INVITEALL_MAX_RENTAL : NoLimit;

    protected override int Earlier => m_iCnt_SaveInviteFriend;

    bool IsLending => m_eMode == eMODE_DEF.RENTAL;

    public static task_FBFriendRental_Com Entry(eMODE_DEF eMode, Pack ePackNo, SceneObject objOya)
    {
        var friends = Ui.Group(objOya, "FBRentalCom").Add<task_FBFriendRental_Com>();
        (friends.m_eMode, friends.m_ePackNo) = (eMode, ePackNo);
        friends.m_iCnt_SaveInviteFriend = friends.IsLending ? GET_SAVE_FB_RENTAL_LEND(ePackNo)?.Count ?? 0 : 0;
        friends.FREIND_INVITE_MAX_RENTAL = keluJSON.GetFBRental_LimitNo();
        friends.FREIND_INVITEALL_MAX_RENTAL = keluJSON.GetFBRental_LimitMaxNo();
        friends.Build(ListY);
        friends.List.IsDone = friends.IsLent;
        return friends;
    }

    public override IEnumerator<Wait> Load(Func<bool> isGivenUp)
    {
        keluFacebook.FB_GetFriendOnApp();
        yield return Wait.Until(() => isGivenUp() || !keluFacebook.FB_IsFbProcessRun());
        if (isGivenUp()) yield break;
        keluFacebook.GetFriendsNameAndImageForRequests(m_clsFriendDataOnAppBase_List);
        yield return Wait.Until(() => isGivenUp() || !keluFacebook.FB_IsFbProcessRun());
        Explain();
        List.Show(m_clsFriendDataOnAppBase_List);
    }

    /// <summary>Notes in the save who has been lent the pack, and that the player does without it today.</summary>
    public void SaveRequestAppToFriends()
    {
        foreach (string id in List.Chosen) SET_SAVE_FB_RENTAL_LEND(m_ePackNo, id);
        SET_SAVE_FB_RENTAL_DATETIME(m_ePackNo);
    }

    protected override void Write(IReadOnlyList<string> friends)
    {
        string title = keluTextTable.Get(eKELU_TEXT.RTL_RECIPE) ?? "";
        if (IsLending)
            keluFacebook.GiftPackByID(m_ePackNo, title, keluTextTable.Get(eKELU_TEXT.RTL_MESS_KASI_RECIPE) ?? "", friends);
        else
            keluFacebook.RequestPackByID(m_ePackNo, title, keluTextTable.Get(eKELU_TEXT.RTL_MESS_KARI_RECIPE) ?? "", friends);
    }

    protected override bool CanChoose(qzFriendData friend) =>
        !IsLent(friend) && base.CanChoose(friend) && (!IsLending || ChosenCount < FREIND_INVITE_MAX_RENTAL);

    bool IsLent(qzFriendData friend) =>
        IsLending && GET_SAVE_FB_RENTAL_LEND(m_ePackNo)?.Exists(lent => lent.m_strFBID == friend.m_Id) == true;
}
