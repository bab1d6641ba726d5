using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

/// <summary>
/// Gives the player a game of the game house: that of a season or of a contest or, without one, the Halloween game while it is
/// Halloween. It ends at once when there is nothing to give.
/// </summary>
public sealed class task_SeasonMGGetFunc : Component
{
    static readonly Vector3 Place = new(0, 0, -10);

    GAME_NO_DEF m_eGameNo;
    Sprite? m_spriteMGIcon;
    Routine? _show;

    public static SceneObject Template =>
        SceneObject.Template(static () => Ui.Group(null, nameof(task_SeasonMGGetFunc)).Add<task_SeasonMGGetFunc>().Object);

    public static task_SeasonMGGetFunc SetInit(SceneObject template, SceneObject? objOya) =>
        Placing.Copy<task_SeasonMGGetFunc>(template, objOya, Place);

    public static task_SeasonMGGetFunc SetInit_MG(
        SceneObject template, SceneObject? objOya, GAME_NO_DEF eGameNo, Sprite? spriteIcon)
    {
        var present = SetInit(template, objOya);
        (present.m_eGameNo, present.m_spriteMGIcon) = (eGameNo, spriteIcon);
        return present;
    }

    public bool CheckEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        if (m_eGameNo == GAME_NO_DEF.NONE && _MenuSystem.CHK_GET_HALLOWEEN_MG())
            m_eGameNo = keluChallenge_Tbl.SEASON_CHALLENGE_HALLOWEEN;
        _show = StartRoutine(Give());
    }

    IEnumerator<Wait> Give()
    {
        if (m_eGameNo == GAME_NO_DEF.NONE) yield break;
        var reveal = new GiftReveal(this, TTL_EVENT_PRESENT, CHL_TEXT_00, Board_Common.BOARD_COL_DEF.PANEL_EVENT_PRESENT,
            SE.SE_JYOUCHU_ALL_CLEAR);
        yield return Wait.For(StartRoutine(reveal.BeTaken()));
        yield return Wait.For(StartRoutine(reveal.Tease()));

        OpenGame();
        var icon = m_spriteMGIcon ?? keluFunc_Menu.ReadKelu_MGIcon(m_eGameNo);
        var present = task_GetPresent.EntryObj_ChallengMG(task_GetPresent.Template, Object, icon!, m_eGameNo);
        yield return Wait.Until(present.IsEnd);
        present.Release();
        yield return Wait.For(StartRoutine(reveal.End()));
    }

    /// <summary>A score that the player has already stays.</summary>
    void OpenGame()
    {
        if (keluGameInfo.GetChallengScore(m_eGameNo) <= keluGameInfo.CHALLENGE_SCORE_NONE)
            keluGameInfo.SetChallengScore(m_eGameNo, keluGameInfo.CHALLENGE_SCORE_OPEN);
        _MenuSystem.SET_MM_SAVE_ON();
    }
}
