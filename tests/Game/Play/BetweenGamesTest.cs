namespace Kelu.Tests;

/// <summary>The base of tests of step select and the result screen.</summary>
public abstract class BetweenGamesTest : MiniGameTest
{
    protected const string StepSelect = "Menu_GameSelect", Result = "MG_MiniGameResult";
    protected const RECIPE_NO_DEF Steak = RECIPE_NO_DEF._001;

    protected static int Step => keluGameInfo.GET_MGCURNO();

    protected static int CountShown(string name) => Scenes.AllObjects().Count(thing => thing.Name == name && Hand.CanSee(thing));

    /// <summary>Taps a step's icon, which never comes to rest, once the strip has come in.</summary>
    protected void TapStep(int step)
    {
        Hand.WaitUntil(() => Scenes.Find("MGIconOya0") != null);
        Hand.Wait(0.5f);
        Hand.Tap(Scenes.Find($"MGIconOya{step}")!);
    }

    /// <summary>Taps a button, pulsing or not, once it has appeared.</summary>
    protected void Press(string button)
    {
        Hand.WaitUntil(() => CountShown(button) > 0 && Scenes.Find(button)!.Get<task_SpriteButton>()!.IsButtonWait());
        Hand.Wait(0.3f);
        Hand.Tap(Scenes.Find(button)!);
    }

    protected void WaitForChoice(MENUCHOICE_MODE choice, float seconds = 30) =>
        Hand.WaitUntil(() => _MenuSystem.GET_MENU_CHOICE_MODE() == choice, seconds);
}
