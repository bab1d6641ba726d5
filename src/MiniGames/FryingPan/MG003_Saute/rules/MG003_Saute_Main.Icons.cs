using static Kelu.Game._MG_ICON_TYPE_DEF;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG003;

// What lies over the kitchen: the column of icons with their meters, the end switch and the guides.
sealed partial class MG003_Saute_Main
{
    const float c_fIconScale = 0.6f, IconBodyScale = 2;
    const float c_fIconX = 0, c_fIconYCenter = 50, c_fIconHeight = 150, c_fIconYCenterOfsOne = 150;
    const float c_fIconMeterOffsetY = -60;
    const int c_iIconMeterMode = 0;

    /// <summary>A meter is this much longer than the longest cooking time.</summary>
    const float c_fIcomMeterParaDiff = 1.05f;

    // Zones, in shares of an ingredient's cooking time. The "blue" one is the best, and is painted green.
    const float c_fIconMeterYellowPosDef = 0.32f, c_fIconMeterYellowWidDef = 0.63f;
    const float c_fIconMeterBluePosDef = 0.63f, c_fIconMeterBlueWidDef = 0.28f;
    const float c_fIconMeterBluePosDef_Easy = 0.47f, c_fIconMeterBlueWidDef_Easy = 0.36f;

    const float EndSwitchScale = 1.75f, EndSwitchReach = 80;
    const float MarkDepth = -31;
    static readonly Vector3 MARK_ROT = new(90, 0, -180);

    /// <summary>
    /// The hand points beside an icon's middle, so that the ingredient stays in sight. In the column's own units: the smaller
    /// the icons, the nearer.
    /// </summary>
    static readonly Vector3 MarkOffset = new(21, 15, 0);

    SceneObject? m_resMGLine_Hand;
    task_DekitayoIconAnim m_DekitayoTask = null!;

    public MG_Icon m_objEndIcon { get; private set; } = null!;

    static bool IsEasy => keluGameInfo.GET_MG_RANK() == MG_RANK_DEF.EASY;

    static float BlueStart => IsEasy ? c_fIconMeterBluePosDef_Easy : c_fIconMeterBluePosDef;

    static float BlueWidth => IsEasy ? c_fIconMeterBlueWidDef_Easy : c_fIconMeterBlueWidDef;

    static float FirstIconY(int icons)
    {
        if (icons == 1) return c_fIconYCenter + c_fIconYCenterOfsOne;

        int above = icons / 2;
        return c_fIconYCenter + c_fIconHeight * (above % 2 == 1 ? above : above - 0.5f);
    }

    /// <summary>The arrow that says "stir", and the hand that points at the end switch.</summary>
    void CreateGuides()
    {
        // From where one sees what is poured in, the pan lies so low that the arrow would cover the food's name.
        bool isPanLow = Dish is { IsInPot: false, Containers.Length: > 0 };
        MG_Line.EntryWithObject(Object, MG_LINE_PAT_ROLL)
            .When(() => IsCooking && m_iIntoNum > 0 && !IsAtItsBest && !m_cmpLinkedSaibashi.m_bHitCubeMove, isReminder: true)
            .Line3D(m_cmpLinkedSaibashi.c_objTpChecker.Position - (isPanLow ? 2.6f : 0) * Vector3.UnitZ);
        entryMark(MG_Icon.EndSwitchPlace, () => IsCooking && IsToldToFinish);
    }

    void CreateEndSwitch()
    {
        m_objEndIcon = MG_Icon.GetComponentSub(MG_Icon.Entry(m_resIcon, m_objMainParent2D, MG_Icon.EndSwitchPlace));
        m_objEndIcon.ChangeBaseIcon(m_resIconEnd);
        m_objEndIcon.SetIntoIconScale(EndSwitchScale, EndSwitchScale);
        m_objEndIcon.SetColliderSize(EndSwitchReach, EndSwitchReach);
        m_objEndIcon.SetIntoIconExpandEnable(false);
        m_objEndIcon.SetType(_MG_ICON_TYPE_NOT_PUSH);
        m_objEndIcon.SetJustTouch();
    }

    void CreateIconColumn()
    {
        for (int i = 0; i < Slots.Length; i++)
        {
            var slot = Slots[i];
            var place = new Vector3(c_fIconX, FirstIconY(Slots.Length) - c_fIconHeight * i, defineApl.Z_MG_ICON);
            slot.m_objIcon = CreateIngredIcon(slot.Row, place);
            slot.m_cmpIconMeter = m_cmpLinkedMeters[i];
            SetUpMeter(slot.m_cmpIconMeter, slot.Row, place + new Vector3(0, c_fIconMeterOffsetY, 0));

            // Put in just then, it is done together with the first.
            slot.m_fFrm_IntoEnable = BlueStart * (SauteMaxOf(Slots[0].Row) - SauteMaxOf(slot.Row));
        }
    }

    MG_Icon CreateIngredIcon(_clsMG003_SAUTE_INFO row, Vector3 place)
    {
        var icon = MG_Icon.GetComponentSub(MG_Icon.Entry(m_resIcon, m_objAnchor, place).At(place));
        icon.SetIntoIconScale(c_fIconScale, c_fIconScale);
        icon.SetIntoIconSprite(GetUseIcon(row.m_eKind));
        icon.SetIntoIconBodyScale(IconBodyScale);
        icon.SetType(_MG_ICON_TYPE_NOT_PUSH);
        icon.SetJustTouch();
        return icon;
    }

    void SetUpMeter(MG_Meter meter, _clsMG003_SAUTE_INFO row, Vector3 place)
    {
        float length = t_eIngredSauteMaxTbl[0] * c_fIcomMeterParaDiff;
        float share = SauteMaxOf(row) / length;
        meter.Object.SetParent(m_objAnchor, keepWorldPose: false);
        meter.Object.At(place);
        meter.SetMaxAndBlink((int)length);
        meter.SetYellow(share * c_fIconMeterYellowPosDef, share * c_fIconMeterYellowWidDef);
        meter.SetBlue(share * BlueStart, share * BlueWidth);
        meter.UseMeterIcon();
        meter.FadeIn(MG_Meter.METER_FADE_DEF);
    }

    void entryMark(Vector3 place, Func<bool> isWanted)
    {
        var mark = MG_Line.EntryWithObject(Object, m_resMGLine_Hand, eSYS_LAYER_DEF.eL_2D_COM).When(isWanted);
        mark.LineZ(place.X, place.Y, MarkDepth, MG_LINE_PAT_TOUCH);
        mark.Rot(MARK_ROT, eMATH_PLANE_DEF.eMATH_PLANE_XZ);
    }
}
