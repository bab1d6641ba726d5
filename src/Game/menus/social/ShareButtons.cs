namespace Kelu.Game;

/// <summary>
/// The buttons with which the player shows a screen to others: to the friends on the social network, which earns coins, and
/// through the device's own sheet. Each is there only if its service is.
/// </summary>
public sealed class ShareButtons : Component
{
    public const string FriendsButton = "ShareWithFriends", SheetButton = "Share";

    const float Diameter = 72, Distance = 84;

    /// <summary>Whether sharing with the friends earns coins, as it does with a result.</summary>
    public bool EarnsCoins = true;

    task_SpriteButton? _friends, _sheet;
    bool _isForFriends;

    /// <summary>One below the other. Null if there is no way of sharing.</summary>
    public static ShareButtons? Offer(SceneObject parent, Vector3 place)
    {
        bool toFriends = task_FBShareLink.CanShareScreen, toSheet = DevicePlatform.Current.CanShare;
        if (!toFriends && !toSheet) return null;

        var root = Ui.Group(parent, nameof(ShareButtons)).At(place);
        var buttons = root.Add<ShareButtons>();
        if (toFriends) buttons._friends = Build(root, FriendsButton, "busts_in_silhouette", Slabs.Low, y: 0);
        if (toSheet) buttons._sheet = Build(root, SheetButton, "outbox_tray", Slabs.Secondary, toFriends ? -Distance : 0);
        return buttons;
    }

    /// <summary>Whether a button was pressed in this frame. <see cref="Share"/> then does what that one says, now or later.</summary>
    public bool TakePress()
    {
        bool isForFriends = IsPressed(_friends);
        if (!isForFriends && !IsPressed(_sheet)) return false;
        _isForFriends = isForFriends;
        return true;
    }

    /// <summary>Shares the screen as it is without these buttons.</summary>
    public IEnumerator<Wait> Share()
    {
        foreach (var part in Object.Children) part.Active = false;
        if (_isForFriends) yield return Wait.For(StartRoutine(ShareWithFriends()));
        else
        {
            var task = task_Share.Entry(Object);
            yield return Wait.Until(task.IsProcEnd);
            task.Release();
        }

        _friends?.Object.Active = true;
        _sheet?.Object.Active = true;
    }

    public void Leave() => Object.Pop(eCELLFADE_MODE.OUT, keluFunc_Menu.FRAME_BLACK_ANIM, destroy: true);

    static bool IsPressed(task_SpriteButton? button) => button != null && button.IsButtonTouch();

    static task_SpriteButton Build(SceneObject parent, string name, string picture, SlabColors colors, float y)
    {
        var button = Buttons.Tile(parent, name, Diameter, Diameter, 0, y, colors, Diameter / 2).Ready();
        Ui.Picture(button.Content, picture, 0.7f * Diameter);
        button.Object.Popping();
        return button;
    }

    IEnumerator<Wait> ShareWithFriends()
    {
        var task = task_FBShareLink.EntryShareLink(task_Loading.Template);
        yield return Wait.Until(task.IsShareLinkEnd);
        bool isShared = task.IsSuccess();
        task.ReleaseShareLink();
        if (!isShared || !EarnsCoins) yield break;

        var reward = keluFunc_Menu.EntryCoinFBShare(
            task_DispCoin.Template, Object, (-Object.LocalPosition).WithZ(-10), defineApl.F_SCA_KELUCOIN,
            eSYS_LAYER_DEF.eL_2D_COM);
        if (reward == null) yield break;
        yield return Wait.Until(reward.CheckAnimEnd);
        reward.Release();
        keluSaveData.memCardChkWrite();
    }
}
