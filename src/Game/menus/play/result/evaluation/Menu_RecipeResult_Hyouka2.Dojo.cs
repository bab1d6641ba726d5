using static Kelu.Game.SoundManagerTable;

namespace Kelu.Game;

// A recipe that was mastered ("kaiden") in the dojo gets a ceremony and a trophy in place of grades.
public sealed partial class Menu_RecipeResult_Hyouka2
{
    const float FRAME_ANIMOUT_TEXT_RESULT = 10, FRAME_WAIT_CONGRATULATION = 60, FRAME_ANIMOUT_CONGRATULATION = 10;
    const float FRAME_MOVE_TROPHY = 15, FRAME_WAIT_TROPHY = 60, FRAME_ANIMIN_RESULT_BOARD = 10, FRAME_CHG_KELU_MOTION = 180;
    const float F_OFF_DOUJYOU_TROPHY_KIRA_X = 50, F_OFF_DOUJYOU_TROPHY_KIRA_Y = 150, TrophyArc = 30, Beat = 10;

    static readonly Vector3 VEC_POS_DOUJYOU_BLACK_BOARD = new(0, 0, 50);
    static readonly Vector3 VEC_POS_DOUJYOU_TITLEBOARD = new(0, 210, 10), VEC_SCA_DOUJYOU_TITLEBOARD = new(0.84f, 2, 1);
    static readonly Vector3 VEC_POS_DOUJYOU_TEXT_RESULT = new(0, 0, defineApl.LAST_Z_DOUJYOU_TEXT);
    static readonly Vector3 VEC_SCA_DOUJYOU_TEXT_RESULT = new(-2, 2, 1);
    static readonly Vector3 VEC_POS_DOUJYOU_KELU = new(-73, -20, -84), VEC_SCA_DOUJYOU_KELU = Vector3.One;
    static readonly Vector3 VEC_POS_DOUJYOU_CONGRATULATION = Vector3.Zero, VEC_SCA_DOUJYOU_CONGRATULATION = new(1.7f, 1.7f, 1);
    static readonly Vector3 VEC_POS_DOUJYOU_TROPHY_START = new(-72, 42.6f, -53.33f), VEC_POS_DOUJYOU_TROPHY_END = new(46, 65, 0);
    static readonly Vector3 VEC_ROT_DOUJYOU_TROPHY = new(0, 0, 347);
    static readonly Vector3 VEC_SCA_DOUJYOU_TROPHY_STRAT = new(0.8f), VEC_SCA_DOUJYOU_TROPHY_END = new(1.5f);
    static readonly Vector3 VEC_POS_DOUJYOU_RESULT_BOARD = new(0, -260, -50), VEC_ROT_DOUJYOU_RESULT_BOARD = new(0, 180, 0);
    static readonly Vector3 VEC_SCA_DOUJYOU_RESULT_BOARD = new(1.1f, 1.1f, 1);
    static readonly Vector3 VEC_POS_DOUJYOU_RESULT_TEXT = new(0, 0, -2), VEC_SCA_DOUJYOU_RESULT_TEXT = new(0.7f, 0.7f, 1);
    static readonly Vector3 LetterScale = new(1.1f, 1.1f, 1);
    static readonly Vector3[] LetterPlaces =
        [new(-175, 240, 0), new(-70, 240, 0), new(25, 240, 0), new(115, 240, 0), new(200, 240, 0)];

    public SceneObject m_prefab_TitleBoard = null!, m_prefab_FontText = null!, m_prefab_Trophy = null!;
    public SceneObject m_prefab_Doujyou_Board = null!;
    public Sprite m_spriteDoujyou_TextResult = null!, m_spriteDoujyou_TextCongratulation = null!;
    public Sprite[] m_spriteDoujyou_TextKaiden_List = [];

    SceneObject m_objDoujyou_TextResult = null!, m_objCongratulation = null!, m_objTrophy = null!;

    static void FadeAway(SceneObject text, float frames) =>
        task_CellFade.EntryTask_Kill(text, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, frames, killObject: true);

