using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eMODE_FUKIDASHI;

namespace Kelu.Game;

public enum eMODE_FUKIDASHI { NONE, HEART, TOUCH_COIN, TOUCH_AD, MAX }

/// <summary>
/// Something that floats over a guest: a heart, which flies to the meter once it is taken, or a balloon with a coin or an advert.
/// It follows a model on the screen. Its owner asks for its end and releases it.
/// </summary>
public sealed partial class task_OkyakuFukidashi : StoryComponent
{
    const float F_POS_COL_Y = -10, F_RAD_COL = 40, Depth = 10;

    /// <summary>Balloons that overlap lie at different depths, so that none shows through another.</summary>
    const int Depths = 12;

    const float DepthStep = 5;

    static int s_count;

    static readonly float F_TIME_FADE = qzSysDef.qzCHG_FPS60(3);
    static readonly Vector3 VEC_POS_FUKIDASHI = new(0, 40, 100), VEC_POS_ICON = new(0, -10, -2),
        VEC_POS_GET_COIN = new(0, 50, -5);

    public Sprite m_spriteHeart = null!, m_spriteCoin = null!, m_spriteAdd = null!, m_spriteFukidashi = null!;
    public SceneObject m_prefabCoinComp = null!, m_prefabText = null!;

    public eMODE_FUKIDASHI m_eMode;

    /// <summary>The heart's number, or the coins of a balloon.</summary>
    public int m_iPara;

    /// <summary>It has done its work.</summary>
    public bool m_bIsEnd;

    /// <summary>The heart goes by itself at once; never; has been taken. With m_bKill it destroys itself in the end.</summary>
    public bool m_noTouch, m_noTimer, m_bTouchOk, m_bKill;

    /// <summary>Where the heart flies to.</summary>
    public Vector3 m_vec3Gauge;

    SceneObject m_objParent = null!, m_objIcon = null!;
    SceneObject? m_objCharaParent, m_objFollowModel;
    Vector3 m_vec3Offset, m_vec3InitPos;
    eff_PT_LightEx? m_compKira;
    task_DispCoin? m_compCoin;
    bool m_bIsTouchOn, _isTouched, _isClosed;
    float _depth;

    public static SceneObject Template => UiTemplates.Of<task_OkyakuFukidashi>();

    public static task_OkyakuFukidashi Entry(
        SceneObject template, SceneObject parent, eMODE_FUKIDASHI mode, Vector3 position, bool kill) =>
        EntryFollowOfs(template, parent, mode, position, kill, Vector3.Zero, null);

    public static task_OkyakuFukidashi EntryFollow(
        SceneObject template, SceneObject parent, eMODE_FUKIDASHI mode, Vector3 position, bool kill, SceneObject follow) =>
        EntryFollowOfs(template, parent, mode, position, kill, Vector3.Zero, follow);

