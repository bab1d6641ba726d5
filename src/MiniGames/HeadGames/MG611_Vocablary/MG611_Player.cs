namespace Kelu.MiniGames.MG611;

/// <summary>
/// Follows the arrows through the first word, and from then on finds the shortest way itself. Who slips puts a
/// letter somewhere else.
/// </summary>
sealed class MG611_Player : MiniGamePlayer<MG611_Vocablary>
{
    const float SecondsToRead = 0.5f, SecondsToChoose = 0.12f, SecondsToSlide = 0.14f;

    /// <summary>For each length of a word, made when the first such word comes.</summary>
    readonly Dictionary<int, SpellingPlan> _plans = [];

    string _word = "";

    public override string Scene => MG611_Scene.Name;

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => Game.IsSpelling);
            if (_word != Game.Word) Think(SecondsToRead);
            _word = Game.Word;
            if (Guide is { } guide)
            {
                Follow(guide);
                Hand.WaitUntil(() => !Game.Tray.isTouch);
                continue;
            }
            if (!_plans.TryGetValue(_word.Length, out var plan)) _plans[_word.Length] = plan = new(_word.Length);
            Think(SecondsToChoose);
            Slide(plan);
        }
    }

    /// <summary>Takes one letter as far as it is to go.</summary>
    void Slide(SpellingPlan plan)
    {
        int[] places = Game.Tray.m_nWordPosNo;
        if (plan.Next(places) is not { } next) return;
        int letter = next.Letter;
        Hand.Press(PlaceOf(places[letter]));
        Hand.Frames(2);
        bool slips = Slips();
        for (var step = plan.Next(places); step?.Letter == letter && Game.IsSpelling; step = plan.Next(places))
        {
            int to = slips ? Enumerable.Range(0, Slots.Count).First(slot => !places.Contains(slot)) : step.Value.To;
            Hand.MoveTo(PlaceOf(to), SecondsToSlide);
            if (!Hand.TryWaitUntil(() => places[letter] == to, seconds: 0.4f) || slips) break;
        }
        Hand.Release();
        Hand.Frames(2);
    }

    static Vector2 PlaceOf(int slot) => Hand.PlaceOf(Game.Tray.WorldPlaceOf(slot), Game.Tray.Object.Layer);
}
