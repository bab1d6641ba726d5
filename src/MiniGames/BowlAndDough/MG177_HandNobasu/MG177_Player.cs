namespace Kelu.MiniGames.MG177;

/// <summary>Holds the dough and rolls it to and fro. For fewer stars it makes fewer ropes; for one it copies the guide.</summary>
sealed class MG177_Player : MiniGamePlayer<MG177_HandNobasu>
{
    const float SecondsAStroke = 0.4f, Reach = 6.5f;

    public override string Scene => MG177_Scene.Name;

    bool IsDone => Game.s_ClearCnt >= Stars * Game.s_LumpMax / 3;

    protected override void Play()
    {
        while (!IsDone)
        {
            if (!Game.IsRolling) Hand.Frames();
            else if (Stars == 1 && Guide is { } guide) Follow(guide);
            else Roll();
        }
    }

    void Roll()
    {
        Think(0.15f);
        var middle = Game.s_IngredObj.Position;
        Hand.Press(Hand.PlaceOf(middle));
        Hand.Frames(3);
        float depth = Reach;
        while (Game.IsRolling)
        {
            Hand.MoveTo(Hand.PlaceOf(Game.Object.Position + new Vector3(0, 0, depth)), SecondsAStroke);
            depth = -depth;
        }

        Hand.Release();
    }
}