    static Wait Say(VOICE voice)
    {
        keluSound.KeluVoicePlay(voice);
        return FramesOrUntil(FRAME_KELU_VOICE_LIMIT, () => !keluSound.KeluIsVoicePlay(voice));
    }

    IEnumerator<Wait> DojoCeremony()
    {
        yield return Play(Step.Unveil, OpenDojo());
        yield return Play(Step.Grades, ProclaimMastery());
        yield return Play(Step.Praise, PresentTrophy());
        yield return Play(Step.Coins, GiveRewards());
        SoundManager.playSE(SE.SHOP_JINGLE_MANY);
        After(FRAME_CHG_KELU_MOTION / qzSysDef._FPS_UPDATE, () => Pose(
            eKELU_ANIM_BODY_DEF.GOCHISOU_BAD, m_compKeluControl.GetAnim_KeluControl_Eye(),
                m_compKeluControl.GetAnim_KeluControl_Mouth()));
        m_iProc = Step.Ended;
    }

    IEnumerator<Wait> OpenDojo()
    {
        keluFunc_Menu.EntryKelu_BlackBoardEx(Object, VEC_POS_DOUJYOU_BLACK_BOARD, eSYS_LAYER_DEF.eL_2D_COM);
        m_prefab_TitleBoard.Copy(Object).At(VEC_POS_DOUJYOU_TITLEBOARD).LocalScale = VEC_SCA_DOUJYOU_TITLEBOARD;
        m_objDoujyou_TextResult = Write(m_spriteDoujyou_TextResult, VEC_POS_DOUJYOU_TEXT_RESULT, VEC_SCA_DOUJYOU_TEXT_RESULT);
        m_objDoujyou_TextResult.Layer = (int)Layer;
        m_compKeluControl.SetTask_KeluControl_Pos(VEC_POS_DOUJYOU_KELU);
        m_compKeluControl.SetTask_KeluControl_Sca(VEC_SCA_DOUJYOU_KELU);
        m_compKeluControl.SetTask_KeluControl_PosOut();
        SoundManager.playSE(SE.SE_JIN_EVENT_SUCCESS);
        var drumRoll = FrameCounter.Frames(DrumRollFrames);
        yield return PopWithCrash(m_objDoujyou_TextResult, eME_IN_MODE._001_001);
        yield return drumRoll;
        yield return Say(eKELU_VOICE_RESULT_CALL);
        Hush(eKELU_VOICE_RESULT_CALL);
        FadeAway(m_objDoujyou_TextResult, FRAME_ANIMOUT_TEXT_RESULT);
        _MenuSystem.SET_CURTAIN_REQUEST(CURTAIN_REQ.OPEN);
        yield return FrameCounter.Frames(FRAME_ANIMOUT_TEXT_RESULT);
        yield return Wait.Until(static () => _MenuSystem.GET_CURTAIN_STATUS() == CURTAIN_MODE.OPEN);
    }

    IEnumerator<Wait> ProclaimMastery()
    {
        SceneObject[] letters =
            [.. m_spriteDoujyou_TextKaiden_List.Select((letter, i) => Write(letter, PlaceOfLetter(i), LetterScale))];
        m_compModelEffect_In = task_ModelEffect_In.EntryList(letters, eME_IN_MODE._001_001, Object);
        yield return Wait.Until(ReleasePopIfDone);
        m_objCongratulation =
            Write(m_spriteDoujyou_TextCongratulation, VEC_POS_DOUJYOU_CONGRATULATION, VEC_SCA_DOUJYOU_CONGRATULATION);
        yield return PopWithCrash(m_objCongratulation, eME_IN_MODE._004_001);
        yield return FrameCounter.Frames(FRAME_WAIT_CONGRATULATION);
        FadeAway(m_objCongratulation, FRAME_ANIMOUT_CONGRATULATION);
        yield return FrameCounter.Frames(FRAME_ANIMOUT_CONGRATULATION);
    }

