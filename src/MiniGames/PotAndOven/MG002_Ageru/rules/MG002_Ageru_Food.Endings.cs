using static Kelu.Game.eEFF_POWDER_COLOR;
using static Kelu.MiniGames.MG002.MG002_Ageru_Food.Step;

namespace Kelu.MiniGames.MG002;

// Served, dropped or burnt.
sealed partial class MG002_Ageru_Food
{
    const float FOOD_DOWN_FRAME = 20, FOOD_ALPHA_OUT_FRAME = 20, NABE_SOKO_OFF_Y = 2, CrumbleFrames = 30;

    Step ComeToAnEnd() => m_iProc switch
    {
        Fail => FailSettle,
        FailSettle when IsSettled => Crumble(),
        FailLook when m_fFrame >= CrumbleFrames => MarkBad(FailPause),
        FailPause when m_fFrame >= FOOD_FUYOFUYO_FRAME => Disappear(),
        Burn => SinkBurnt(),
        BurnMark when m_compCircleJump_Food.IsEnd() => MarkBurnt(),
        BurnPause when m_fFrame >= FOOD_FUYOFUYO_FRAME => Disappear(),
        Serve => ServeSettle,
        ServeSettle when IsSettled => m_bHitSuccess ? MarkGood() : Fail,
        _ => m_iProc,
    };

    Step Crumble()
    {
        StopFalling();
        _jelly.Slap(0.55f);
        effPT_Powder_EX.EntryEx(m_compAgeruSub.Powder, Object.Parent, eEFF_POWDER_TYPE._26_00, m_sFoodKogeType switch
        {
            2 => KOROMO_HANNAMA,
            3 => KOROMO_BEST,
            4 => KOROMO_KOGE,
            _ => KOROMO_NAMA,
        }, eEFF_POWDER_MOVE_PAT.DEF, Object.LocalPosition, in_AutReleaseFlag: true);
        return FailLook;
    }

    Step SinkBurnt()
    {
        var place = Object.LocalPosition.WithY(Stove.PanHeight + NABE_SOKO_OFF_Y);
        m_compCircleJump_Food = task_ModelCircleJump.Entry(Object, place, 0, FOOD_DOWN_FRAME,
            eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Y, in_bAutoRelease: false, in_bCheckKinematic: true);
        Caption.Say(Tip.Burnt);
        return BurnMark;
    }

    Step MarkBurnt()
    {
        m_compCircleJump_Food.Release();
        return MarkBad(BurnPause);
    }

    Step MarkBad(Step next)
    {
        eff_PT_ox.EntryEff_Heart(m_compAgeruSub.NgSmoke, Object);
        MG_Count.missMgCnt();
        qzModel_Material.SetShaderAuto_Alpha(Object, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        Object.FadeOnce(eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FOOD_ALPHA_OUT_FRAME);
        return next;
    }

    Step MarkGood()
    {
        eff_PT_ox.EntryEff_Heart(m_compAgeruSub.Heart, Object);
        MG_Count.plusMgCnt();
        m_compAgeruSub.m_iFoodSuccessCnt++;
        StopFalling();
        HoldStill();
        _jelly.Slap(0.3f);
        // In the oil it had begun to darken as a warning.
        _cooking.Doneness = Cooking.Done;
        return Served;
    }

    /// <summary>The picture of a result with nothing served still shows it, on its first tray.</summary>
    Step Disappear()
    {
        HoldStill();
        qzModel_Material.SetAlpha_AllRendersEx(Object, 1);
        Object.Position = _firstPlace;
        Object.Active = false;
        return Gone;
    }
}
