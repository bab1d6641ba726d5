/*
 * Runs a window that shows a coin counter, pays its amount and closes on a touch, on the back key
 * or by itself after a while. Entry gives null when the purse is full enough, while Entry_Direct
 * skips that test and takes the reason from its caller. Ready makes the counter that Run then
 * drives from state to state.
 */
namespace Kelu.Game;

/// <summary>The few coins that a poor player gets once a day, and the window in which Brom hands them over.</summary>
public sealed class DailyPresent_Main : BromsWindow
{
    public const int c_iNoAddCoinLimit = 10;

    const float c_fScl_Coin = 1.75f;

    static readonly float c_fEndLimit = qzSysDef.qzCHG_FPS60(48);
    static readonly Vector3 c_vec3Pos_Coin = new(0, 1.6f, -5);

    public SceneObject m_resCoin = null!;

    eDAILY_PRESENT_PROC m_eProc;
    eKELUCOIN m_eKeluCoin;
    task_DispCoin m_cmpDispCoin = null!;
    float m_fEndTime;

    enum eDAILY_PRESENT_PROC { _PRE_DIRECTION, _WAIT_DIRECTION, _WAIT_TOUCH, _END }

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, nameof(DailyPresent_Main));
        return root.Add(
            Furnish(new DailyPresent_Main { m_resCoin = task_DispCoin.Template }, root, height: 290, Slabs.Title)).Object;
    });

    protected override eKELU_TEXT Sentence => eKELU_TEXT.COM_KELUCOIN;

    /// <summary>
    /// The purse alone decides here: 9 coins give true, 10 give false.
    /// </summary>
    public static bool IsCoinGet() => keluSaveData.GET_SAVE_PLAY_KELUCOIN() < c_iNoAddCoinLimit;

    public static DailyPresent_Main? Entry(SceneObject res, SceneObject? parent, Vector3 pos) =>
        IsCoinGet() ? Entry_Direct(res, parent, pos, eKELUCOIN.COIN_DAYRY_GIFTS) : null;

    public static DailyPresent_Main Entry_Direct(SceneObject res, SceneObject? parent, Vector3 pos, eKELUCOIN eCoin)
    {
        var window = Placing.Copy<DailyPresent_Main>(res, parent, pos);
        // Has to be set before Ready, which makes the counter from it.
        window.m_eKeluCoin = eCoin;
        return window;
    }

    protected override void Ready()
    {
        base.Ready();
        m_cmpDispCoin = task_DispCoin.SetInit(m_eKeluCoin, m_resCoin, Object, c_vec3Pos_Coin)!;
        m_cmpDispCoin.SetBaseSize(c_fScl_Coin);
        m_cmpDispCoin.SetInAnim();
    }

    protected override void Run()
    {
        switch (m_eProc)
        {
            case eDAILY_PRESENT_PROC._PRE_DIRECTION:
                m_eProc = eDAILY_PRESENT_PROC._WAIT_DIRECTION;
                break;
            case eDAILY_PRESENT_PROC._WAIT_DIRECTION when m_cmpDispCoin.CheckAnimEnd():
                // Applies the amount at every call, so the change of state right after it keeps
                // the gift from being paid again in the next frame.
                m_cmpDispCoin.SetChangeAnim();
                m_eProc = eDAILY_PRESENT_PROC._WAIT_TOUCH;
                break;
            case eDAILY_PRESENT_PROC._WAIT_TOUCH:
                m_fEndTime += qzSysDef.qzCOUNT_UP();
                // Touches count only from this state on, after the payment, and so does the time,
                // which must pass the limit and not just reach it.
                if (!qzInput.IsTpDatJust() && !BackKey.IsFor(this) && m_fEndTime <= c_fEndLimit) break;
                SetOut();
                m_eProc = eDAILY_PRESENT_PROC._END;
                break;
        }
    }
}
