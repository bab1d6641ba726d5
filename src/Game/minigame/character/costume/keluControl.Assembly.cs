using System.Diagnostics.CodeAnalysis;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;
using Slot = Kelu.Game.eKELU_SAVE_USE_ITEM_ACCE_CATEGORY;

namespace Kelu.Game;

// Puts the model together from the buffers, replacing only what differs from the last assembly. An old body lives to the end
// of the frame, so that the head and the accessories can still move over to the new one.
public sealed partial class keluControl
{
    public SceneObject? m_objOya;
    public SceneObject? m_clsBodyObj;
    public SceneObject? m_clsHeadObj_Oya;
    public SceneObject? m_clsHeadObj;
    public SceneObject?[] m_clsAcceObj_Array = new SceneObject?[SlotCount];
    public SceneObject? m_clsNeckObj;
    public SceneObject? m_clsEffectPos;
    public SceneObject? m_objRHand;
    public SceneObject? m_objRHand01;
    public SceneObject? m_objLHand;
    public SceneObject? m_objSpine1;

    int Who => (int)m_eCharactor;

    bool IsBrom => m_eCharactor == CHARACTOR_DEF.BROM;

    HeadKind LoadedHead => s_eType_Head_List[Who];

    [return: NotNullIfNotNull(nameof(part))]
    static SceneObject? Attach(SceneObject? part, SceneObject? joint)
    {
        if (part == null) return part;
        qzModelUtil.SetParent(part, joint);
        (part.LocalPosition, part.LocalRotation, part.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        return part;
    }

    static void ApplyTexture(SceneObject? model, Texture? texture, string material)
    {
        if (model != null && texture is not null)
            qzModel_Material.SetTextureAutoEx(model, texture, null, material, bIncludeInactive: true, bFullMatch: false);
    }

    void entryModel()
    {
        var row = keluControlTbl.GetKeluTbl(s_eType_Body_List[Who], s_iCol_Body_List[Who])
            ?? throw new InvalidOperationException("No costume is loaded: the game's services have not been started.");
        bool newBody = m_clsBodyObj == null || s_eType_Body_List_Now[Who] != row.m_eBodyType;
        if (newBody) BuildBody(row);
        if (newBody || s_iCol_Body_List_Now[Who] != row.m_iColNo)
            ApplyTexture(m_clsBodyObj, getLoadBuffer_BodyTex(m_eCharactor)[0], CostumeFiles.BodyMaterial(row));
        if (newBody) PutHeadOn();

        bool newHeadwear = setAcceHead(newBody);
        if (!IsBrom)
        {
            setHair(newHeadwear);
            setAcce(newBody || newHeadwear);
        }

        Object.SetLayerOfTree(Object.Layer);
        CollectControllers(m_clsBodyObj!, m_clsHeadObj!);
        (s_eType_Body_List_Now[Who], s_iCol_Body_List_Now[Who]) = (row.m_eBodyType, row.m_iColNo);
        (s_eType_Head_List_Now[Who], s_iCol_Head_List_Now[Who]) = (LoadedHead, s_iCol_Head_List[Who]);
        s_iCol_Hair_List_Now[Who] = s_iCol_Hair_List[Who];
    }

    void BuildBody(keluControlTbl.KELU_TBL row)
    {
        if (m_objOya != null) m_objOya.Destroy();
        m_objOya = Attach(getLoadBuffer_Body(m_eCharactor)[0]!.Copy(), Object);
        var body = m_clsBodyObj = m_objOya.Descendant(CostumeFiles.BodyName(row))!;
        m_clsNeckObj = body.Descendant(Joints.Neck);
        m_objSpine1 = body.Descendant(Joints.Spine);
        m_objRHand = body.Descendant(Joints.RightHand);
        m_objLHand = body.Descendant(Joints.LeftHand);
        m_objRHand01 = body.Descendant(Joints.RingFinger);
        Attach(Run.m_clsEffectObj, m_clsNeckObj);
        entryTool();
        m_compControl_Hand = body.GetInTree<keluControl_Hand>();
        m_compControl_Hand?.InitHandObj(m_eCharactor, body, m_bUseTool);
        _mustReplay = true;
    }

    void PutHeadOn()
    {
        if (m_clsHeadObj == null)
        {
            m_clsHeadObj_Oya = getLoadBuffer_Head(m_eCharactor)[0]!.Copy();
            m_clsHeadObj = m_clsHeadObj_Oya.Descendant(CostumeFiles.HeadName(Who));
        }
        Attach(m_clsHeadObj_Oya, m_clsNeckObj);
        m_clsEffectPos = IsBrom ? m_clsHeadObj!.Descendant(Joints.Effect) : m_clsNeckObj;
    }

    void setAcce(bool mustReattach)
    {
        for (int slot = 0; slot < SlotCount; slot++)
        {
            bool newType = s_iType_Acce_List_Now[slot] != s_iType_Acce_List[slot];
            if (newType)
            {
                m_clsAcceObj_Array[slot]?.Destroy();
                m_clsAcceObj_Array[slot] = s_clsFileDataAccePartMdl_Arry[slot].m_clsFileData_Arry[0]?.Copy();
            }

            var accessory = m_clsAcceObj_Array[slot];
            if (newType || mustReattach) setAccePara((Slot)slot, accessory);
            if (newType || s_iCol_Acce_List_Now[slot] != s_iCol_Acce_List[slot])
                ApplyTexture(accessory, s_clsFileDataAccePartTex_Arry[slot].m_clsFileData_Arry[0],
                    CostumeFiles.AccessoryMaterial);
            (s_iType_Acce_List_Now[slot], s_iCol_Acce_List_Now[slot]) = (s_iType_Acce_List[slot], s_iCol_Acce_List[slot]);
        }
    }

    void setAccePara(Slot category, SceneObject? accessory)
    {
        Attach(accessory, category switch { Slot._NECK => m_objSpine1, Slot._RING => m_objRHand01, _ => m_clsNeckObj });
        if (category != Slot._KAMIKAZARI || accessory == null) return;
        var kind = (eKELU_SAVE_USE_ITEM_KELUISHOU_ACCE_KAMIKAZARI)s_iType_Acce_List[(int)category];
        if (keluControlTbl.GetKeluAccePosTbl(LoadedHead, kind) is { } place)
            (accessory.LocalPosition, accessory.LocalAngles, accessory.LocalScale) =
                (place.m_vec3Pos, place.m_vec3Rot, place.m_vec3Sca);
    }
}
