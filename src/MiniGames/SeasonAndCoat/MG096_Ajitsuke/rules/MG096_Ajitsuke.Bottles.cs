using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG096;

// The board with the wanted bottle, the two that slide in, and the answer's time.
sealed partial class MG096_Ajitsuke
{
    const float BIN_MOVE_FRAME = 0.25f, BIN_SCALE_FRAME = 0.05f, BoardScale = 1.8f, Outside = 100;

    /// <summary>Leaves the plate just large enough for a bottle.</summary>
    const float PlateSize = 0.54f;

    /// <summary>On the caps, where the hands hide no label.</summary>
    const float TOUCH_L = 270, TOUCH_R = -270, TOUCH_Y = 70;

    static readonly Vector3 LeftPos = new(10, 2, 0), RightPos = new(-10, 2, 0);
    static readonly Vector3 CenterPos = new(0, -45, -6), CenterScale = new(10);

    /// <summary>The holders of the bottles on the left and on the right.</summary>
    readonly SceneObject?[] m_Sides = new SceneObject?[2];

    MG_Icon RES_BOARD = null!;
    MG_Meter s_MeterTask = null!;
    SceneObject m_sTimeMeter = null!, _clock = null!;
    SceneObject? p_Anser;
    bool _isFirstPair = true;

    /// <summary>The bottle on a side, from 0, the left one.</summary>
    public Vector3 PlaceOf(int side) => m_Sides[side]!.Position + new Vector3(0, 3.5f * BinScale, 0);

    void LoadStage()
    {
        m_sTimeMeter = MG_Meter.Load(eMeterNo.MG_Meter_24_00);
        _clock = MG_Meter.loadIcon(MG_METER_ICON_ENUM.CLOCK);
        RES_BOARD = MG_Icon.Entry(MG_Icon.LoadMGIconBase(eRES_MG_ICON_BASE_PROP.MG_Icon_02), BoardPlace, BoardPlace.Position)
            .Get<MG_Icon>()!;
        RES_BOARD.m_fMaxExpandScale *= PlateSize;
        RES_BOARD.SetIntoIconScale(0, BoardScale);
        Ask(TOUCH_L, () => LeftBin);
        Ask(TOUCH_R, () => RightBin);
    }

    /// <summary>Both sides are asked about at first, and later the right one, for who hesitates.</summary>
    void Ask(float x, Func<int> bottle) => MG_Line.EntryWithObject(Object, MG_LINE_PAT_QUESTION)
        .When(() => CanChoose && (_isFirstPair || bottle() == m_iCorrect), isReminder: true)
        .Line(x, TOUCH_Y, MG_LINE_PAT_QUESTION);

    void CenterEntry()
    {
        if (p_Anser != null) p_Anser.Destroy();
        p_Anser = m_Bins[m_iCorrect].entry();
        p_Anser.SetParent(RES_BOARD.Object, keepWorldPose: false);
        p_Anser.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        p_Anser.At(CenterPos).LocalScale = CenterScale;
        OpenBoard(0, BoardScale, Ease.OutSine);
    }

    void CenterExit() => OpenBoard(BoardScale, 0, Ease.InSine);

    void OpenBoard(float from, float to, Ease ease) => Tween.Value(
        RES_BOARD.Object, from, to, m_fEntryTime * COM_TWEEN_FRAME, ease,
        width => RES_BOARD.SetIntoIconScale(width, BoardScale));

    void EnterPair()
    {
        SoundManager.playSE(SE.SE_HOTDOG_TE_UGOKASU);
        m_Sides[0] = Enter(LeftBin, LeftPos, Outside, yaw: 180);
        m_Sides[1] = Enter(RightBin, RightPos, -Outside, yaw: 0);
        s_MeterTask = MG_Meter.Entry(eSYS_LAYER_DEF.eL_2D_COM, m_sTimeMeter, MG_METER_PAT_NO.MG_METER_PAT_10,
            (int)(100 * m_fBonusCount), 1, 0, 0, 0, 0, 1, true);
        s_MeterTask.Object.SetParent(m_objMainParent2D);
        s_MeterTask.setMeterIcon(_clock);
    }

    SceneObject Enter(int number, Vector3 place, float from, float yaw)
    {
        var holder = Object.AddChild("parent").AsMover().Scaled(BinScale);
        holder.Add(new BoxCollider { Center = new(0, 3.4f, 0), Size = new(5.4f, 8, 5), IsTrigger = true });
        var bottle = m_Bins[number].entry();
        bottle.SetParent(holder, keepWorldPose: false);
        bottle.LocalAngles = new(0, yaw, 0);
        holder.Position = new(from, 0, 0);
        Tween.MoveTo(holder, new(place.X, place.Y, place.Z), m_fEntryTime * COM_TWEEN_FRAME, Ease.OutSine);
        return holder;
    }

    void ExitPair()
    {
        SoundManager.playSE(SE.SE_WD1_MG088_BALLOON_TOBU);
        for (int i = 0; i < m_Sides.Length; i++)
            Tween.MoveTo(m_Sides[i]!, new(i == 0 ? Outside : -Outside, 0, 0), m_fEntryTime * COM_TWEEN_FRAME, Ease.InSine);
    }

    void ClearPair()
    {
        foreach (var holder in m_Sides) holder!.Destroy();
    }

    /// <summary>The side that was tapped, from 0, the left one, or −1.</summary>
    int chk() =>
        qzCommon.chkTPcellJust_Camera(m_Sides[1], SceneCameras.Main) ? 1
        : qzCommon.chkTPcellJust_Camera(m_Sides[0], SceneCameras.Main) ? 0
        : -1;

    IEnumerator<Wait> LiftAndTilt(SceneObject holder, tool_bin_00 bottle)
    {
        yield return End(Tween.ScaleTo(holder, new(1.4f * BinScale), BIN_SCALE_FRAME, Ease.InCirc));
        yield return End(Tween.ScaleTo(holder, new(BinScale), BIN_SCALE_FRAME, Ease.OutCirc));
        yield return End(Tween.MoveTo(holder, holder.Position.WithY(INGRED_POS), BIN_MOVE_FRAME, Ease.OutCirc));
        if (holder.Position.X > 0) bottle.Set_Tilt_R();
        else bottle.Set_Tilt();
        yield return Wait.Until(bottle.Get_End);
    }

    static Wait End(Tween tween)
    {
        bool isDone = false;
        tween.Then(() => isDone = true);
        return Wait.Until(() => isDone);
    }
}
