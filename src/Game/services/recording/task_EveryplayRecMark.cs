using static Kelu.Game.defineApl;

namespace Kelu.Game;

/// <summary>
/// The mark that is on the screen while a recording runs. There is one at most, and it stays through scene changes until it is
/// released.
/// </summary>
public sealed class task_EveryplayRecMark : Component
{
    const float Width = 78, Height = 26;

    static readonly float REC_IN_CNT = qzSysDef.qzCHG_FPS60(10);

    /// <summary>From the lower right corner: on the last layer, +x is on the left.</summary>
    static readonly Vector3 POS_REC = new(50, 20, LAST_Z_PAUSE_BOARD);

    static task_EveryplayRecMark? m_RecBaseObj;

    public SceneObject p_RecData = null!;

    /// <summary>In the lower right corner, which mini-games leave free.</summary>
    public static SceneObject Template => At(qzAnchor.Side.BottomRight, 0);

    /// <summary>In the lower left corner, for screens that have a button in the right one.</summary>
    public static SceneObject TemplateAtTheLeft => At(qzAnchor.Side.BottomLeft, -2 * POS_REC.X);

    public static void SetRecMark(SceneObject? in_RecData, bool in_AnimFlag, bool in_isChallenge)
    {
        string? refusal =
            !keluSaveData.GET_SAVE_EVERYPLAY_ON() ? "recording is off"
            : keluSaveData.GET_SAVE_EVERYPLAY_STATUS() == EVERY_PLAY_STATUS.FACE ? "the face camera shows it"
            : in_isChallenge && !keluGameInfo.CHK_MENU_MODE_CHALLENGE() ? "this is no challenge"
            : m_RecBaseObj != null ? "there is one"
            : in_RecData?.Get<task_EveryplayRecMark>() == null ? "it has no template"
            : null;
        if (refusal is not null)
        {
            keluEveryPlay.Report($"task_EveryplayRecMark : no mark, as {refusal}.");
            return;
        }
        m_RecBaseObj = in_RecData!.Copy(_MainSystem.GetObj_MainSystem()).At(Vector3.Zero).Get<task_EveryplayRecMark>()!;
        m_RecBaseObj.Show(in_AnimFlag);
    }

    public static void ReleaseRecMark(bool in_EndAnimFlag)
    {
        if (m_RecBaseObj == null) keluEveryPlay.Report("task_EveryplayRecMark : there is no mark to release.");
        else if (in_EndAnimFlag) m_RecBaseObj.StartRoutine(m_RecBaseObj.Leave());
        else m_RecBaseObj.Object.DestroyAtOnce();
    }

    static SceneObject At(qzAnchor.Side side, float inwards) => SceneObject.Template(() =>
    {
        var corner = LastLayer.Corner(side);
        corner.Get<qzAnchor>()!.SetPoisoin_Off(inwards, 0, 0);
        return corner.Add(new task_EveryplayRecMark { p_RecData = UiTemplates.Picture(Mark) }).Object;
    });

    static Sprite Mark => Painter.Sprite("RecordingMark", Width + 8, Height + 8, static p => p
        .Slab(Figure.Pill(Width, Height), Slabs.Over, lip: 3)
        .Fill(Figure.Circle(6).At(-22, 0), Color.White)
        .Text("REC", TextStyles.On(Slabs.Over, 17), x: 9));

    void Show(bool growsIn)
    {
        var mark = LastLayer.Place(p_RecData.Copy(Object), POS_REC).Turned(0, 180, 0);
        if (growsIn) mark.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, REC_IN_CNT);
    }

    IEnumerator<Wait> Leave()
    {
        Object.Children[0].FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, REC_IN_CNT);
        yield return FrameCounter.Frames(REC_IN_CNT);
        Object.Destroy();
    }
}
