/*
 * Plays the coming and going of a row of hearts. Entry copies the template and turns the verdict
 * into a count; OnStarted then runs Arrive, which slides the cards down one by one and puts the
 * hearts in. SetAnimOut stops that routine and runs Leave, which slides the whole row up. _show
 * holds the current routine, and _isEnd serves both directions, so callers poll IsEnd again after
 * SetAnimOut.
 */
using static Kelu.Game.eCELLFADE_MODE;
using static Kelu.Game.eCELLFADE_TYPE;
using static Kelu.Game.FrameCounter;

namespace Kelu.Game;

/// <summary>Three hollows that drop in on the common 2D layer and fill with the hearts of Brom's verdict.</summary>
public sealed class task_ResultHeart : Component
{
    const float FRAME_STARBASE_IN = 30, FRAME_STARBIG_IN = 10, FRAME_STARBIG_WAIT = 10, FRAME_STAR_WAIT = 10;
    const int HeartSprite = 1, LightSprite = 2;

    internal static readonly Vector3 VEC_POS_STAR_OUT = new(0, 447, 0);
    static readonly Vector3 VEC_POS_STAR_POS = new(0, 0, -1), VEC_POS_STARLIGHT_POS = new(0, 0, -2);

    public Sprite?[] m_prefab_Star_Big_Array = [];
    public SceneObject m_objStarBigBase_Oya = null!;
    public SceneObject[] m_objStarBigBase_Array = [];

    int m_iMax;
    bool m_bSkipProc;
    Routine? _show;
    bool _isEnd;

    /// <summary>The row comes to rest around the task, 340 units wide.</summary>
    public static SceneObject Template => UiTemplates.Of<task_ResultHeart>();

    public static task_ResultHeart Entry(SceneObject template, SceneObject? objOya, Vector3 vec3Pos, RESULT_BROM eResult)
    {
        var hearts = Placing.Copy<task_ResultHeart>(template, objOya, vec3Pos);
        // Even BAD earns one heart; a value outside these three leaves all hollows empty.
        hearts.m_iMax = eResult switch { RESULT_BROM.BAD => 1, RESULT_BROM.NORMAL => 2, RESULT_BROM.GOOD => 3, _ => 0 };
        return hearts;
    }

    /// <summary>Whether the hearts have all come, or have gone again.</summary>
    public bool IsEnd() => _isEnd;

    public bool IsAnimEnd() => _isEnd;

    /// <summary>The hearts come at once and without a sound; the hollows still drop in one by one.</summary>
    public void SetSkipProc() => m_bSkipProc = true;

    public void SetAnimOut()
    {
        _show?.Stop();
        // Cleared first, or a caller would take the end of the arrival for the end of the
        // departure.
        _isEnd = false;
        _show = StartRoutine(Leave());
    }

    /// <summary>
    /// A departure asked for before the start already fills _show, and no arrival is started beside
    /// it.
    /// </summary>
    protected override void OnStarted() => _show ??= StartRoutine(Arrive());

    static Wait Slide(SceneObject part, Vector3 place)
    {
        task_ModelCircleJump.Entry(part, place, 0, FRAME_STARBASE_IN, in_bAutoRelease: true);
        // Waits as long as the jump lasts, so three cards take 3 * 30 = 90 frames before the first
        // heart.
        return Frames(FRAME_STARBASE_IN);
    }

    IEnumerator<Wait> Arrive()
    {
        foreach (var hollow in m_objStarBigBase_Array)
        {
            keluSound.KeluSePlay(SE.SE_JYOUCHU_KELU_ARAWARERU);
            yield return Slide(hollow, hollow.LocalPosition.WithY(0));
        }
        for (int i = 0; i < m_iMax; i++)
        {
            // The flag is read anew for each heart: when set midway, the heart that is shining
            // finishes, and the rest come without a wait.
            if (i > 0 && !m_bSkipProc) yield return Frames(FRAME_STARBIG_WAIT);
            var heart = Put(HeartSprite, m_objStarBigBase_Array[i], VEC_POS_STAR_POS);
            if (m_bSkipProc) continue;
            foreach (var wait in Shine(heart)) yield return wait;
        }
        _isEnd = true;
    }

    /// <summary>
    /// Asks for 10 + 11 + 10 + 10 = 41 frames in all. If SetAnimOut cuts it short, the light is
    /// still a child of the card and leaves with the row.
    /// </summary>
    IEnumerable<Wait> Shine(SceneObject heart)
    {
        heart.Popping().FadeOnce(ALPHA, IN, FRAME_STARBIG_IN);
        SoundManager.playSE(SE.GARDEN_RAINBOW);
        yield return MoreThan(FRAME_STARBIG_IN);

        var light = Put(LightSprite, heart.Parent!, VEC_POS_STARLIGHT_POS).FadeOnce(ALPHA, IN, FRAME_STARBIG_IN);
        SoundManager.playSE(SE.MGCOM_JINGLE_BOUNS);
        // One frame more than the fade in, so that it is over before the fade out begins.
        yield return MoreThan(FRAME_STARBIG_IN + 1);
        light.FadeOnce(ALPHA, OUT, FRAME_STARBIG_IN);
        SoundManager.playSE(SE.MGCOM_KIRAKIRA);
        yield return MoreThan(FRAME_STARBIG_IN);
        light.Destroy();
        yield return MoreThan(FRAME_STAR_WAIT);
    }

    IEnumerator<Wait> Leave()
    {
        yield return Slide(m_objStarBigBase_Oya, VEC_POS_STAR_OUT);
        _isEnd = true;
    }

    SceneObject Put(int sprite, SceneObject hollow, Vector3 place) =>
        Ui.Image(hollow, m_prefab_Star_Big_Array[sprite]!, name: sprite == HeartSprite ? "Heart" : "Light").Object.At(place);
}
