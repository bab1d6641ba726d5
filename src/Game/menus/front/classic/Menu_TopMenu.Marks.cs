/*
 * Hangs marks and a pointing hand on the top menu's buttons once the greeting is over. Welcome
 * calls AddMarks and then PointAfterAWhile, which picks a mode through NextToTry and starts Point
 * as a routine of its own. All of it is attached to the content that ContentOf finds, so a mode
 * without a button goes without. The notice mark is kept in m_objNew because ReadNotices has to
 * fade it.
 */
using static Kelu.Game.keluSaveData;
using static Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;
using Mode = Kelu.Game.Menu_TopMenu_Button.eTOP_SELECT_BUTTON_EX;

namespace Kelu.Game;

// What hangs on the buttons: marks for what is new, the contest's labels, and a hand that points at what to try next.
public sealed partial class Menu_TopMenu
{
    const float MarkDepth = -10;

    static readonly float FRAME_WAIT_LETSGO = qzSysDef.qzCHG_FPS60(300);
    static readonly Vector3 VEC_POS_RANKING = new(-68, 40, -5), VEC_SCA_RANKING = new(0.9f, 0.9f, 1);
    static readonly Vector3 VEC_POS_RESULT = new(120, -21, -5), VEC_ROT_RESULT = new(0, 0, 18);

    /// <summary>
    /// Needs a row for each mode but NONE that NextToTry can return. Array.Find answers a missing
    /// row with a default one, whose Place is the zero vector, and the hand would sit at the
    /// content's origin.
    /// </summary>
    static readonly (Mode Mode, Vector3 Place)[] LetsGo =
    [
        (ORYOURI, new(-25, -70, -3)), (RESTAURANT, new(-30, -50, -3)), (CHALLENGE, new(-25, -55, -6)),
        (KELUMOVIE, new(-25, -55, -6)), (RECIPEMOVIE, new(-10, -35, -6)),
    ];

    public Sprite[] m_sprite_New_Array = [], m_sprite_New_Arrival_Array = [];
    public Sprite m_spriteRanking = null!, m_sprite_Result = null!, m_spriteIcon_LetsGo = null!;

    SceneObject? m_objNew;

    /// <summary>
    /// The first match wins: with no recipe cleared the answer is ORYOURI, even if the game house
    /// and both theaters are unvisited too.
    /// </summary>
    static Mode NextToTry =>
        keluGameInfo.GetRecipeClearCnt() < 1 ? ORYOURI
        : IsFirstVisit(CHALLENGE) ? CHALLENGE
        : IsFirstVisit(KELUMOVIE) ? KELUMOVIE
        : IsFirstVisit(RECIPEMOVIE) ? RECIPEMOVIE
        : !IS_SAVE_RESTAURANT_OPEN_TIME() ? RESTAURANT
        : NONE;

    void AddMarks()
    {
        if (Menu_TopMenu2.IsNew_Oshirase()) m_objNew = Mark(OSHIRASE, -193, 40, 1);
        if (Menu_TopMenu2.IsNew_Rental()) Mark(FB_RENTAL, -160, 25, 0.9f);
        if (Menu_TopMenu2.IsNew_RecipeMovie(out bool hasArrived))
        {
            if (hasArrived) Mark(RECIPEMOVIE, -162, 28, 0.7f, isArrival: true);
            else Mark(RECIPEMOVIE, -148, 28, 0.8f);
        }

        if (Menu_TopMenu2.IsNew_KeluMovie(out hasArrived)) Mark(KELUMOVIE, -170, 38, hasArrived ? 0.88f : 1.2f, hasArrived);
        if (IsFirstVisit(CHALLENGE)) Mark(CHALLENGE, -170, 38, 1.2f);
        if (Menu_TopMenu2.IsNew_Design()) Mark(DESIGN, -150, 38, 1.1f);
        // Without a ranking, or a game house button to carry it, the method ends here, so a mark
        // that doesn't depend on the ranking belongs above this line.
        if (!keluRankingServer.CheckRankingExist() || ContentOf(CHALLENGE) is not { } gameHouse) return;
        Placing.Sprite(m_spriteRanking, gameHouse, VEC_POS_RANKING, Vector3.Zero, VEC_SCA_RANKING).GrowAndPulse(FRAME_ANIM_NEW);
        if (m_bRankignResult)
            Placing.Sprite(m_sprite_Result, gameHouse, VEC_POS_RESULT, VEC_ROT_RESULT, Vector3.One).GrowAndPulse(FRAME_ANIM_NEW);
    }

    SceneObject? Mark(Mode mode, float x, float y, float scale, bool isArrival = false) => ContentOf(mode) is { } content
        ? keluFunc_Menu.EntryNewIcon(isArrival ? m_sprite_New_Arrival_Array : m_sprite_New_Array, content, new(x, y, MarkDepth),
            Vector3.Zero, new(scale, scale, 1))
        : null;

    /// <summary>Null if there is no such button.</summary>
    SceneObject? ContentOf(Mode mode) => m_compMenuButton.GetCompButton(mode)?.Content;

    IEnumerator<Wait> ReadNotices()
    {
        m_objNew?.FadeOnce(eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUT, FRAME_ANIM_NEW);
        m_objNew = null;
        yield return Run(ShowNotices());
    }

    /// <summary>
    /// NextToTry is evaluated here, before the wait in Point, so what the player does meanwhile
    /// doesn't change the suggestion.
    /// </summary>
    void PointAfterAWhile() => StartRoutine(Point(NextToTry));

    IEnumerator<Wait> Point(Mode mode)
    {
        if (ContentOf(mode) is not { } content) yield break;
        yield return FrameCounter.Frames(FRAME_WAIT_LETSGO);
        // The time may run out while the menu is busy, so the hand also waits for it to be idle.
        yield return Wait.Until(() => IsIdle);
        var place = Array.Find(LetsGo, row => row.Mode == mode).Place;
        var hand = Placing.Sprite(m_spriteIcon_LetsGo, content, place, Vector3.Zero, new(1.25f, 1.25f, 1));
        task_CellFade.EntryTask_DefInOut(hand, useBase: true);
    }
}