    /// <summary>Fewer than five pieces stand in the middle of the places.</summary>
    Vector3 PlaceOfLetter(int index)
    {
        float place = index + (LetterPlaces.Length - m_spriteDoujyou_TextKaiden_List.Length) / 2f;
        return Vector3.Lerp(LetterPlaces[(int)place], LetterPlaces[(int)MathF.Ceiling(place)], place % 1);
    }

    IEnumerator<Wait> PresentTrophy()
    {
        m_compKeluControl.SetKeluAnim_In(VEC_POS_DOUJYOU_KELU, bActiveSkip: false);
        SoundManager.playSE(SE.MGCOM_JINGLE_SUCCESS);
        yield return Wait.Until(m_compKeluControl.IsKeluAnim);
        Pose(eKELU_ANIM_BODY_DEF.RECOVRY_SUCCESS, eKELU_ANIM_EYE_DEF.RECOVRY_SUCCESS, eKELU_ANIM_MOUTH_DEF.RESULT_VERYGOOD);
        yield return FrameCounter.Frames(Beat);
        TossTrophy();
        ShowDojoBoard();
        yield return FrameCounter.Frames(FRAME_MOVE_TROPHY);
        var onScreen = qzModel_Matrix.Get_ScreenTranse(m_camera_3DMGResult, qzModel_Camera.GetCamera(Layer),
            m_objTrophy.Position);
        RingWithSparkles(onScreen + new Vector3(F_OFF_DOUJYOU_TROPHY_KIRA_X, F_OFF_DOUJYOU_TROPHY_KIRA_Y, 0));
        yield return FrameCounter.Frames(FRAME_WAIT_TROPHY);
        SoundManager.playSE(SE.SE_GOCHISOU_HYOUKA_PERFECT);
        yield return FrameCounter.Frames(Beat);
        yield return Say(eKELU_VOICE_RESULT_PERFECT);
        SparkleForEver();
    }

    void TossTrophy()
    {
        m_objTrophy = m_prefab_Trophy.Copy(Object).At(VEC_POS_DOUJYOU_TROPHY_START);
        m_objTrophy.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_MGRESULT);
        (m_objTrophy.LocalAngles, m_objTrophy.LocalScale) = (VEC_ROT_DOUJYOU_TROPHY, VEC_SCA_DOUJYOU_TROPHY_STRAT);
        func_SaveAnimID.GetObj(m_objTrophy)?.Play(0);
        task_ModelCircleJump.Entry(m_objTrophy, VEC_POS_DOUJYOU_TROPHY_END, TrophyArc, FRAME_MOVE_TROPHY, in_bAutoRelease: true)
            ?.SetScale(VEC_SCA_DOUJYOU_TROPHY_END);
        SoundManager.playSE(SE.SE_EVENT_CHARA_TOBIDASU);
    }

    void ShowDojoBoard()
    {
        var board = m_prefab_Doujyou_Board.Copy(Object).At(VEC_POS_DOUJYOU_RESULT_BOARD);
        var text = qzFontText.Entry(m_prefab_FontText, board);
        text.SetText(keluTextTable.Get(eKELU_TEXT.KELUDOJO_MESS_00));
        text.SetPosition(VEC_POS_DOUJYOU_RESULT_TEXT);
        text.SetScale(VEC_SCA_DOUJYOU_RESULT_TEXT);
        text.SetColor(FONTTEXT_COLOR.YELLOW_BLUE);
        text.SetLayerRotTurnOFF(true);
        (board.LocalAngles, board.LocalScale) = (VEC_ROT_DOUJYOU_RESULT_BOARD, VEC_SCA_DOUJYOU_RESULT_BOARD);
        board.SetLayerOfTree((int)Layer);
        board.Pop(eCELLFADE_MODE.IN, FRAME_ANIMIN_RESULT_BOARD);
    }

    /// <summary>Puts lettering on the common layer.</summary>
    SceneObject Write(Sprite lettering, Vector3 place, Vector3 scale)
    {
        var piece = lettering.Put(Object, place);
        piece.LocalScale = scale;
        return piece;
    }
}
