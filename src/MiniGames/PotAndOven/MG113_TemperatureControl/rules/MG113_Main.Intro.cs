using static Kelu.MiniGames.MG113.MG113_Main.Proc;

namespace Kelu.MiniGames.MG113;

// Before the count-down: the lid goes on, the stove is lit, and the meter shows the right heat.
sealed partial class MG113_Main
{
    const float c_fFrm_PreAppMeter = 30, c_fFrm_PreWaitMeter = 120;
    const float RollInDelay = 0.5f, LidSoundDelay = 20 / 60f;
    const float FUTA_IN_CNT = 20, FUTA_OUT_CNT = 10, LidHeight = 30;
    const SE c_seToolRollIn = SE.SE_HOTDOG_TE_UGOKASU;

    const _EFF_CONRO_POW_DEF FirstPower = _EFF_CONRO_POW_DEF._EFF_CONRO_POW_LOW;

    protected override bool PreMainFunc()
    {
        m_iProc = m_iProc switch
        {
            PreEntryIngred when HasArrived(m_cmpMenuItem) => NameIngredient(),
            PreWaitFutaOn => PutLidOn(m_objNabeFuta!),
            PreWaitIngredIn => LightStove(),
            PreWaitAppMeter when HasWaited(c_fFrm_PreAppMeter) => PointOutTarget(),
            PreWaitMeter when HasWaited(c_fFrm_PreWaitMeter) => WaitInput,
            _ => m_iProc,
        };
        return m_iProc == WaitInput;
    }

    protected override void JustStart() => m_cmpKitchenSwitch2D.SetPause(false);

    bool HasWaited(float frames) => FrameCounter.Reaches(ref m_fCounter, frames);

    Proc NameIngredient()
    {
        SoundManager.playSE(c_seToolRollIn, delay: RollInDelay);
        MG_IngredName.SetIngredName_RecpeTbl(x: c_fPosX_IngredName, y: c_fPosY_IngredName);
        return m_objNabeFuta == null ? PreWaitIngredIn : PreWaitFutaOn;
    }

    Proc PutLidOn(SceneObject lid)
    {
        lid.At(0, LidHeight, 0).Active = true;
        task_ModelCircleJump.Entry(lid, Vector3.Zero, 0, FUTA_IN_CNT, in_bAutoRelease: true);
        SoundManager.playSE(SE.SE_KYOTSU_NABE_FUTAWOSURU, delay: LidSoundDelay);
        return PreWaitIngredIn;
    }

    Proc LightStove()
    {
        m_cmpKitchenSwitch2D.SetStart_2D(FirstPower);
        m_cmpKitchenSwitch2D.SetPause(true);
        m_cmpLinkedConroSwitch.SetNowPowerDirect(FirstPower);
        m_cmpIngred.SetTemperature(m_clsHeat.m_fHeat / Heat.c_fHeatMax);
        PlayLoop();
        m_cmpLinkedMeterTemperature.FadeIn(MG_Meter.METER_FADE_DEF);
        m_cmpLinkedMGSmoke.SetStart();
        return PreWaitAppMeter;
    }

    Proc PointOutTarget()
    {
        m_cmpLinkedMeterTemperature.UseKokoIcon(HereSize);
        return PreWaitMeter;
    }
}
