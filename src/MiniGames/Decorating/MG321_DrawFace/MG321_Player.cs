namespace Kelu.MiniGames.MG321;

/// <summary>Leads through the dots, on as many foods as it is to get stars.</summary>
sealed class MG321_Player : MiniGamePlayer<MG321_DrawFace>
{
    /// <summary>In design units.</summary>
    const float LengthASecond = 420;

    bool IsEnough => Game.Done >= Stars;

    public override string Scene => MG321_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "The numbered dots show the way.";

    protected override void Play()
    {
        while (true)
        {
            Hand.WaitUntil(() => IsEnough || Game.s_PartCommandTask?.CheckEnd() == false);
            if (IsEnough) return;
            Think(0.15f);
            var places = Game.s_PartCommandTask!.Places.Select(place => Hand.PlaceOf(place)).ToArray();
            Hand.Press(places[0]);
            for (int i = 1; i < places.Length; i++)
                Hand.MoveTo(places[i], Vector2.Distance(places[i - 1], places[i]) / LengthASecond);
            Hand.Release();
        }
    }
}
