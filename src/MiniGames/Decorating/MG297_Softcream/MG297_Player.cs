namespace Kelu.MiniGames.MG297;

/// <summary>
/// Circles at an even pace, serving after serving. For fewer stars it stops early, and copies the hand of the guide.
/// </summary>
sealed class MG297_Player : MiniGamePlayer<MG297_Softcream>
{
    const float Radius = 125, SecondsATurn = 0.9f;

    public override string Scene => MG297_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Stars)
        {
            Hand.WaitUntil(() => Game.s_MoveFlag == MOVE_SOFTCREAM_.ROLL_COMMAND);
            Hand.Wait(0.4f);
            while (Stars < 3 && Game.s_MoveFlag == MOVE_SOFTCREAM_.ROLL_COMMAND)
            {
                Hand.WaitUntil(() => Guide is not null);
                Follow(Guide!);
            }

            while (Game.s_MoveFlag == MOVE_SOFTCREAM_.ROLL_COMMAND)
                Hand.Circle(Hand.PlaceOf(Game.Middle), Radius, -0.25f, SecondsATurn / 4,
                    MG297_Softcream.SOFTCREAM_START_COMMAND_ANGLE - Game.Turned);
            Hand.Release();
            Hand.WaitUntil(() => Game.s_MoveFlag is MOVE_SOFTCREAM_.INGRED_OUT or MOVE_SOFTCREAM_.ROLL_COMMAND);
        }
    }
}
