using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG046;

// Patting pieces that lie together, each so many times.
sealed partial class MG046_IroiroMabusu_Command
{
    public const float PART_FRAME_MAX = 5;

    const float WAVE_CNT = 10, DIV_WAVE = 0.2f, PatSquash = 0.3f;

    int[] s_BeatCnt = [];
    float s_AnimCnt;
    bool s_WaveFlag;

    /// <summary>The piece that the arrow points at, or null when all are covered.</summary>
    public SceneObject? NextPart => Array.FindIndex(s_BeatCnt, count => count < p_RollCommandNum) is >= 0 and var next
        ? s_IngredData.p_OnPartData[next]
        : null;

    void BeginPatting()
    {
        s_BeatCnt = new int[s_IngredData.p_OnPartData.Length];
        (s_AnimCnt, s_WaveFlag) = (0, false);
        s_YajiTask ??= Reminder(s_YajiObj);
        s_YajiTask.Line360_MdlFollow_3D(NextPart!, MG_LINE_PAT_TOUCH, Vector3.Zero);
    }

    void Pat()
    {
        if (s_WaveFlag) Wobble();
        if (NextPart is not { } next)
        {
            Finish();
            return;
        }

        // A piece that is covered needs no more clicks, so the arrow moves on.
        s_YajiTask!.AttachModel(next);
        _isHeld = IsTouched;
        if (qzInput.IsTpDatJust()) TakeClick();
    }

    void TakeClick()
    {
        // Where two pieces touch, the click is for the one that needs it.
        bool isOnSome = false;
        for (int i = 0; i < s_BeatCnt.Length; i++)
        {
            var part = s_IngredData.p_OnPartData[i];
            if (!qzCommon.chkTPcellJust_Camera(part, s_pCamera)) continue;

            isOnSome = true;
            if (s_BeatCnt[i] >= p_RollCommandNum) continue;

            Pat(part, ++s_BeatCnt[i]);
            return;
        }

        Caption.Say(isOnSome ? Tip.TapOther : Tip.Beside);
    }

    void Pat(SceneObject part, int count)
    {
        Caption.ReportSuccess();
        PuffAtTouch();
        Hand!.PatAt(PointAtTouch(PuffHeight));
        SoundManager.playSE(SE.SE_KYOTSU_KOROGASU);
        (s_AnimCnt, s_WaveFlag) = (0, true);
        part.GetInTree<Jelly>()?.Slap(PatSquash);
        qzModelAnim_Mecanim.ChangeAnim_Second(
            part.Get<Animator>(), iLayer: 0, fFade: 0, PART_FRAME_MAX * count / p_RollCommandNum);
    }

    void Wobble()
    {
        s_AnimCnt = Math.Min(s_AnimCnt + qzSysDef.qzCOUNT_UP(), WAVE_CNT);
        s_IngredObj.LocalPosition =
            s_IngredObj.LocalPosition.WithX(p_IngredSetDiv.X + DIV_WAVE * Maths.Sin(360 * s_AnimCnt / WAVE_CNT));
        s_WaveFlag = s_AnimCnt < WAVE_CNT;
    }
}
