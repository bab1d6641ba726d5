/*
 * Runs a timed series of sparkle bursts at random places on the screen. SetExecute takes the
 * component from waiting to running; OnUpdate then counts frames and calls Twinkle at each
 * interval, until the time is up or SetStop puts it back to waiting. The bursts come from
 * m_cmpPtLightEx, which also receives the values of the layer, depth and sorting setters.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>Twinkles all over the screen, one quarter after the other. "Kira" is a sparkle.</summary>
public sealed class eff_PT_AreaKira : Component
{
    public const float c_fDefaultAppCountMax = 84;
    public const float c_fDefaultAppCountOne = 4.2f;

    const int c_iProcWait = 0, c_iProcExecute = 1;
    const SE c_seAppKira = SE.SE_OKAIMONO_MODE_COUNT;
    const float m_fAppWidth = qzSysDef.SCREEN_WIDTH;
    const float m_fAppHeight = qzSysDef.SCREEN_HEIGHT;

    /// <summary>
    /// The bursts and the layer, depth and sorting setters use it without a null test, so the
    /// template has to bring it along.
    /// </summary>
    public eff_PT_LightEx m_cmpPtLightEx = null!;

    /// <summary>Where nothing twinkles, such as over a face.</summary>
    public Rect Spared;

    int m_iProc;
    float m_fCounter;
    float m_fCounterOne;
    float m_fCounterAll;
    /// <summary>
    /// Zero or less means no limit. SetExecute overwrites it, so SetMugen has an effect only when
    /// called after that.
    /// </summary>
    float m_fCounterMax;
    int m_iAppCount;
    bool s_SameZFlag;

    /// <summary>It waits for <see cref="SetExecute()"/>.</summary>
    [return: NotNullIfNotNull(nameof(res))]
    public static eff_PT_AreaKira? Entry(SceneObject? res, SceneObject? parent, Vector3 pos) =>
        Given.Template(res) ? EffectSpawn.Place(res.Copy(), parent, pos).Get<eff_PT_AreaKira>()! : null;

    public static void LoadSE() => SoundManager.loadSE(c_seAppKira);

    public static void SetExecute(SceneObject in_EffObj) => in_EffObj.Get<eff_PT_AreaKira>()?.SetExecute();

    public void SetExecute() => SetExecute(c_fDefaultAppCountOne, c_fDefaultAppCountMax);

    /// <param name="cntOne">The frames between two bursts.</param>
    /// <param name="cntMax">The frames until it stops; it never does unless they are positive.</param>
    public void SetExecute(float cntOne, float cntMax, bool playSE = true)
    {
        // A run in progress is not restarted: without a SetStop first, the new times are dropped
        // with a warning.
        if (m_iProc != c_iProcWait)
        {
            qzDebug.Warning("object is not ready!!!");
            return;
        }
        (m_fCounter, m_fCounterAll, m_iAppCount) = (0, 0, 0);
        (m_fCounterOne, m_fCounterMax) = (cntOne, cntMax);
        if (playSE) SoundManager.playSEone(c_seAppKira);
        m_iProc = c_iProcExecute;
    }

    public void SetExecute_NoSe(float cntOne = c_fDefaultAppCountOne, float cntMax = c_fDefaultAppCountMax) =>
        SetExecute(cntOne, cntMax, playSE: false);

    /// <summary>Makes the present run endless.</summary>
    public void SetMugen() => m_fCounterMax = -1;

    public void SetStop() => m_iProc = c_iProcWait;

    public void Release() => Object.Destroy();

    public void SetLayer(eSYS_LAYER_DEF eLayer)
    {
        m_cmpPtLightEx.SetLayer(eLayer);
        Object.Layer = (int)eLayer;
    }

    public void SetSortingLayer(eSYS_SORTING_LAYER_DEF eSortingLayer) => m_cmpPtLightEx.SetSortingLayer(eSortingLayer);

    public void SetSortingOrder(int iSortingOrder) => m_cmpPtLightEx.SetSortingOrder(iSortingOrder);

    public void SetZ(float fPos_Z) => m_cmpPtLightEx.SetZ(fPos_Z);

    public void SetLigthType(EFF_PT_LIGHT_EX ePTLight, SceneObject? objFile_Prefab) =>
        m_cmpPtLightEx.SetLigthType(ePTLight, objFile_Prefab);

    /// <summary>Adds the object's own depth to that of the bursts.</summary>
    public void SetSameZFlag() => s_SameZFlag = true;

    protected override void OnUpdate()
    {
        if (m_iProc != c_iProcExecute) return;
        m_fCounter += qzSysDef.qzCOUNT_UP();
        if (m_fCounterMax > 0) m_fCounterAll += qzSysDef.qzCOUNT_UP();
        // SetStop only changes the state, so this update still goes on and can make one last burst
        // if the interval is due as well.
        if (m_fCounterMax > 0 && m_fCounterAll >= m_fCounterMax) SetStop();
        if (m_fCounter < m_fCounterOne) return;
        // The excess is dropped: with a step of 1, the default interval of 4.2 gives a burst every
        // 5 frames.
        m_fCounter = 0;
        Twinkle();
    }

    void Twinkle()
    {
        // The count picks the signs of x and y: 0 gives (+, +), 1 gives (-, +), 2 gives (+, -) and
        // 3 gives (-, -).
        float x = Chance.Range(0, m_fAppWidth / 2) * (m_iAppCount % 2 == 0 ? 1 : -1);
        float y = Chance.Range(0, m_fAppHeight / 2) * (m_iAppCount < 2 ? 1 : -1);
        // Moves on before Spared is tested, so a place that falls inside it loses its turn and is
        // not drawn again.
        m_iAppCount = (m_iAppCount + 1) % 4;
        if (!Spared.Contains(new(x, y)))
            m_cmpPtLightEx.EntryPTLightEx_Se(Object, false, new(x, y, s_SameZFlag ? Object.LocalPosition.Z : 0));
    }
}
