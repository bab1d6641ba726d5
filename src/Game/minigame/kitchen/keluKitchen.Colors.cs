namespace Kelu.Game;

// The pictures of table and wall in the colours that the player chose.
public sealed partial class keluKitchen
{
    public const string TablePictureName = "tex_kit_table_10_";
    public const string s_strFileName_Kitchen = "col/" + TablePictureName;
    public const string s_strFileName_Wall = "col/tex_kitApl_wall_";

    public static string TablePicturePath(int color) => $"{_Fenk_Folder.KITCHEN}{s_strFileName_Kitchen}{color:00}";

    public static string WallPicturePath(int color) => $"{_Fenk_Folder.KITCHEN}{s_strFileName_Wall}{color:00}";

    /// <summary>Loads the two pictures unless they are loaded already. The dojo has its own, whatever is asked.</summary>
    public static void LoadColor(int iColTbl, int iColWall)
    {
        if (keluGameInfo.CHK_MENU_MODE_DOUJYOU())
        {
            iColTbl = keluUseItem.DOUJYOU_NO_TABLE;
            iColWall = keluUseItem.DOUJYOU_NO_WALL;
        }

        var loaded = _MenuSystem.GET_KITCHEN_LOADBUFF();
        if (loaded.s_iColTbl == iColTbl && loaded.s_iColWall == iColWall)
        {
            return;
        }

        qzFileIO.LoadObject([new(TablePicturePath(iColTbl)), new(WallPicturePath(iColWall))], loaded.s_clsFileData_Arry);
        loaded.s_iColTbl = iColTbl;
        loaded.s_iColWall = iColWall;
    }

    /// <summary>Dresses the main kitchen in the saved colours.</summary>
    public static void SetTexture()
    {
        if (Main is { g_bTexCngOn: true } main)
        {
            LoadSavedColors();
            main.ApplyPictures();
        }
    }

    public static void SetTexture_Kitchen(Texture?[] pictures, SceneObject table, SceneObject wall, SceneObject floor)
    {
        if (pictures[0] is { } tablePicture)
        {
            qzModel_Material.SetTextureAuto(table, tablePicture, TablePictureName, true, false);
        }

        if (pictures[1] is { } wallPicture)
        {
            qzModel_Material.SetTextureAuto(wall, wallPicture, true);
            qzModel_Material.SetTextureAuto(floor, wallPicture, true);
        }
    }

    internal static void LoadSavedColors() => LoadColor(
        keluUseItem.GetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF._TABLE),
        keluUseItem.GetKitchen_Col(eKELU_SAVE_USE_ITEM_KITCHEN_DEF._WALL));

    void ApplyPictures() => SetTexture_Kitchen(_MenuSystem.GET_KITCHEN_LOADBUFF().s_clsFileData_Arry, TableBlock, Walls, Floor);

    /// <summary>The loaded pictures. The menu system keeps them, so they outlive the kitchen.</summary>
    public sealed class LOAD_DATA
    {
        /// <summary>The table's picture and the wall's.</summary>
        public readonly Texture?[] s_clsFileData_Arry = new Texture?[2];

        public int s_iColTbl = -1;
        public int s_iColWall = -1;
    }
}
