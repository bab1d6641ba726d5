/*
 * Plays the grating game with hand moves until the share of pieces for the wanted stars is
 * reached. Each round of Play's loop first fetches back lost food, else waits a frame while the
 * food is off the grater, else follows the guide or rubs.
 */
namespace Kelu.MiniGames.MG141;

/// <summary>Rubs at an even pace. For fewer stars it stops early; for one it copies the guide.</summary>
sealed class MG141_Player : MiniGamePlayer<MG141_OrosiGane>
{
    const float UnitsASecond = 52;

    /// <summary>By stars, the share of the pieces.</summary>
    static readonly float[] Goals = [0.1f, 0.4f, 0.72f, 1];

    public override string Scene => MG141_Scene.Name;

    /// <summary>
    /// With 70 pieces, two stars need s_AnimSetNum to reach 50.4 and three the full 70.
    /// </summary>
    static bool IsDone(float goal) => Game.s_AnimSetNum >= goal * MG141_OrosiGane.INGRED_IN_MAX;

    protected override void Play()
    {
        while (!IsDone(Goals[Stars]))
        {
            if (Game.Lost is { } lost) Hand.Swipe(Hand.PlaceOf(lost.Food.Position), Hand.PlaceOf(lost.Home.Position), 0.5f);
            else if (!Game.IsOnGrater) Hand.Frames();
            else if (Stars == 1 && Guide is { } guide) Follow(guide);
            else Rub();
        }
    }

    void Rub()
    {
        var (from, to) = Game.Stroke;
        float seconds = Vector3.Distance(from, to) / UnitsASecond;
        Hand.Press(Hand.PlaceOf(Game.s_IngredObj.Position + 2 * Vector3.UnitY));
        Hand.MoveTo(Hand.PlaceOf(from), seconds);
        // Lets go after six rubs at most, so that Play can look again for lost food.
        for (int i = 0; i < 6 && !IsDone(Goals[Stars]); i++)
        {
            Hand.MoveTo(Hand.PlaceOf(to), seconds);
            Hand.MoveTo(Hand.PlaceOf(from), seconds);
        }
        Hand.Release();
    }
}
