namespace Kelu.MiniGames.MG008;

/// <summary>Rubs evenly and knocks the plate down. For fewer stars it stops early; for one it copies the guide.</summary>
sealed class MG008_Player : MiniGamePlayer<MG008_Suriorosu>
{
    const float UnitsASecond = 60, KnockSeconds = 0.15f;

    /// <summary>By stars, the share of the meter.</summary>
    static readonly float[] Goals = [0.1f, 0.4f, 0.72f, 1];

    public override string Scene => MG008_Scene.Name;

    bool IsDone => Game.Progress >= Goals[Stars];

    protected override void Play()
    {
        while (!IsDone)
        {
            if (Game.Lost is { } lost) Hand.Swipe(Hand.PlaceOf(lost.Food.Position), Hand.PlaceOf(lost.Home.Position), 0.5f);
            else if (Stars == 1 && Guide is { } guide) Follow(guide);
            else if (Game.IsPlateUp) Knock();
            else if (Game.IsOnGrater) Rub();
            else Hand.Frames();
        }
    }

    void Knock()
    {
        var middle = Game.MiddleOfPlate;
        Hand.Swipe(Hand.PlaceOf(middle), Hand.PlaceOf(middle - 7 * Vector3.UnitY), KnockSeconds);
    }

    void Rub()
    {
        var height = 3 * Vector3.UnitY;
        var middle = Game.MiddleOfPlate + height;
        var (from, to) = (Hand.PlaceOf(middle - Game.Edge), Hand.PlaceOf(middle + Game.Edge));
        float seconds = 2 * Game.Edge.X / UnitsASecond;
        Hand.Press(Hand.PlaceOf(Game.s_IngredObj.Position + height));
        Hand.MoveTo(from, seconds);
        for (int i = 0; i < 6 && !IsDone && Game.IsOnGrater; i++)
        {
            Hand.MoveTo(to, seconds);
            Hand.MoveTo(from, seconds);
        }
        Hand.Release();
    }
}
