using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

// A first perfect score opens the next difficulty; on the hardest it earns a crown.
public sealed partial class Menu_RecipeResult_Hyouka2
{
    const float FRAME_CELARHARD_EVENT = 180, FRAME_CLEARHARD_ANIM = 10, FRAME_CLEARHARD_BD_ANIM = 15, CheerFrames = 120;
    const float FRAME_CIRCLE_KIRA_WAIT = 60, CIRCLE_KIRA_W = 100, CIRCLE_KIRA_H = 100;

    static readonly Vector3 VEC_POS_CLEARHARD_EVENT = new(0, 0, -50), VEC_POS_NEWHARD = new(0, 0, -51);
    static readonly Vector3 VEC_POS_NEWHARD_BD = new(0, 0, -52);
    static readonly Vector3 VEC_ROT_KELU = new(0, 48, 0);
    internal static readonly Vector3 VEC_POS_COIN = new(0, -140, 0), VEC_POS_COIN_NEWHARD = new(0, -190, 0);

    public SceneObject m_objHardOpen = null!, m_objNewHardClear = null!, m_objNewHardClear_BD = null!;
    public SceneObject? m_prefab_CircleKira;
    public qzFontText m_compHardOpen_Mess = null!;

    task_CellFade? m_clsCellFade_HardOpen;
    task_ModelEffect_In? m_compModelEffect_In;
    Vector3 m_vec3Rot_Kelu_Base;

    void PrepareDifficultyBoards()
    {
        m_objHardOpen.At(VEC_POS_CLEARHARD_EVENT);
        m_objNewHardClear.At(VEC_POS_NEWHARD);
        m_objNewHardClear_BD.At(VEC_POS_NEWHARD_BD);
        var difficulty = m_eDiffOpen == MG_RANK_DEF.NORMAL ? eKELU_TEXT.RNK_NORMAL : eKELU_TEXT.RNK_HARD;
        m_compHardOpen_Mess.SetText($"{keluTextTable.Get(difficulty)}\n{keluTextTable.Get(eKELU_TEXT.RES_CLEARHARD)}");
        m_compHardOpen_Mess.SetLineSpacing(0.8f);
        m_compHardOpen_Mess.SetColor(FONTTEXT_COLOR.YELLOW_BLUE);
    }

    IEnumerator<Wait> AnnounceDifficulty()
    {
        m_objHardOpen.Active = true;
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
        yield return Play(ScaleAndWait(m_objHardOpen, IN));
        yield return FrameCounter.FramesOrTouch(FRAME_CELARHARD_EVENT);
        yield return Play(PayBonus(VEC_POS_COIN));
        yield return Play(ScaleAndWait(m_objHardOpen, OUT));
        keluGameInfo.SET_MG_RANK(m_eDiffOpen);
    }

    IEnumerator<Wait> CelebrateHardClear()
    {
        m_objNewHardClear_BD.Active = true;
        m_objNewHardClear_BD.Pop(IN, FRAME_CLEARHARD_BD_ANIM);
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_CLEAR);
        m_vec3Rot_Kelu_Base = m_compKeluControl.GetTask_KeluControl_Rot();
        Pose(eKELU_ANIM_BODY_DEF.SHISHOKU_OISHII, eKELU_ANIM_EYE_DEF.RECOVRY_SUCCESS, eKELU_ANIM_MOUTH_DEF.RESULT_VERYGOOD);
        yield return Play(TurnKelu(FRAME_CLEARHARD_BD_ANIM, towardsSign: true));

        yield return PopWithCrash(m_objNewHardClear, eME_IN_MODE._001_001);
        RingWithSparkles(m_objNewHardClear.Position);
        yield return FrameCounter.Frames(FRAME_CIRCLE_KIRA_WAIT);
        task_ModelEffect_Yureru.Entry(m_objNewHardClear_BD, eMODELEFFECT_MODE_DEF.ROT_Z);
        keluSound.KeluVoicePlay(SoundManagerTable.eKELU_VOICE_YATTANE);
        SoundManager.playSE(SE.SE_JYOUCHU_ALL_RECOPE);
        yield return FrameCounter.Frames(CheerFrames);
        yield return Wait.Until(static () => !keluSound.KeluIsVoicePlay());
        yield return Play(PayBonus(VEC_POS_COIN_NEWHARD));

        m_objNewHardClear_BD.Pop(OUT, FRAME_CLEARHARD_ANIM, destroy: true);
        StartRoutine(TurnKelu(FRAME_BOARD_IN, towardsSign: false));
        yield return Play(ScaleAndWait(m_objNewHardClear, OUT));
    }

    IEnumerator<Wait> ScaleAndWait(SceneObject board, eCELLFADE_MODE mode)
    {
        m_clsCellFade_HardOpen = board.PopWatched(mode, FRAME_CLEARHARD_ANIM)!;
        yield return Wait.Until(m_clsCellFade_HardOpen.Get_End);
        m_clsCellFade_HardOpen.ReleaseTask();
        board.Active = mode == IN;
    }

    IEnumerator<Wait> TurnKelu(float frames, bool towardsSign)
    {
        for (float passed = 0; passed < frames;)
        {
            yield return Wait.Frame;
            passed = Math.Min(passed + qzSysDef.qzCOUNT_UP(), frames);
            float share = Maths.Sin(90 * (towardsSign ? passed : frames - passed) / frames);
            m_compKeluControl.SetTask_KeluControl_Rot(
                m_vec3Rot_Kelu_Base.WithY(float.Lerp(m_vec3Rot_Kelu_Base.Y, VEC_ROT_KELU.Y, share)));
        }
    }

    Wait PopWithCrash(SceneObject piece, eME_IN_MODE mode)
    {
        piece.Active = true;
        m_compModelEffect_In = task_ModelEffect_In.Entry(piece, mode);
        m_compModelEffect_In.SetSeDramCrash();
        return Wait.Until(ReleasePopIfDone);
    }

    bool ReleasePopIfDone()
    {
        if (!m_compModelEffect_In!.IsAnimEnd()) return false;
        m_compModelEffect_In.Release();
        return true;
    }

    void RingWithSparkles(Vector3 center) =>
        eff_PT_CircleKira.Entry_Z(m_prefab_CircleKira, center.X, center.Y, defineApl.LAST_Z_APP, CIRCLE_KIRA_H,
            CIRCLE_KIRA_W)?.SetLayer(Layer);
}
