/*
 * Plays the dojo's ending as a script of waits and then leads into the next game. procDoujyou
 * brings in Kelu and the gong, has it struck twice, gives the verdict and sets Step.Choose; it
 * runs only as far as its caller draws the waits. LeaveDojo puts her and the stick away and
 * answers HandOver, and StartNextDojoGame loads and starts the next game. The stick and the gong's
 * trembling part are kept in fields between these stages.
 */
using static Kelu.Game.FrameCounter;
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

/// <summary>The dojo's verdicts: passed ("goukaku") and too bad ("zannen").</summary>
public enum eDOUJYOU_MOJI { NONE, GOUKAKU, ZANNEN, MAX }

// In the dojo Kelu strikes a gong ("dora") with a stick ("bachi") and gives her verdict; the next game follows at once.
public sealed partial class MG_MiniGameResult
{
    /// <summary>The part of the gong that trembles.</summary>
    public const string GongName = "dora";

    const float FRAME_DOUJYOU_KELU_ANIM_WAIT = 3, FRAME_DOUJYOU_DORA_MOVE = 4;

    /// <summary>From raising the stick to the blow, and from there to raising it again.</summary>
    const float FRAME_DOUJYOU_KELU_TATAKU_END00 = 8, FRAME_DOUJYOU_KELU_TATAKU_END01 = 4;
    const int DOUJYOU_DORA_MAX = 2;

    /// <summary>Despite its name, the volume of a blow.</summary>
    const float DOUJYOU_TAIKO_SE_PITCH = 0.6f;
    const float FRAME_DOUJYOU_DORA_BURU = 5, FRAME_DOUJYOU_RESULT_START_WAIT = 30, FRAME_DOUJYOU_FONT = 10;
    const float ApplauseDelay = 1.7f;

    /// <summary>
    /// The gong comes in from 856 units to the left of its place, from -1136 to -280 in x.
    /// </summary>
    static readonly Vector3 VEC_POS_DOUJYOU_DORA_START = new(-1136, -220, -1), VEC_POS_DOUJYOU_DORA = new(-280, -233, -1);
    static readonly Vector3 VEC_SCA_DOUJYOU_DORA = new(2, 2, 1);
    static readonly Vector3 VEC_POS_DOUJYOU_BACHI = new(0, 0, -5), VEC_ROT_DOUJYOU_BACHI = new(0, 0, 268);
    static readonly Vector3 VEC_SCA_DOUJYOU_BACHI = new(2);
    static readonly Vector3 VEC_POS_DOUJYOU_MOJI = new(-30, -180, defineApl.LAST_Z_APP + 1), VEC_SCA_DOUJYOU_MOJI = new(-2, 2, 2);
    static readonly Vector3 VEC_POS_FONT_DOUJYOU_STAGE_TOP = new(103, -50, defineApl.LAST_Z_APP);
    static readonly Vector3 VEC_SCA_FONT_DOUJYOU_STAGE_TOP = new(1.5f, 1.5f, 1);
    static readonly Vector3 VEC_POS_FONT_DOUJYOU_STAGE_NUM00 = new(24, 0, 0), VEC_POS_FONT_DOUJYOU_STAGE_NUM01 = new(-30, 0, 0);
    static readonly Vector3 VEC_POS_FONT_DOUJYOU_STAGE_SURASH = Vector3.Zero;

    public SceneObject m_prefab_Dora = null!, m_prefab_ToolBachi = null!;

    /// <summary>By <see cref="eDOUJYOU_MOJI"/>.</summary>
    public Sprite?[] m_spriteDoujyouMoji_Array = [];

    SceneObject? m_objDoujyou_Dora, m_objDoujyou_Bachi;
    task_CellFade? m_compCellFade_Doujyou;

    void SetDojoPose()
    {
        var (eyes, mouth) = IsBurnt ? (Eye.BECHA, Mouth.SHOCK) : (Eye.NORMAL, Mouth.RESULT_BAD);
        m_compKeluControl.SetAnim_KeluControl_BlendSkip(Body.UDEKUMI_WAIT, eyes, mouth);
        // KOGE_IN00 is the face that WipeFace looks for later; with any other face there is no
        // wiping.
        if (IsBurnt) m_compKeluControl.SetAnim_KeluControl_Face(eKELU_ANIM_FACE_DEF.KOGE_IN00);
    }

