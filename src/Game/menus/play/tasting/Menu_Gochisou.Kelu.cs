/*
 * Moves and animates Kelu through the tasting. HideKelu must run first: it fetches
 * m_compKeluControl, which the other methods use, and puts her below the place she later jumps to.
 * Rate then calls BringKelu for the entrance, setKelu_FreeDance while the heart is clicked and
 * AwaitVerdict after that, and Celebrate follows once m_eResult is set. m_eResult_Bk holds the
 * last dance, so that the next one can differ from it.
 */
using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;
using Score = Kelu.Game.MINIGAMESCORE;

namespace Kelu.Game;

// Kelu, who jumps in to hear how it was, and dances to it.
public sealed partial class Menu_Gochisou
{
    const float FRAME_KELU_OUT = 15, KELU_OUT_JUMP_Y = 20, KELU_FREE_DANCE_FRAME = 60, FRAME_KELU_LASTBASE = 180;
    const float KELU_MESSAGE_X = 224, KELU_MESSAGE_Y = -205, EntranceSpeed = 5, F_SCA_KELU = 1.1f;

    static readonly Vector3 VEC_POS_CAMERA = new(0, 0, 748), VEC_POS_KELU_OUT = new(0, -300, 0), VEC_POS_KELU = new(0, -97.4f, 0);
    static readonly Vector3 VEC_POS_COIN = new(280, 100, 0);

    public SceneObject m_prefab_KeluCoin = null!;

    keluControl m_compKeluControl = null!;
    KeluMessageEx? m_compKeluMessage;
    Score m_eResult_Bk = Score.MAX;
    float m_fFrame_KeluFree;

