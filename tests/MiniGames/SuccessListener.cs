namespace Kelu.Tests;

/// <summary>Hears a play, to tell whether every success has its sound and none is a stutter or a clash of jingles.</summary>
sealed class SuccessListener
{
    const int FramesBefore = 15, FramesAfter = 12;

    /// <summary>The last success of a game may be praised by the ring alone, which comes when all is at rest.</summary>
    const int FramesToTheRing = 50;

    const int ShortestRest = 5, MostRestarts = 16;

    /// <summary>These count time and combos, whatever was done.</summary>
    static readonly string[] Counting = ["LOOP_COUNT", nameof(SE.CLOSE_GARDEN_POINT)];

    static readonly string[] Jingles =
        [.. new[] { SE.SE_JYOUCHU_DEKITA_HYOUJI, SE.SE_JYOUCHU_DEKITA_HYOUJI_2, SE.MGCOM_SUCCESS }
            .Select(static sound => SoundManagerTable.getSE((int)sound))];

    static readonly string Ring = SoundManagerTable.getSE((int)SE.SE_JYOUCHU_NIJYU_MARU_HYOUJI);

    readonly List<SoundSource> _sources = Scenes.FindAll<SoundSource>();
    readonly HashSet<SoundSource> _starting = [];
    readonly List<(int Frame, string Name)> _sounds = [];
    readonly List<(int Frame, string What)> _successes = [];
    int _frame, _score = MG_NumberScore.c_NowScore, _marks = MG_Count.getMgCntMaru();

    public void HearFrame()
    {
        _frame++;
        foreach (var source in _sources)
        {
            if (source is not { IsPlaying: true, Position: 0 }) _starting.Remove(source);
            else if (_starting.Add(source)) _sounds.Add((_frame, Path.GetFileName(source.Clip!.Name)));
        }
        if (MG_NumberScore.c_NowScore > _score) _successes.Add((_frame, "points"));
        if (MG_Count.getMgCntMaru() > _marks) _successes.Add((_frame, "a mark"));
        (_score, _marks) = (MG_NumberScore.c_NowScore, MG_Count.getMgCntMaru());
    }

    public IEnumerable<string> Faults()
    {
        // What the end of the play cuts short is not heard here.
        foreach (var (frame, what) in _successes.Where(success => success.Frame + FramesToTheRing <= _frame))
            if (!_sounds.Exists(sound => Answers(sound, frame)))
                yield return $"After {frame} frames {what} came without a sound.";

        var jingles = _sounds.FindAll(static sound => Jingles.Contains(sound.Name));
        for (int i = 1; i < jingles.Count; i++)
            if (jingles[i].Frame - jingles[i - 1].Frame <= ShortestRest && jingles[i].Name != jingles[i - 1].Name)
                yield return $"After {jingles[i].Frame} frames {jingles[i].Name} rings into {jingles[i - 1].Name}.";

        foreach (var copies in _sounds.GroupBy(static sound => sound.Name, static sound => sound.Frame))
        {
            int restarts = 0, last = int.MinValue / 2;
            foreach (int frame in copies)
            {
                restarts = frame - last <= ShortestRest ? restarts + 1 : 0;
                last = frame;
                if (restarts == MostRestarts) yield return $"After {frame} frames {copies.Key} stutters.";
            }
        }
    }

    static bool Answers((int Frame, string Name) sound, int success) =>
        sound.Frame >= success - FramesBefore
        && sound.Frame <= success + (sound.Name == Ring ? FramesToTheRing : FramesAfter)
        && !Counting.Any(sound.Name.Contains);
}
