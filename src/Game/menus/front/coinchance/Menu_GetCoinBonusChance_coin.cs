namespace Kelu.Game;

/// <summary>One coin of the weekend's rain. It removes itself once it is caught or has fallen out of sight.</summary>
public sealed class Menu_GetCoinBonusChance_coin : Component
{
    enum Step { Falling = 0, MarkSwells = 100, MarkShrinks = 101 }

    const float COIN_COLL = 48;
    const int FramesPerSpin = 100;
    const float MarkScale = 1.5f;

    static readonly float FRAME_FALL = qzSysDef.qzCHG_FPS60(135), FRAME_ROLL = qzSysDef.qzCHG_FPS60(30);
    static readonly float FADE_FRM = qzSysDef.qzCHG_FPS60(5);
    static readonly Vector3 VEC_POS_COIN_TOP = new(0, 600, 0), VEC_POS_COIN_BTM = new(0, -600, 0);
    static readonly Vector3 VEC_SCA_COIN = new(1.25f, 1.25f, 1);
    static readonly Vector3 BurstOffset = new(0, 0, -30);

    Menu_GetCoinBonusChance Oya = null!;
    SceneObject coin = null!, m_sprt = null!;
    task_ModelCircleJump s_JunpTask = null!;
    MG_Line? m_YajiData;
    Sprite m_spriteGet = null!;
    task_CellFade m_fade = null!;
    Step m_iProc;
    bool _hasSpun;

    public static Menu_GetCoinBonusChance_coin Entry(
        Menu_GetCoinBonusChance objOya, Vector3 in_centerPos, Sprite in_spt, Sprite in_getspt, MG_Line? in_YajiData)
    {
        var holder = Ui.Group(objOya.m_objMain, "coin").At(in_centerPos + VEC_POS_COIN_TOP);
        var face = Ui.Image(holder, in_spt).Object;
        face.LocalScale = VEC_SCA_COIN;
        face.Add(new FlatCircleCollider { Radius = COIN_COLL });
        return holder.Add(
            new Menu_GetCoinBonusChance_coin { Oya = objOya, coin = face, m_spriteGet = in_getspt, m_YajiData = in_YajiData });
    }

    protected override void OnStarted()
    {
        var bottom = Object.LocalPosition.WithY(VEC_POS_COIN_BTM.Y);
        s_JunpTask = task_ModelCircleJump.Entry(Object, bottom, 0, FRAME_FALL)!;
        m_YajiData?.LineZ(bottom.X, bottom.Y, Object.Position.Z - 1, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.Falling: Fall(); break;
            case Step.MarkSwells when m_fade.Get_End():
                m_fade.ReleaseTask();
                ScaleMark(eCELLFADE_MODE.OUT, 1, 0, Step.MarkShrinks);
                break;
            case Step.MarkShrinks when m_fade.Get_End():
                m_sprt.Destroy();
                Object.Destroy();
                break;
        }
    }

    void Fall()
    {
        m_YajiData?.Move(Object.LocalPosition.X, Object.LocalPosition.Y);
        if (s_JunpTask.IsEnd())
        {
            LeavePlay();
            Object.Destroy();
            return;
        }

        if (!_hasSpun && qzRand.qzGetRand(FramesPerSpin) == 0)
        {
            _hasSpun = true;
            task_ModelCircleJump.Entry(coin, Vector3.Zero, 0, FRAME_ROLL, in_bAutoRelease: true)!.SetRotate(new(0, 360, 0));
        }

        if (qzCommon.chkTPcellJust_Camera(coin, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM))) Catch();
    }

    void Catch()
    {
        Oya.coinGetCountPlus();
        Oya.m_EffectTask.EntryPTLightEx(coin, BurstOffset);
        m_sprt = Ui.Image(Oya.Object, m_spriteGet).Object;
        m_sprt.Position = coin.Position;
        ScaleMark(eCELLFADE_MODE.INOUT, MarkScale, 1, Step.MarkSwells);
        coin.Active = false;
        LeavePlay();
    }

    void ScaleMark(eCELLFADE_MODE mode, float large, float small, Step next) =>
        (m_fade, m_iProc) = (task_CellFade.EntryTask(m_sprt, eCELLFADE_TYPE.SCALE, mode, FADE_FRM, 1, large, small,
            useBase: true)!, next);

    void LeavePlay()
    {
        m_YajiData?.Change(INST_CHANGE_COMMAND.INST_OUT);
        Oya.coinEndCountPlus();
    }
}