    IEnumerator<Wait> procDoujyou()
    {
        yield return MoreThan(FRAME_DOUJYOU_KELU_ANIM_WAIT);
        m_compKeluControl.SetTask_KeluControl_Pos(VEC_POS_KELU);
        BringGong();
        ShowStepCounter();
        yield return Frames(FRAME_DOUJYOU_DORA_MOVE);

        TakeStick();
        for (int blow = 1; blow <= DOUJYOU_DORA_MAX; blow++)
        {
            m_compKeluControl.SetAnim_KeluControl_BlendSkip(Body.TAIKO, Eye.NONE, Mouth.NONE);
            // The doubled speed lasts until GiveVerdict sets it back to 1.
            m_compKeluControl.SetKeluControl_AnimSpeed(eKELU_ANIM_TYPE_DEF.BODY, 2);
            yield return Frames(FRAME_DOUJYOU_KELU_TATAKU_END00);
            SoundGong();
            // The blows fall 8 and 20 frames after the stick is taken (8, then 4 + 8 more); the
            // last is followed by a pause of 30 frames before the verdict.
            yield return Frames(blow < DOUJYOU_DORA_MAX ? FRAME_DOUJYOU_KELU_TATAKU_END01 : FRAME_DOUJYOU_RESULT_START_WAIT);
        }

        // GiveVerdict is an iterator, so nothing in it happens until its waits are drawn here.
        foreach (var wait in GiveVerdict(hasPassed: m_eScore == MINIGAMESCORE.GOOD)) yield return wait;
        m_iProc = Step.Choose;
    }

    IEnumerable<Wait> GiveVerdict(bool hasPassed)
    {
        if (hasPassed)
        {
            SoundManager.playSE(SE.SE_GOCHISOU_HYOUKA_PERFECT);
            SoundManager.playSE(SE.MGCOM_TICKET_GIVE, delay: ApplauseDelay);
            m_compKeluControl.SetAnim_KeluControl(Body.UDEKUMI_WAIT, Eye.HEART, Mouth.RESULT_VERYGOOD);
        }
        else
        {
            foreach (var wait in WipeFace()) yield return wait;
            SoundManager.playSE(SE.SE_JIN_EVENT_FAIL);
            m_compKeluControl.SetAnim_KeluControl(Body.UDEKUMI_WAIT, Eye.SMISS2_FUSHIME, Mouth.RESULT_BAD);
        }
        m_compKeluControl.SetKeluControl_AnimSpeed(eKELU_ANIM_TYPE_DEF.BODY, 1);

        // The index is 1 for GOUKAKU and 2 for ZANNEN, so the array must hold sprites at both
        // places.
        var lettering =
            Ui.Image(Object, m_spriteDoujyouMoji_Array[(int)(hasPassed ? eDOUJYOU_MOJI.GOUKAKU : eDOUJYOU_MOJI.ZANNEN)]!).Object;
        var effect = task_ModelEffect_In.Entry(
            LastLayer.Place(lettering, VEC_POS_DOUJYOU_MOJI, VEC_SCA_DOUJYOU_MOJI), eME_IN_MODE._001_001);
        yield return Wait.Until(effect.Finish);
    }

    void BringGong()
    {
        var gong = m_prefab_Dora.Copy(Object).At(VEC_POS_DOUJYOU_DORA_START);
        gong.LocalScale = VEC_SCA_DOUJYOU_DORA;
        // Only this child trembles; the jump and the fade act on the whole gong, so the movements
        // do not disturb each other.
        m_objDoujyou_Dora = gong.Child(GongName);
        task_ModelCircleJump.Entry(gong, VEC_POS_DOUJYOU_DORA, 0, FRAME_DOUJYOU_DORA_MOVE, in_bAutoRelease: true);
        gong.FadeOnce(eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, FRAME_DOUJYOU_DORA_MOVE);
        // procDoujyou shows no stars, and it is ShowStars that schedules this call for the other
        // results.
        After(InterstitialDelay, LevelWin);
    }

