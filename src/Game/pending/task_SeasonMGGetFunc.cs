namespace Kelu.Game;

/// <summary>Stand-in for the present of a season's game. It gives the game without showing it, and ends at once.</summary>
public sealed class task_SeasonMGGetFunc : Component
{
    public static task_SeasonMGGetFunc SetInit_MG(
        SceneObject? template, SceneObject objOya, GAME_NO_DEF eGameNo, Sprite? spriteIcon)
    {
        keluGameInfo.SetChallengScore(eGameNo, keluGameInfo.CHALLENGE_SCORE_OPEN);
        _MenuSystem.SET_MM_SAVE_ON();
        return objOya.AddChild(nameof(task_SeasonMGGetFunc)).Add<task_SeasonMGGetFunc>();
    }

    public bool CheckEnd() => true;

    public void Release() => Object.Destroy();
}
