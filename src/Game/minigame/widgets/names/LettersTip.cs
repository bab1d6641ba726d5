namespace Kelu.Game;

/// <summary>
/// Says what the letters of a season game are good for, once the first is lit and whenever the game itself has nothing to say.
/// </summary>
sealed class LettersTip : Component
{
    const float SecondsToRead = 5;

    public SceneObject Band = null!;
    public Func<bool> IsFree = null!;

    float _seconds;

    protected override void OnLateUpdate()
    {
        bool isWanted = _seconds < SecondsToRead && keluGameInfo.GET_MG_STATE() == MG_STATE_DEF.RUN
            && task_ChallengeCombo.GetNowSeasonCombo() > 0 && IsFree();
        if (isWanted) _seconds += Time.Delta;
        if (Band.Active != isWanted) Band.Active = isWanted;
    }
}
