namespace Kelu.Game;

/// <summary>The menus' utilities, as far as the data layer needs them.</summary>
public static class keluFunc_Menu
{
    public static Sprite? ReadKelu_MGIcon(GAME_NO_DEF eGameNo) =>
        qzFileIO.Load<Sprite>($"{_Fenk_Folder.MG_ICON_IMAGE}iconMG_oj_{keluGameInfo.MG_GET_GAMENUM_TRUE(eGameNo):000}");
}