    public static task_OkyakuFukidashi EntryFollowOfs(
        SceneObject template, SceneObject parent, eMODE_FUKIDASHI mode, Vector3 position, bool kill, Vector3 offset,
        SceneObject? follow)
    {
        var balloon = template.Copy(parent).Get<task_OkyakuFukidashi>()!;
        (balloon.Object.Position, balloon.Object.Rotation, balloon.Object.Scale) = (position, Quaternion.Identity, Vector3.One);
        balloon.Object.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_2D_COM);
        (balloon.m_eMode, balloon.m_vec3InitPos, balloon.m_bKill) = (mode, position, kill);
        balloon._depth = Depth + DepthStep * (s_count++ % Depths);
        (balloon.m_vec3Offset, balloon.m_objFollowModel, balloon.m_objCharaParent) = (offset, follow, parent.Parent);
        return balloon;
    }

    public void SetPara_Heart(int n) => m_iPara = n;
    public void SetPara_Coin(int n) => m_iPara = n;
    public void SetPos_ExpGauge(Vector3 position) => m_vec3Gauge = position;
    public void SetKira(eff_PT_LightEx? kira) => m_compKira = kira;
    public void SetNoTouch(bool on) => m_noTouch = on;
    public void SetNoTimer(bool on) => m_noTimer = on;
    public bool IsTouchOk() => m_bTouchOk;
    public bool IsEnd() => m_bIsEnd;
    public void Release() => Object.Destroy();

    /// <summary>Whether a balloon was tapped in this frame. It then waits for <see cref="SetClose"/>.</summary>
    public bool IsTouch()
    {
        if (!m_bIsTouchOn || !qzCommon.chkTPcellJustEnded_Camera_Multi(m_objIcon)) return false;
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        (m_bIsTouchOn, _isTouched) = (false, true);
        return true;
    }

    /// <summary>Pays the coins at once, and shows it.</summary>
    public void SetCoinGet()
    {
        if (m_compCoin != null) return;
        var paid = task_DispCoin.Pay(eKELUCOIN.NONE, m_iPara);
        m_compCoin = task_DispCoin.SetInitDirect_Auto(
            m_iPara, m_prefabCoinComp, Object, VEC_POS_GET_COIN, 1, eSYS_LAYER_DEF.eL_2D_COM);
        m_compCoin?.SetPaid(paid);
    }

    public bool IsEndCoinGet() => m_compCoin == null || m_compCoin.CheckAnimEnd();

    public void ReleaseCoinGetComp()
    {
        m_compCoin?.Release();
        m_compCoin = null;
    }

    public void SetClose() => _isClosed = true;

    protected override void OnStarted() => m_objParent = Object.AddChild("Icon");

    protected override void OnUpdate()
    {
        if (m_objFollowModel != null)
            Object.Position = (qzModel_Matrix.Get_ScreenTranse(m_objFollowModel) + m_vec3Offset).WithZ(_depth);
        base.OnUpdate();
    }

    protected override IEnumerable<Func<bool>> Live() => m_eMode == HEART ? LiveAsHeart() : LiveAsBalloon();

    IEnumerable<Func<bool>> LiveAsBalloon()
    {
        if (m_eMode == TOUCH_COIN) SoundManager.playSE(SE.SE_KYOTSU_EXCLAMATION, 0.5f);
        m_objIcon = Ui.Image(m_objParent, m_spriteFukidashi, name: "Balloon").Object.At(VEC_POS_FUKIDASHI.WithZ(0));
        var picture = Ui.Image(m_objIcon, m_eMode == TOUCH_COIN ? m_spriteCoin : m_spriteAdd).Object.At(VEC_POS_ICON.WithY(4));
        AddTouchArea(m_objIcon);
        yield return Grow(Object, IN);
        var sway = task_ModelEffect_Yureru.Entry(m_objParent, eMODELEFFECT_MODE_DEF.SCALE, 3, 0.8f, 1);
        m_bIsTouchOn = true;
        yield return () => _isTouched || _isClosed;
        if (_isTouched)
        {
            sway.Releas_Yureru();
            if (m_eMode == TOUCH_COIN) picture.FadeOnce(eCELLFADE_TYPE.SCALE, OUT, F_TIME_FADE / 2);
        }
        yield return () => _isClosed;
        m_bIsTouchOn = false;
        SoundManager.playSE(SE.SE_JYOUCHU_ICON_FADE_OUT, 0.15f);
        if (!_isTouched) sway.Releas_Yureru();
        yield return Grow(m_objIcon, OUT);
        m_bIsEnd = true;
    }

    static void AddTouchArea(SceneObject icon)
    {
        qzModel_Colider.SetCollider_Sprite2D(icon, eCOLIDER_TYPE_DEF.eSPHERE);
        qzModel_Colider.SetCollider_Sprite_ParaSphere(icon, 0, F_POS_COL_Y, F_RAD_COL);
    }

    static Func<bool> Grow(SceneObject piece, eCELLFADE_MODE mode) => task_CellFade.EntryTask(
        piece, eCELLFADE_TYPE.SCALE, mode, mode == IN ? F_TIME_FADE : F_TIME_FADE / 2, useBase: true).Get_End;
}
