/*
 * Times and places the single puffs of smoke. StartPuffs settles the first interval and shuffles
 * the four places; ProcNormalAndScorch then counts frames, calls Puff at each interval and
 * shuffles again after every fourth puff. Burst stands apart from this and spawns five puffs at
 * once at fixed places.
 */
using static Kelu.Game._EFF_MG_NORMAL_SMOKE_MODE;

namespace Kelu.Game;

public sealed partial class eff_PT_MGNormalSmoke
{
    const float Second = qzSysDef._FPS_UPDATE;
    const int ShuffleSwaps = 10;

    static readonly Vector3[] BurstPlaces = [new(-2, 0, 0), new(-1, 0, 1), new(0, 0, -0.5f), new(1, 0, 1), new(2, 0, 0)];

    public bool m_bAppSingleSmoke = true;
    public Vector3 m_vec3Rot_SingleSmoke;
    public bool m_BillboardFlag;

    /// <summary>
    /// Each number is a quarter of the circle. The shuffle only swaps entries, so every round of
    /// four puffs uses each quarter once.
    /// </summary>
    readonly int[] m_iAppSingleSmokePlaceTbl = [0, 1, 2, 3];
    int m_iAppSingleSmokeCount;
    float m_fAppSingleCounter;
    float? m_fAppSingleCntMax;
    float? m_fAppSingleCntRandomMin;
    float? m_fAppSingleCntRandomMax;
    float? m_fAppSingleRadius;

    /// <summary>
    /// A radius set by the caller wins. The 0 for _ONLY_SINGLE_SMOKE puts its puffs right at the
    /// centre.
    /// </summary>
    float Radius => m_fAppSingleRadius ?? (IsPot ? 10 : m_eMode == _ONLY_SINGLE_SMOKE ? 0 : 3);

    public void SetUseSingleSmoke(bool app) => m_bAppSingleSmoke = app;

    public void SetSingleSmokeRotate(Vector3 r) => m_vec3Rot_SingleSmoke = r;

    public void SetBillboardFlag(bool in_Flag) => m_BillboardFlag = in_Flag;

    /// <summary>Sets the range of the frames between two puffs.</summary>
    public void SetSingleCntRandom(float in_fAppSingleCntRandomMin, float in_fAppSingleCntRandomMax)
    {
        (m_fAppSingleCntRandomMin, m_fAppSingleCntRandomMax) = (in_fAppSingleCntRandomMin, in_fAppSingleCntRandomMax);
        // Drawn at once, so the new range already applies to the wait in progress.
        m_fAppSingleCntMax = DrawInterval();
    }

    /// <summary>Despite its name, this sets the radius in which the puffs rise.</summary>
    public void SetSingleCntRandom(float in_fAppSingleRadius) => m_fAppSingleRadius = in_fAppSingleRadius;

    /// <summary>
    /// Clears only the range; the interval already drawn stays in force until the next draw.
    /// </summary>
    public void ResetSingleCntRandom() => m_fAppSingleCntRandomMin = m_fAppSingleCntRandomMax = null;

    float DrawInterval() => Chance.Range(m_fAppSingleCntRandomMin ?? Second, m_fAppSingleCntRandomMax ?? 3 * Second);

    void StartPuffs()
    {
        // Keeps an interval that SetSingleCntRandom has already drawn.
        m_fAppSingleCntMax ??= IsPot ? Second : DrawInterval();
        ShufflePlaces();
    }

    void ShufflePlaces()
    {
        var places = m_iAppSingleSmokePlaceTbl;
        for (int i = 0; i < ShuffleSwaps; i++)
        {
            int a = Chance.Range(0, places.Length), b = Chance.Range(0, places.Length);
            (places[a], places[b]) = (places[b], places[a]);
        }
    }

    void ProcNormalAndScorch()
    {
        m_fAppSingleCounter += qzSysDef.qzCOUNT_UP();
        float interval = m_fAppSingleCntMax ?? Second;
        if (m_fAppSingleCounter < interval) return;
        Puff();
        m_iAppSingleSmokeCount = (m_iAppSingleSmokeCount + 1) % m_iAppSingleSmokePlaceTbl.Length;
        if (m_iAppSingleSmokeCount == 0) ShufflePlaces();
        // Subtracts the interval this puff waited for, before a new one is drawn, and carries the
        // excess over.
        m_fAppSingleCounter -= interval;
        // In the other modes the interval stays as it was first set.
        if (m_eMode is _ONLY_SINGLE_SMOKE or _ONLY_SINGLE_AND_RANDOM) m_fAppSingleCntMax = DrawInterval();
    }

    void Puff()
    {
        float reach = Chance.Range(Radius * 0.2f, Radius * 0.8f);
        // Staying between 30 and 60 degrees keeps puffs away from the borders of their quarter:
        // place 2 gives 210 to 240.
        float angle = 90 * m_iAppSingleSmokePlaceTbl[m_iAppSingleSmokeCount] + Chance.Range(30f, 60f);
        // Without the cosine, the puffs of _ONLY_SINGLE_AND_RANDOM_Z lie in a line along Z.
        var place = new Vector3(m_eMode == _ONLY_SINGLE_AND_RANDOM_Z ? 0 : Maths.Cos(angle), 0, Maths.Sin(angle)) * reach;
        // Before scorching, the puffs at counts 1 and 3 are dark, so white and black take turns;
        // once it scorches, all are dark.
        bool dark = m_iProc == c_iProcScorch || (m_iProc == c_iProcPreScorch && m_iAppSingleSmokeCount % 2 == 1);
        var color = dark ? _EFF_SMOKE_03_COLOR_DEF._BLACK : _EFF_SMOKE_03_COLOR_DEF._WHITE;
        var puff = eff_PT_Smoke_03.Entry_Normal(m_resSingleSmoke, Object, place, color);
        puff.SetRotate(m_vec3Rot_SingleSmoke);
        if (m_BillboardFlag) task_Billboard.SetInit(puff.Object, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e3D_01));
    }

    void Burst()
    {
        // Spreads the places for a pot, from -2 to 2 along X to -8 to 8.
        float spacing = IsPot ? 4 : 1;
        foreach (var place in BurstPlaces)
            eff_PT_Smoke_03.Entry_Bomb(m_resSingleSmoke, Object, place * spacing).SetRotate(m_vec3Rot_SingleSmoke);
    }
}