    void HideKelu()
    {
        qzModel_Camera.SetCamera_Transform(
            qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e3D_01)!, Vector3.Zero, Vector3.Zero, VEC_POS_CAMERA.Z);
        m_compKeluControl = keluControl.Get_compKeluControl()!;
        m_compKeluControl.Object.At(VEC_POS_KELU_OUT).Turned(0, 0, 0).Scaled(F_SCA_KELU);
        m_compKeluControl.SetAnim_KeluControl(Body.SHOCK, Eye.NONE, Mouth.NONE);
    }

    IEnumerator<Wait> BringKelu()
    {
        // Her eyes go by the number of bites, as there is no score yet.
        m_compKeluControl.SetAnim_KeluControl_BlendSkip(Body.SHOCK, EyesFor(getMogu_Result()), Mouth.NORMAL);
        m_compKeluControl.SetKeluControl_AnimSpeed(eKELU_ANIM_TYPE_DEF.BODY, EntranceSpeed);
        yield return Jump(0);
        yield return Jump(KELU_OUT_JUMP_Y);
        m_compKeluControl.SetKeluControl_AnimSpeed(eKELU_ANIM_TYPE_DEF.BODY, 1);
        m_compKeluControl.SetKeluAnim_RetAnim(Body.WAIT, Eye.NONE, Mouth.NONE, true);

        // Both jumps end at VEC_POS_KELU: the first, with height 0, carries her up from y -300 to
        // -97.4, and the second is a hop of 20 on the spot.
        Wait Jump(float height)
        {
            task_ModelCircleJump.Entry(m_compKeluControl.Object, VEC_POS_KELU, height, FRAME_KELU_OUT, in_bAutoRelease: true);
            return FrameCounter.MoreThan(FRAME_KELU_OUT);
        }
    }

    /// <summary>
    /// Called only after the clicking has ended; earlier, the next free dance would replace this
    /// pose.
    /// </summary>
    void AwaitVerdict() => m_compKeluControl.SetAnim_KeluControl(Body.SMISS1, Eye.NORMAL, Mouth.NORMAL);

    static Eye EyesFor(Score score) =>
        score switch { Score.GOOD => Eye.RECOVRY_SUCCESS, Score.NORMAL => Eye.NORMAL, _ => Eye.MG_FAIL };

    void setKeluAnim_Saiten(Score rank)
    {
        m_eResult_Bk = rank;
        var (body, eyes, mouth) = rank switch
        {
            Score.GOOD => (Body.GOCHISOU_GOOD, Eye.RECOVRY_SUCCESS, Mouth.SHOCK),
            Score.NORMAL => (Body.GOCHISOU_NORMAL, Eye.RESULT_GOOD, Mouth.RESULT_VERYGOOD),
            _ => (Body.GOCHISOU_BAD, Eye.RECOVRY_SUCCESS, Mouth.NORMAL),
        };
        m_compKeluControl.SetAnim_KeluControl(body, eyes, mouth);
    }

    /// <summary>Another dance from time to time, the livelier the higher the score.</summary>
    void setKelu_FreeDance(Score live)
    {
        // No click yet, so no dance. The countdown starts at 0, so the first click brings a dance
        // at once, and the next ones follow 60 frames apart.
        if (live == Score.BAD_ZERO) return;
        m_fFrame_KeluFree -= qzSysDef.qzCOUNT_UP();
        if (m_fFrame_KeluFree > 0) return;
        m_fFrame_KeluFree = KELU_FREE_DANCE_FRAME;
        int draw = qzRand.qzGetRand(100);
        // At GOOD the three dances get about a third each. At NORMAL, BAD and NORMAL share evenly,
        // but after BAD comes NORMAL for certain. With GOOD and a draw of 50, NORMAL is chosen
        // unless it was danced last.
        setKeluAnim_Saiten((live, draw) switch
        {
            (Score.GOOD, <= 32) => Fresh(Score.BAD),
            (Score.GOOD, <= 65) => Fresh(Score.NORMAL),
            (Score.GOOD, _) => Fresh(Score.GOOD),
            (Score.NORMAL, <= 49) when m_eResult_Bk != Score.BAD => Score.BAD,
            (Score.NORMAL, _) => Score.NORMAL,
            _ => Score.BAD,
        });

        // A repeat moves on to the next rank, wrapping after the value 2, so this relies on the
        // three dances having the values 0 to 2.
        Score Fresh(Score dance) => dance != m_eResult_Bk ? dance : (Score)(((int)dance + 1) % 3);
    }

    void setKeluMessage(eKELUCOMMENT eComment)
    {
        // Small enough to fit between Kelu and the edge of a narrow window.
        const float Size = 0.85f;
        m_compKeluMessage = KeluMessageEx.SetKeluMessageEx(m_compKeluMessage, Object.AddChild("Message").Scaled(Size), eComment,
            KELU_MESSAGE_X, KELU_MESSAGE_Y, eSYS_LAYER_DEF.eL_2D_LAST);
        m_compKeluMessage.SetNoClosed();
        m_compKeluMessage.useMenuBack();
    }

    IEnumerator<Wait> Celebrate()
    {
        var rank = m_eResult!.Value;
        setKeluAnim_Saiten(rank);
        // The dance comes with eyes and a mouth of its own; this call, with no body given, sets
        // the verdict's face over them.
        m_compKeluControl.SetAnim_KeluControl(Body.NONE, EyesFor(rank), Mouth.NORMAL);
        var voice = rank == Score.GOOD ? SoundManagerTable.eKELU_VOICE_YATTANE : SoundManagerTable.eKELU_VOICE_GANBARE;
        keluSound.KeluVoicePlay(voice);
        // The coin needs a GOOD result in this mode and a count above 0, as PayCoin takes one off
        // that count.
        if (rank == Score.GOOD && _MenuSystem.CHK_MM_MODE_OTAMESHI() && keluGameInfo.GetSaveOtameshi_MAKERECIPE() > 0)
            yield return Wait.For(StartRoutine(PayCoin()));
        yield return Wait.Until(() => !SoundManager.IsPlayVOICE(voice));
        SoundManager.playSE(SE.KELU4_MGCOM_NEWREC);
        yield return FrameCounter.Frames(FRAME_KELU_LASTBASE);
        // Whatever the rank, she ends on BAD's dance, and the scene then waits for the player to
        // leave.
        setKeluAnim_Saiten(Score.BAD);
    }

    IEnumerator<Wait> PayCoin()
    {
        const eKELUCOIN Reason = eKELUCOIN.COIN_GOCHI_MODE;
        // Paid at once, since the player may leave during the show.
        var paid = task_DispCoin.Pay(Reason, task_DispCoinTbl.GetCoin(Reason));
        // No wait comes between the payment and the save mark, so leaving can't part the coin from
        // the count it uses up.
        keluGameInfo.SubSaveOtameshi_MAKERECIPE();
        _MenuSystem.SET_MM_SAVE_ON();
        var counter = task_DispCoin.SetInit(Reason, m_prefab_KeluCoin, Object, VEC_POS_COIN, eSYS_LAYER_DEF.eL_2D_LAST)!;
        counter.SetPaid(paid);
        yield return Wait.For(StartRoutine(counter.ShowPaid(defineApl.F_SCA_KELUCOIN)));
    }
}
