using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

// What has been loaded lasts for the whole run, so that a new character is assembled without loading. The lists say, by
// character or by accessory category, what the buffers hold; those that end in _Now say what the last assembly used.
public sealed partial class keluControl
{
    public const int DEF_ACCEHEAD_NO = 99;
    public const int ACCE_NO_EQUIP_NO = 99;

    const int Unset = -1;
    const int CharacterCount = (int)CHARACTOR_DEF.MAX;
    const int SlotCount = (int)Slot.MAX;

    static readonly SceneObject?[] s_clsFileDataBodyMdl_Arry = [null], s_clsFileDataBodyMdl_Brom_Arry = [null];
    static readonly Texture?[] s_clsFileDataBodyTex_Arry = [null], s_clsFileDataBodyTex_Brom_Arry = [null];
    static readonly SceneObject?[] s_clsFileDataHeadMdl_Arry = [null], s_clsFileDataHeadMdl_Brom_Arry = [null];
    static readonly SceneObject?[] s_clsFileDataAcceHeadMdl_Arry = [null], s_clsFileDataAcceHeadMdl_Brom_Arry = [null];
    static readonly Texture?[] s_clsFileDataAcceHeadTex_Arry = [null];
    static readonly Texture?[] s_clsFileDataHair_Arry = [null];
    static readonly SceneObject?[] s_clsFileDataDef_AcceHeadMdl_Arry = [null];
    static readonly Texture?[] s_clsFileDataDef_AcceHeadTex_Arry = [null];
    static readonly KELU_FILE_DATA<SceneObject>[] s_clsFileDataAccePartMdl_Arry = [new(), new(), new(), new()];
    static readonly KELU_FILE_DATA<Texture>[] s_clsFileDataAccePartTex_Arry = [new(), new(), new(), new()];

    static readonly BodyKind[] s_eType_Body_List = Filled(BodyKind.MAX), s_eType_Body_List_Now = Filled(BodyKind.MAX);
    static readonly HeadKind[] s_eType_Head_List = Filled(HeadKind.MAX), s_eType_Head_List_Now = Filled(HeadKind.MAX);
    static readonly int[] s_iCol_Body_List = Filled(Unset), s_iCol_Body_List_Now = Filled(Unset);
    static readonly int[] s_iCol_Head_List = Filled(Unset), s_iCol_Head_List_Now = Filled(Unset);
    static readonly int[] s_iCol_Hair_List = Filled(Unset), s_iCol_Hair_List_Now = Filled(Unset);
    static readonly int[] s_iType_Acce_List = Filled(Unset, SlotCount), s_iType_Acce_List_Now = Filled(Unset, SlotCount);
    static readonly int[] s_iCol_Acce_List = Filled(Unset, SlotCount), s_iCol_Acce_List_Now = Filled(Unset, SlotCount);

    static SceneObject?[] getLoadBuffer_Body(CHARACTOR_DEF who) =>
        who == CHARACTOR_DEF.KELU ? s_clsFileDataBodyMdl_Arry : s_clsFileDataBodyMdl_Brom_Arry;

    static Texture?[] getLoadBuffer_BodyTex(CHARACTOR_DEF who) =>
        who == CHARACTOR_DEF.KELU ? s_clsFileDataBodyTex_Arry : s_clsFileDataBodyTex_Brom_Arry;

    static SceneObject?[] getLoadBuffer_Head(CHARACTOR_DEF who) =>
        who == CHARACTOR_DEF.KELU ? s_clsFileDataHeadMdl_Arry : s_clsFileDataHeadMdl_Brom_Arry;

    static SceneObject?[] getLoadBuffer_AcceHead(CHARACTOR_DEF who) =>
        who == CHARACTOR_DEF.KELU ? s_clsFileDataAcceHeadMdl_Arry : s_clsFileDataAcceHeadMdl_Brom_Arry;

    static T[] Filled<T>(T value, int count = CharacterCount) => [.. Enumerable.Repeat(value, count)];

    static void LoadInto<T>(T?[] buffer, params string[] paths) where T : class
    {
        qzFileIO.ReleaseObject(buffer);
        qzFileIO.LoadObject([.. paths.Select(path => new QZ_FILE_PARA(path)), new()], buffer);
    }

    static bool LoadUnlessHeld<T>(T?[] buffer, string? heldName, string path) where T : class
    {
        if (heldName == CostumeFiles.NameOf(path)) return false;
        LoadInto(buffer, path);
        return true;
    }

    static void ForgetWhatIsBuilt()
    {
        Array.Fill(s_eType_Body_List_Now, BodyKind.MAX);
        Array.Fill(s_eType_Head_List_Now, HeadKind.MAX);
        int[][] numbers =
            [s_iCol_Body_List_Now, s_iCol_Head_List_Now, s_iCol_Hair_List_Now, s_iType_Acce_List_Now, s_iCol_Acce_List_Now];
        foreach (int[] list in numbers) Array.Fill(list, Unset);
    }

    sealed class KELU_FILE_DATA<T> where T : class
    {
        public readonly T?[] m_clsFileData_Arry = [null];
    }
}
