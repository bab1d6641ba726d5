namespace Kelu.MiniGames.MG065;

/// <summary>
/// Rubs round and round through the rice, and swings the fan in turns. For
/// fewer stars it stops early; for one it copies the guides.
/// </summary>
sealed class MG065_Player : MiniGamePlayer<MG065_Sumeshi>
{
    const float Reach = 7, SecondsARound = 0.6f, Step = 60, Swing = 50, SecondsASwing = 0.13f;

    /// <summary>It fans on for so long once that is enough.</summary>
    const float FansOn = 0.8f;

    /// <summary>By stars, the points.</summary>
    static readonly int[] Goals = [30, 70, 130, 180];

    public override string Scene => MG065_Scene.Name;

    protected override void Play()
    {
        while (Game.Done < Goals[Stars])
        {
            Hand.WaitUntil(() => Game.Advice != null);
            Think(0.15f);
            if (Stars == 1 && Guide is { } guide) Follow(guide);
            else if (Game.Advice == Tip.Fan) Fan();
            else Mix();
            Hand.Release();
            Hand.Frames(2);
        }
    }

    void Mix()
    {
        Hand.Press(PlaceAt(0));
        for (float angle = Step; Game.Advice == Tip.Mix && Game.Done < Goals[Stars]; angle += Step)
            Hand.MoveTo(PlaceAt(angle), SecondsARound * Step / 360);
    }

    void Fan()
    {
        var middle = Hand.PlaceOf(Game.s_Uchiwa.Object);
        var way = new Vector2(0, Swing);
        Hand.Press(middle);
        while (Game.Advice == Tip.Fan) Flap();
        for (float seconds = 0; seconds < FansOn; seconds += 2 * SecondsASwing) Flap();

        void Flap()
        {
            Hand.MoveTo(middle + way, SecondsASwing);
            Hand.MoveTo(middle - way, SecondsASwing);
        }
    }

    Vector2 PlaceAt(float angle) =>
        Hand.PlaceOf(Game.Rice.PointToWorld(Reach * new Vector3(Maths.Cos(angle), 0, Maths.Sin(angle)) + new Vector3(0, 3, 1)));
}
