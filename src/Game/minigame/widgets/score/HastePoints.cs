namespace Kelu.Game;

/// <summary>
/// What each good action of a cooking game earns in a challenge. A quick one makes the combo longer and wins time, a slow one
/// ends the combo; and the sooner either comes, the more points are added.
/// </summary>
/// <param name="Points">For the action itself.</param>
/// <param name="Most">Added to an action without any delay; nothing is left of it after <paramref name="Frames"/>.</param>
public sealed record HastePoints(int Points, int Most, float Frames)
{
    /// <summary>The action already profits from the combo that it makes longer.</summary>
    public bool CountsItself { get; init; }

    /// <param name="wonTime">For a quick action, in hundredths of a second.</param>
    public void Add(bool isQuick, float frames, int wonTime)
    {
        Caption.ReportSuccess();
        if (!isQuick) task_ChallengeCombo.ResetComboNum();
        else if (CountsItself) task_ChallengeCombo.AddComboNum(in_GameHouseFlag: false);

        MG_NumberScore.AddScore(isQuick ? task_ChallengeCombo.GetNowScore(Points, -1) : Points);
        MG_NumberScore.AddScore((int)(Math.Max(0, 1 - frames / Frames) * Most));

        if (!isQuick) return;
        if (!CountsItself) task_ChallengeCombo.AddComboNum(in_GameHouseFlag: false);
        MoveClock.m_AddTime = wonTime;
    }
}
