/*
 * Runs one visit to the recipe swap as a single routine, which opens the curtains, looks at the
 * buttons frame by frame and closes the curtains on return. A chosen pack or the invitation starts
 * a routine of its own, and the visit waits for it with touch off, so that two boards never lie
 * over each other. The icons decide what a press means and report it through IsChosen and Refusal.
 * After a swap they are set anew from the save, together with the explanation below them.
 */
using static Kelu.Game._MenuSystem;
using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

/// <summary>
/// Recipes go round among friends: the player lends the packs that they have, and asks for those that they lack. Whom, is chosen
/// on the board of friends that a pack opens.
/// </summary>
public sealed class MENU_Rental : Component
{
    public const string SceneName = "Menu_Rental";

    const float SparkleFrames = 16, RefusalSeconds = 3;

    static readonly Vector3 RENTAL_TASK_POS = new(0, 0, -2);

    public RENTAL_PACK_ICON[] Packs = [];
    public task_SpriteButton m_tkFBInviteBtn = null!;
    public qzFontText m_tkExplainIncludeTxt = null!;
    public eff_PT_AreaKira m_oScreenStar = null!;
    public qzMenu_Root m_cmpLinkedMenuRoot = null!;
    public SceneObject p_oTitleTag = null!;

    Routine? _refusal;

    /// <summary>Whether any pack can be swapped.</summary>
    public static bool IsOpen => Limit != FB_RENTAL_LIMIT_MODE.OFF;

    /// <summary>Whoever serves the configuration can close the swap, but nothing opens it without a network of friends.</summary>
    static FB_RENTAL_LIMIT_MODE Limit => qzFB.HasNetwork ? keluJSON.GetFBRental_LimitMode() : FB_RENTAL_LIMIT_MODE.OFF;

    protected override void OnStarted()
    {
        keluSaveData.SET_RENTAL_SELECT_IN();
        // Loans that have run out must go before MakeIconOption reads them, or a pack that came
        // back overnight would still show as lent.
        task_FBFriendRental.IsDateTime();
        keluGAI.LogScreen(KELU_GAI_SCENE.eSCENE_RENTAL);
        m_tkFBInviteBtn.Object.Active = keluFacebook.IsEnableAppInvite();
        m_oScreenStar.SetExecute_NoSe(SparkleFrames, -1);
        MakeIconOption();
        StartRoutine(Visit());
    }

    IEnumerator<Wait> Visit()
    {
        m_cmpLinkedMenuRoot.Set_ButtonAnimIn(QZ_MENU_ROOT_BUTTON_SP.RETURN);
        yield return Curtains.OpenAtOnce();
        task_TitleTag.SetInit(p_oTitleTag, Object, MENUCHOICE_MODE.RENTAL);
        SetTouch(true);
        while (m_cmpLinkedMenuRoot.Get_ButtonTouch() != QZ_MENU_ROOT_BUTTON.RETURN)
        {
            yield return Wait.Frame;
            // A pack goes before the invitation, and of several packs the first in the array wins,
            // so one frame starts one routine at most.
            var answer = Array.Find(Packs, static pack => pack.IsChosen) is { } pack ? Swap(pack.m_ePackNo)
                : m_tkFBInviteBtn.IsButtonTouch() ? Invite()
                : null;
            if (answer == null)
            {
                if (Array.Find(Packs, static pack => pack.Refusal != null) is { } refused) Refuse(refused.Refusal!.Value);
                continue;
            }

            SetTouch(false);
            yield return Wait.For(StartRoutine(answer));
            SetTouch(true);
        }

        SetTouch(false);
        yield return Curtains.Close();
        SET_MM_SAVE_ON();
        SetMenuChoiceMode(MENUCHOICE_MODE.RENTAL, MENUCHOICE_MODE.MAIN);
    }

    IEnumerator<Wait> Swap(GameSecret.ePack_ItemIdx pack)
    {
        var friends = task_FBFriendRental.EntryFBFriendRental(task_FBFriendRental.Template!, Object, RENTAL_TASK_POS, pack);
        yield return Wait.Until(friends.IsEnd);
        friends.Release();
        // The board may have lent the pack, which turns its tag into a lock.
        MakeIconOption();
    }

    IEnumerator<Wait> Invite()
    {
        var invitation = task_FBInvite.SetAddComp(Object);
        yield return Wait.Until(invitation.CheckEnd);
        invitation.Release();
    }

    /// <summary>Shows what can be done with each pack now.</summary>
    void MakeIconOption()
    {
        var limit = Limit;
        foreach (var pack in Packs)
        {
            bool isFirst = pack.m_ePackNo == GameSecret.ePack_ItemIdx.PACK_01;
            // Must precede ShowOptions, which reads the mark that this sets. The icon has no way
            // back from it, so a limit that loosens during the visit doesn't return the pack. With
            // ONLY, PACK_01 alone stays in.
            if (limit == FB_RENTAL_LIMIT_MODE.OFF || (limit == FB_RENTAL_LIMIT_MODE.ONLY && !isFirst)) pack.SetJsonOFFButton();
            pack.ShowOptions();
        }

        Explain();
    }

    void Explain() =>
        Explain(!qzFB.HasNetwork ? RTL_NO_SERVICE_YET : keluFacebook.FB_IsLogin() ? RTL_MESS_KASIKARI : RTL_MESS_KASIKARI_FB);

    void Refuse(eKELU_TEXT reason)
    {
        Explain(reason);
        // Without this, a refusal two seconds after another would vanish after one second, when
        // the first one's three seconds are over.
        _refusal?.Stop();
        _refusal = After(RefusalSeconds, Explain);
    }

    void Explain(eKELU_TEXT words) => m_tkExplainIncludeTxt.SetText(keluTextTable.Get(words));

    void SetTouch(bool on)
    {
        foreach (var pack in Packs) pack.Button.SetButtonTouchOn(on);
        m_tkFBInviteBtn.SetButtonTouchOn(on);
        m_cmpLinkedMenuRoot.SetButtonTouch(on);
    }
}
