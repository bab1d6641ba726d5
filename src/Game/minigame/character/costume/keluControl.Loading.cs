using static Kelu.Game.keluUseItem;
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

// Loads what differs from the costume (ishou) in the buffers. Each function answers whether anything has changed.
public sealed partial class keluControl
{
    public const string KeluHeadPath = _Fenk_Folder.KELU_MODEL + "prefab_head_00_00";
    public const string BromHeadPath = _Fenk_Folder.KELU_MODEL + "prefab_head_01_00";

    const int DojoHoodColor = 5;

    static bool m_bMode_Doujyou;

    public static void SetPrefab_Head(SceneObject? kelu, SceneObject? brom) =>
        (s_clsFileDataHeadMdl_Arry[0], s_clsFileDataHeadMdl_Brom_Arry[0]) = (kelu, brom);

    public static void Load_KeluDataFirst()
    {
        Load_KeluData();
        loadTool();
    }

    /// <summary>Loads the saved costume for both characters.</summary>
    public static bool Load_KeluData()
    {
        bool loaded = load_KeluData(CHARACTOR_DEF.KELU, GetKeluIshouBody_Type(), GetKeluIshouBody_Col(), GetKeluIshouHead_Type(),
            GetKeluIshouHead_Col(), GetKeluIshouHair_Col());
        for (var slot = Slot._EARRING; slot < Slot.MAX; slot++)
        {
            GetKeluIshouAcce(slot, out int type, out int color);
            loaded |= loadAcce(CHARACTOR_DEF.KELU, slot, type, color);
        }
        return loaded | DressBrom();
    }

    public static bool Is_LoadKeluDataEnd() => isLoadEnd_KeluIshouData();

    public bool IsMode_Doujyou() => m_bMode_Doujyou;

    /// <summary>Whether the character wears what was loaded last.</summary>
    public bool Is_KeluIshouDataEnd() => Run.m_iProc == Step.Idle;

    public void SetKeluIshou(BodyKind eType_Body, int iCol_Body, HeadKind eType_Head, int iCol_Head, int iCol_Hair) =>
        Load_KeluIshouData(eType_Body, iCol_Body, eType_Head, iCol_Head, iCol_Hair);

    public bool Load_KeluIshouData(BodyKind eType_Body, int iCol_Body, HeadKind eType_Head, int iCol_Head, int iCol_Hair) =>
        RebuildIf(load_KeluData(m_eCharactor, eType_Body, iCol_Body, eType_Head, iCol_Head, iCol_Hair) | DressBrom());

    public bool Load_KeluIshouData() => Load_KeluIshouData(
        GetKeluIshouBody_Type(), GetKeluIshouBody_Col(), GetKeluIshouHead_Type(), GetKeluIshouHead_Col(), GetKeluIshouHair_Col());

    public bool Load_KeluIshouData_Doujyou() =>
        Load_KeluIshouData(BodyKind._DOJYO, 0, HeadKind._ZUKIN01, DojoHoodColor, GetKeluIshouHair_Col());

    public bool Load_KeluAcce(Slot eCategory, int iType, int iCol) => RebuildIf(loadAcce(m_eCharactor, eCategory, iType, iCol));

    public bool Load_KeluAcce(int iType_Earring, int iType_Neck, int iType_Ring, int iType_Kamikazari, int iCol_Kamikazari) =>
        Load_KeluAcce(Slot._EARRING, iType_Earring, 0) | Load_KeluAcce(Slot._NECK, iType_Neck, 0)
        | Load_KeluAcce(Slot._RING, iType_Ring, 0) | Load_KeluAcce(Slot._KAMIKAZARI, iType_Kamikazari, iCol_Kamikazari);

    public static void loadDefAcceHead()
    {
        LoadInto(s_clsFileDataDef_AcceHeadMdl_Arry, CostumeFiles.Headwear(0, DEF_ACCEHEAD_NO));
        LoadInto(s_clsFileDataDef_AcceHeadTex_Arry, CostumeFiles.HoodTexture(HeadKind._ZUKIN01, 0));
    }

    static bool isLoadEnd_KeluIshouData() => true;

    bool RebuildIf(bool changed)
    {
        if (changed) Run.m_iProc = Step.Rebuild;
        return changed;
    }

    // Brom follows the head that is saved, not the one that Kelu is trying on.
    static bool DressBrom() => DressBrom(GetKeluIshouHead_Type(), GetKeluIshouHead_Col());

    internal static bool DressBrom(HeadKind head, int color) =>
        load_KeluData(CHARACTOR_DEF.BROM, BodyKind._BROM, 0, head, color, Unset);

