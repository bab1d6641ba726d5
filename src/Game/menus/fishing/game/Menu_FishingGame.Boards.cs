/*
 * Loads the templates, effects and sounds that the other steps of the scene copy from, and shows
 * the two boards that can be opened from the shore. Each board is a routine that sets its mode,
 * lays the rod aside and waits until the board is closed or the player asks to leave the scene.
 * LoadSounds has to run before a cast, since the fields it fills are null until then.
 */
namespace Kelu.Game;

// Today's catch and the fish book, and what the scene loads before it begins.
public sealed partial class Menu_FishingGame
{
    SceneObject _splash = null!, _smile = null!, _bonus = null!, _praise = null!, _combo = null!, _powder = null!;
    task_FishingResult.LOAD _resultEffects = null!;
    eff_PT_LightEx _light = null!;
    FishingHints _hints = null!;

    void LoadSounds()
    {
        _splash = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_sibuki_43_00)!;
        _powder = eff_PT_Common.LoadParticle(eRES_EFF_PT.PT_powder_50_00)!;
        _smile = task_DekitayoIconAnim.Load();
        _bonus = Resources.Template(MG_Bonus.TemplatePath)!;
        _combo = ScoreTemplates.Combo;
        _praise = task_GameHouseGoodDisp.Load();
        _resultEffects = task_FishingResult.Load();
        _light = eff_PT_LightEx.Build(Object, EFF_PT_LIGHT_EX.COLORFUL_00);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_PRESS);
        MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
        MoveClock.LoadSE();
        SoundManager.loadSE(LandingSounds);
    }

    IEnumerator<Wait> ShowTodaysCatch()
    {
        // The mode has to be set before LayRodAside, because setButtonAnimOut spares the way out
        // only in the modes of the two boards.
        m_Mode = MODE.TODAY_CATCH;
        LayRodAside(staysAtWater: false);
        var board = task_PopUp_Fishingdaily.Entry(task_PopUp_Fishingdaily.Template, Object, new(0, 0, BOARD_Z),
            keluFunc_Menu.ReadKelu_WhiteBoard());
        // Two things can end the wait, so WantsToLeave is asked again after it. Only a plain close
        // releases the board here; otherwise Leave runs with the board still up.
        yield return Wait.Until(() => board.IsEnd() || WantsToLeave);
        if (WantsToLeave) yield return Wait.For(StartRoutine(Leave()));
        else board.Release();
    }

    IEnumerator<Wait> ShowCollection()
    {
        m_Mode = MODE.COLLECTION;
        LayRodAside(staysAtWater: false);
        var dark = Darken(BLACK_BOARD_Z);
        var book = task_FishingCollection.Entry(Object, task_FishingCollection.Template, new(0, 0, BOARD_Z), Vector3.Zero,
            Vector3.One);
        yield return Wait.Until(() => book.m_bTouchClose || WantsToLeave);
        if (WantsToLeave)
        {
            book.SetButtonTouchOK(false);
            yield return Wait.For(StartRoutine(Leave()));
            yield break;
        }
        // The book's exit and the brightening overlap; the book is released only when both are
        // over.
        book.SetExit();
        yield return keluFunc_Menu.Brighten(dark);
        yield return Wait.Until(book.IsEnd);
        book.Release();
    }

    /// <param name="staysAtWater">Without it the way out stays open; the back key belongs to the board.</param>
    void LayRodAside(bool staysAtWater = true)
    {
        setButtonTouchOn(false);
        setButtonAnimOut(all: staysAtWater);
        // Must follow setButtonTouchOn(false), which shuts off the way out as well; this line
        // opens it again for the boards.
        m_compMenuRoot.SetButtonTouch(!staysAtWater);
        RaiseWayOut(!staysAtWater);
    }

    /// <summary>Puts the way out before a board's darkness, or back to its place.</summary>
    void RaiseWayOut(bool on)
    {
        foreach (var button in m_compMenuRoot.m_clsButton.m_compSpriteButton_Array)
            button.Object.LocalPosition = button.Object.LocalPosition.WithZ(on ? BOARD_Z - 8 : 0);
    }

    bool WantsToLeave => m_compMenuRoot.Get_ButtonTouch() == QZ_MENU_ROOT_BUTTON.RETURN;
}
