/*
 * Brings the stars of a grade onto a plate and takes the plate away again. Entry copies the
 * template and fixes how many stars are due; OnStarted runs Arrive, which fades in the plate and
 * adds star after star. SetSkip_Effect stops that routine and puts in the stars still missing,
 * while SetAnimOut stops it and shrinks the plate. All three paths end by setting _isEnd, which
 * the result screen polls before it hands over.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;
using static Kelu.Game.FrameCounter;

namespace Kelu.Game;

/// <summary>Three hollows on the last 2D layer, into which the stars of a grade pop one after another.</summary>
public sealed class task_ResultStar : Component
{
    const float FRAME_STARBASE_IN = 8, FRAME_STARBASE_OUT = 8, FRAME_STAR_IN = 4;
    const int StarSprite = 1, LightSprite = 2;
    const int MostStars = 3;

    static readonly Vector3 VEC_POS_BASE_POS = new(0, -130, defineApl.LAST_Z_APP - 10);
    /// <summary>
    /// Positive, unlike the depths of the hearts, because this layer is seen from the other side;
    /// Put turns each picture by 180 degrees for the same reason.
    /// </summary>
    static readonly Vector3 VEC_POS_STAR_POS = new(0, 0, 1), VEC_POS_STARLIGHT_POS = new(0, 0, 2);
    static readonly SE[] GameSounds = [SE.SE_JYOUCHU_MARU_HYOUJI, SE.MGCOM_KIRAKIRA, SE.KELU4_MGCOM_GETTIME];
    static readonly SE[] RecipeSounds = [SE.MGCOM_KIRAKIRA, SE.KELU4_MGCOM_GETTIME, SE.GARDEN_RAINBOW];

    public Sprite?[] m_prefab_Star_Big_Array = [];
    public SceneObject m_objStarBigBase_Oya = null!;
    public SceneObject[] m_objStarBigBase_Array = [];

    int m_iMax;
    /// <summary>
    /// Stars put in so far, and also the index of the next hollow. It survives a stopped routine,
    /// so SetSkip_Effect can carry on from it.
    /// </summary>
    int m_iCnt;
    bool m_bMGResultMode;
    SceneObject? m_objStarBigLight;
    Routine? _show;
    bool _isEnd;

    /// <summary>A plate of 250 by 92 units, whose middle lies 130 below the task.</summary>
    public static SceneObject Template => UiTemplates.Of<task_ResultStar>();

    /// <summary>
    /// The rank is cast by its number, so both enums must give the same number to the same grade.
    /// </summary>
    public static task_ResultStar Entry(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, RECIPE_RANK_DEF eRank, bool bMGResultMode) =>
        Entry(template, objOya, vec3Pos, Vector3.One, (MINIGAMESCORE)eRank, bMGResultMode);

    public static task_ResultStar Entry(
        SceneObject template, SceneObject? objOya, Vector3 vec3Pos, Vector3 vec3Sca, MINIGAMESCORE eScore, bool bMGResultMode)
    {
        // A score without a count from 0 to 3 is reported and then shown with three stars: a count
        // of -1 gives 3.
        bool isGrade = eScore.Stars() is >= 0 and <= MostStars;
        if (!isGrade) qzDebug.Report($"task_ResultStar : {eScore} is no grade.");

        var stars = Placing.Copy<task_ResultStar>(template, objOya, vec3Pos);
        stars.Object.LocalScale = vec3Sca;
        (stars.m_iMax, stars.m_bMGResultMode) = (isGrade ? eScore.Stars() : MostStars, bMGResultMode);
        return stars;
    }

    /// <summary>Whether the stars have all come, or have gone again.</summary>
    public bool IsEnd() => _isEnd;

    public void SetAnimOut()
    {
        _show?.Stop();
        // Without this, HasWalkedOut would see the finished arrival and not wait for the plate to
        // shrink.
        _isEnd = false;
        _show = StartRoutine(Leave());
    }

    /// <summary>Shows all stars at once, without a sound.</summary>
    public void SetSkip_Effect()
    {
        _show?.Stop();
        // The stopped routine can no longer remove the light it had lit.
        m_objStarBigLight?.Destroy();
        m_objStarBigBase_Oya.At(VEC_POS_BASE_POS).Active = true;
        // Ends fades that were cut off midway, so that neither plate nor stars stay half
        // transparent.
        foreach (var fade in task_CellFade.GetComponent_All(m_objStarBigBase_Oya)) fade.ReleaseTask(restore: true);
        // Stopped after the first of three stars, m_iCnt is 1 and only hollows 1 and 2 are filled.
        for (; m_iCnt < m_iMax; m_iCnt++) Put(StarSprite, m_objStarBigBase_Array[m_iCnt], VEC_POS_STAR_POS);
        foreach (var hollow in m_objStarBigBase_Array.Take(m_iMax)) Sway(hollow, anywhere: true);
        // Also keeps OnStarted from playing the arrival when the skip comes before the start.
        _isEnd = true;
    }

    protected override void OnStarted()
    {
        if (!_isEnd) _show ??= StartRoutine(Arrive());
    }

    static void Sway(SceneObject hollow, bool anywhere) =>
        task_ModelEffect_Yureru.Change_YureruRotZ_Slow(hollow, anywhere, bInit: false);

    IEnumerator<Wait> Arrive()
    {
        m_objStarBigBase_Oya.At(VEC_POS_BASE_POS).Active = true;
        m_objStarBigBase_Oya.FadeOnce(ALPHA, IN, FRAME_STARBASE_IN);
        yield return Frames(FRAME_STARBASE_IN);

        while (m_iCnt < m_iMax)
        {
            // Count and star change without a wait between them, so a skip neither doubles nor
            // misses a star.
            var hollow = m_objStarBigBase_Array[m_iCnt++];
            Put(StarSprite, hollow, VEC_POS_STAR_POS).Popping().FadeOnce(ALPHA, IN, FRAME_STAR_IN);
            // All three sounds of the chosen set start in the same frame.
            foreach (var sound in m_bMGResultMode ? GameSounds : RecipeSounds) SoundManager.playSEone(sound);
            yield return MoreThan(FRAME_STAR_IN);

            m_objStarBigLight = Put(LightSprite, hollow, VEC_POS_STARLIGHT_POS).FadeOnce(ALPHA, IN, FRAME_STAR_IN);
            // Each star asks for 4 + 5 + 4 = 13 frames; the extra one lets the light finish its
            // fade in before it fades out.
            yield return MoreThan(FRAME_STAR_IN + 1);
            m_objStarBigLight.FadeOnce(ALPHA, OUT, FRAME_STAR_IN);
            Sway(hollow, anywhere: false);
            yield return MoreThan(FRAME_STAR_IN);
            m_objStarBigLight.Destroy();
        }
        _isEnd = true;
    }

    IEnumerator<Wait> Leave()
    {
        // Star and light hang below the plate, so they shrink with it even when the arrival was
        // cut short.
        m_objStarBigBase_Oya.FadeOnce(SCALE, OUT, FRAME_STARBASE_OUT);
        yield return Frames(FRAME_STARBASE_OUT);
        _isEnd = true;
    }

    SceneObject Put(int sprite, SceneObject hollow, Vector3 place) =>
        Ui.Image(hollow, m_prefab_Star_Big_Array[sprite]!, name: sprite == StarSprite ? "Star" : "Light").Object.At(place)
            .Turned(0, 180, 0);
}