    static bool load_KeluData(CHARACTOR_DEF who, BodyKind body, int bodyColor, HeadKind head, int headColor, int hairColor)
    {
        if (who == CHARACTOR_DEF.KELU) m_bMode_Doujyou = body == BodyKind._DOJYO;
        else if (head == HeadKind._MOTHERS_DAY) body = BodyKind._APRON01;
        return loadBody(who, body, bodyColor) | loadAcceHead(who, head, headColor) | loadHair(who, hairColor);
    }

    static bool loadBody(CHARACTOR_DEF who, BodyKind kind, int color)
    {
        if (kind == BodyKind.MAX || color == Unset) return false;
        if (kind == s_eType_Body_List[(int)who] && color == s_iCol_Body_List[(int)who]) return false;
        if (keluControlTbl.GetKeluTbl(kind, color) is not { } row)
        {
            qzDebug.Error($"keluControl loadBody() データがありません。{kind}:{color}");

            // There is no previous costume to keep at the start of a run, and nobody can be shown without a body.
            return s_eType_Body_List[(int)who] == BodyKind.MAX && loadBody(who, BodyKind._APRON01, 0);
        }

        var (model, texture) = (getLoadBuffer_Body(who), getLoadBuffer_BodyTex(who));
        bool loaded = LoadUnlessHeld(model, model[0]?.Name, CostumeFiles.BodyModel(row));
        if (who == CHARACTOR_DEF.KELU && row.m_iCharaNo == 0)
            loaded |= LoadUnlessHeld(texture, texture[0]?.Name, CostumeFiles.BodyTexture(kind, color));
        (s_eType_Body_List[(int)who], s_iCol_Body_List[(int)who]) = (kind, color);
        return loaded;
    }

    static bool loadAcceHead(CHARACTOR_DEF who, HeadKind kind, int color)
    {
        if (kind == HeadKind.MAX || color == Unset) return false;
        if (kind == s_eType_Head_List[(int)who] && color == s_iCol_Head_List[(int)who]) return false;

        var model = getLoadBuffer_AcceHead(who);
        bool loaded = false;
        if (CostumeFiles.Headwear(who, kind) is { } path) loaded = LoadUnlessHeld(model, model[0]?.Name, path);
        else qzFileIO.ReleaseObject(model);

        if (who == CHARACTOR_DEF.KELU)
        {
            qzFileIO.ReleaseObject(s_clsFileDataAcceHeadTex_Arry);
            if (kind.IsHood) LoadInto(s_clsFileDataAcceHeadTex_Arry, CostumeFiles.HoodTexture(kind, color));
            loaded |= kind.IsHood;
        }
        (s_eType_Head_List[(int)who], s_iCol_Head_List[(int)who]) = (kind, color);
        return loaded;
    }

    static bool loadHair(CHARACTOR_DEF who, int color)
    {
        const int kelu = (int)CHARACTOR_DEF.KELU;
        if (who != CHARACTOR_DEF.KELU) return false;
        if (color == Unset) color = s_iCol_Hair_List[kelu];
        if (color == Unset) return false;

        // Another head may have been loaded since the last assembly, and with it other hair.
        string path = CostumeFiles.HairTexture(s_eType_Head_List[kelu], color);
        if (!LoadUnlessHeld(s_clsFileDataHair_Arry, s_clsFileDataHair_Arry[0]?.Name, path)
            && s_eType_Head_List[kelu] == s_eType_Head_List_Now[kelu]) return false;
        s_iCol_Hair_List[kelu] = color;
        return true;
    }

    static bool loadAcce(CHARACTOR_DEF who, Slot category, int type, int color)
    {
        if (who != CHARACTOR_DEF.KELU || type == Unset) return false;
        if (category is < 0 or >= Slot.MAX)
        {
            qzDebug.Warning($"keluControl:loadAcce() おかしな値が設定されています。\n{who}:{category}:{type}:{color}");
            return false;
        }

        int slot = (int)category;
        if (type == USE_ITEM_NO_EQUIP) color = 0;
        bool newModel = type != s_iType_Acce_List[slot];
        bool newTexture = category == Slot._KAMIKAZARI && (newModel || color != s_iCol_Acce_List[slot]);
        if (newModel) LoadInto(s_clsFileDataAccePartMdl_Arry[slot].m_clsFileData_Arry, CostumeFiles.Accessory(slot, type));
        if (newTexture)
            LoadInto(s_clsFileDataAccePartTex_Arry[slot].m_clsFileData_Arry, CostumeFiles.AccessoryTexture(slot, type, color));
        (s_iType_Acce_List[slot], s_iCol_Acce_List[slot]) = (type, color);
        return newModel || newTexture;
    }
}