    void ShowStepCounter()
    {
        var counter = LastLayer.Group("Font_Stage", m_compAnchor_TopRight.Object);
        // GET_MGCURNO starts at 0, so the first of three games is written as 1, with 3 as the
        // total.
        Write($"{keluGameInfo.GET_MGCURNO() + 1}", VEC_POS_FONT_DOUJYOU_STAGE_NUM00);
        Write("/", VEC_POS_FONT_DOUJYOU_STAGE_SURASH);
        Write($"{keluGameInfo.GET_MGCURMAX()}", VEC_POS_FONT_DOUJYOU_STAGE_NUM01);
        LastLayer.Place(counter, VEC_POS_FONT_DOUJYOU_STAGE_TOP, VEC_SCA_FONT_DOUJYOU_STAGE_TOP)
            .FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FRAME_DOUJYOU_FONT);

        void Write(string words, Vector3 place) =>
            LastLayer.Text(m_prefab_FontText, counter, words, FONTTEXT_COLOR.B_WHITE, place, Vector3.One);
    }

    void TakeStick()
    {
        var stick = m_objDoujyou_Bachi = m_prefab_ToolBachi.Copy();
        // Parented first, because the local position, angles and scale set next are relative to
        // the hand.
        m_compKeluControl.SetParent_HandRight(stick);
        (stick.LocalPosition, stick.LocalAngles, stick.LocalScale) =
            (VEC_POS_DOUJYOU_BACHI, VEC_ROT_DOUJYOU_BACHI, VEC_SCA_DOUJYOU_BACHI);
        stick.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_MGRESULT);
        // The prefab must carry a tool_tataki_00, since the result is used without a null check.
        tool_tataki_00.Get_Component(stick)!.SetDefault();
    }

    void SoundGong()
    {
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH, DOUJYOU_TAIKO_SE_PITCH);
        SoundManager.playSE(SE.SE_GOCHISOU_DRUM_CRASH, DOUJYOU_TAIKO_SE_PITCH);
        // The tremble from the first blow may still be running. It is released with its scale
        // restored, so that the next one, which builds on the base scale, does not start from a
        // swollen gong.
        if (m_compCellFade_Doujyou != null) m_compCellFade_Doujyou.ReleaseTask(restore: true);
        m_compCellFade_Doujyou = task_CellFade.EntryTask(
            m_objDoujyou_Dora, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, FRAME_DOUJYOU_DORA_BURU, 3, 1.2f, 1, useBase: true);
    }

    /// <summary>
    /// The stick hangs on her hand and would go along with her, so it is destroyed before she is
    /// made inactive.
    /// </summary>
    Step LeaveDojo()
    {
        _MenuSystem.GetComp_Curtain()?.SetLayerDoujouCurtain(Layer);
        // She goes along into the next game, where she has nothing to do.
        m_objDoujyou_Bachi?.Destroy();
        m_compKeluControl.Object.Active = false;
        return Step.HandOver;
    }

    IEnumerator<Wait> StartNextDojoGame()
    {
        // When LoadMGScene answers false there is nothing to wait for and the menu modes follow at
        // once.
        if (Menu_GameSelect.LoadMGScene())
        {
            yield return Wait.Until(() => Menu_GameSelect.IsLoadMGScene() != QZ_FILEIO_SERVER_STATE.LOAD);
            if (Menu_GameSelect.IsLoadMGScene() == QZ_FILEIO_SERVER_STATE.ERROR)
            {
                var error = task_ServerError.EntryError_NoResource(Object, SERVER_ERROR_TYPE.ERROR);
                yield return Wait.Until(error.IsEnd);
                error.Release();
                // After a failed load the recipe control is told of it, and yield break keeps the
                // next game from starting.
                keluRecipeCntl.recipeProcCntl(out _, bDoujyouLoadError: true);
                yield break;
            }
            Menu_GameSelect.SetLoadMGScene();
        }

        _MenuSystem.LoadMenuChoiceMode(MENUCHOICE_MODE.MGSELECT, MENUCHOICE_MODE.GO_GAME);
        // One frame lies between loading the mode and running it.
        yield return Wait.Frame;
        _MenuSystem.RunMenuChoiceMode(MENUCHOICE_MODE.MGSELECT, MENUCHOICE_MODE.GO_GAME);
    }
}
