namespace Kelu.Game;

/// <summary>Tells the player, once in a run and not in the middle of a game, that the progress is not being kept.</summary>
sealed class StorageNotice : Component
{
    static bool IsGoodMoment =>
        Scenes.Current != BootScene.Name && !Launch.IsMiniGame(Scenes.Current) && _MainSystem.qzGetFadeTask()?.IsOpened() == true;

    protected override void OnUpdate()
    {
        if (Preferences.Trouble == StorageTrouble.None || !IsGoodMoment) return;
        Enabled = false;
        Show(Object, Preferences.Trouble == StorageTrouble.Unreadable
            ? eKELU_SYS_TEXT.SAVE_UNREADABLE
            : eKELU_SYS_TEXT.SAVE_UNWRITABLE);
    }

    internal static SystemBoard Show(SceneObject? parent, eKELU_SYS_TEXT message)
    {
        var board = SystemBoard.Build("StorageNotice", parent, () => new(
            SysText.Get(eKELU_SYS_TEXT.SYS_ERROR_TITLE) ?? "", SysText.Get(message) ?? "",
            [SysText.Get(eKELU_SYS_TEXT.SYS_KAKUNIN_OK) ?? ""]));
        board.Answered = _ => board.Object.Destroy();
        return board;
    }
}
