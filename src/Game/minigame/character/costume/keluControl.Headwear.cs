using static Kelu.Art.HeadParts;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;

namespace Kelu.Game;

public sealed partial class keluControl
{
    public static readonly Vector3 VEC_POS_BROM_HALLOWEEN = new(0, 4.95f, 11);
    public static readonly Vector3 VEC_POS_BROM_MOTHERS_DAY = new(0, 8.06f, 13);
    public static readonly Vector3 VEC_ROT_BROM_MOTHERS_DAY = new(350, 0, 0);
    public static readonly Vector3 VEC_SCA_BROM_MOTHERS_DAY = new(0.9f, 0.9f, 1);

    public SceneObject? m_clsAcceHeadObj;
    public bool m_bUseDefAcceHead;

    string[] DefaultHeadParts => IsBrom ? [Ears, BromHair] : [Ears, BackHair, Buns, Fringe, Hood, HoodRim];

    string[] CoveredHeadParts() => !IsBrom
        ? CoveredBy(LoadedHead)
        : LoadedHead is HeadKind._MOTHERS_DAY or HeadKind._FATHERS_DAY ? [BromHair] : DefaultHeadParts;

    /// <summary>The parts of Kelu's own head that a headwear hides or brings along.</summary>
    internal static string[] CoveredBy(HeadKind headwear) => headwear switch
    {
        _ when headwear.IsHood => [],
        HeadKind._HALLOWEEN or HeadKind._NEWYEAR or HeadKind._SPRING => [Ears, BackHair, Buns, Fringe, Hood, HoodRim],
        HeadKind._CHRISTMAS => [BackHair, Fringe, Hood, HoodRim],
        HeadKind._VALENTINE => [Hood, HoodRim],
        HeadKind._MOTHERS_DAY or HeadKind._FATHERS_DAY => [Buns, Hood, HoodRim],
        HeadKind._SUMMER_FESTIVAL => [Buns, Fringe, Hood, HoodRim],
        _ => [BackHair, Buns, Fringe, Hood, HoodRim],
    };

    /// <summary>Answers whether the headwear has changed.</summary>
    bool setAcceHead(bool newBody)
    {
        if (s_eType_Head_List_Now[Who] == LoadedHead && s_iCol_Head_List_Now[Who] == s_iCol_Head_List[Who])
        {
            if (newBody) PlaceHeadwear();
            return false;
        }

        m_clsAcceHeadObj?.Destroy();
        m_bUseDefAcceHead = false;
        m_clsAcceHeadObj = LoadedHead.IsHood ? null : getLoadBuffer_AcceHead(m_eCharactor)[0]?.Copy();
        PlaceHeadwear();
        string[] covered = m_clsAcceHeadObj == null ? [] : CoveredHeadParts();
        foreach (string part in DefaultHeadParts) qzModelUtil.SetActive(m_clsHeadObj, part, !covered.Contains(part));
        if (!IsBrom) ApplyTexture(m_clsHeadObj, s_clsFileDataAcceHeadTex_Arry[0], CostumeFiles.HoodMaterial);
        return true;
    }

    void PlaceHeadwear()
    {
        if (Attach(m_clsAcceHeadObj, m_clsNeckObj) is not { } headwear || !IsBrom) return;
        if (LoadedHead == HeadKind._HALLOWEEN)
        {
            // The hat is Kelu's, and comes with her hair.
            headwear.LocalPosition = VEC_POS_BROM_HALLOWEEN;
            qzModelUtil.SetActive(headwear, OwnHair, false);
        }
        else if (LoadedHead == HeadKind._MOTHERS_DAY && headwear.Descendant(WigGroup) is { } wig)
        {
            (wig.LocalPosition, wig.LocalAngles) = (VEC_POS_BROM_MOTHERS_DAY, VEC_ROT_BROM_MOTHERS_DAY);
            wig.LocalScale = VEC_SCA_BROM_MOTHERS_DAY;
        }
    }

    void setHair(bool newHeadwear)
    {
        if (!newHeadwear && s_iCol_Hair_List_Now[Who] == s_iCol_Hair_List[Who]) return;
        var hair = s_clsFileDataHair_Arry[0];
        if (LoadedHead.IsCostumeHead)
        {
            ApplyTexture(m_clsAcceHeadObj, hair, CostumeFiles.HeadwearMaterial);
            return;
        }

        ApplyTexture(m_clsHeadObj, hair, CostumeFiles.HairMaterial);
        ApplyTexture(m_clsAcceHeadObj, hair, CostumeFiles.HairMaterial);
    }
}
