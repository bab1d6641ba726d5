namespace Kelu.MiniGames.MG018;

/// <summary>Drags the butter to the nearest dry place, again and again. For fewer stars it lets go early.</summary>
sealed class MG018_Player : MiniGamePlayer<MG018_Butter>
{
    const float SpeedASecond = 38;

    /// <summary>By stars, the share of the marks after which it stops.</summary>
    static readonly float[] Goals = [0.1f, 0.4f, 0.75f, 1];

    public override string Scene => MG018_Scene.Name;

    static int Dry => Game.s_MarkTbl.Count(mark => !mark.GetHitFlag());

    protected override void Play()
    {
        Hand.WaitUntil(() => Game.IsInPan);
        Hand.Wait(0.2f);
        Hand.Press(Hand.PlaceOf(Game.s_IngredObj.Position + Vector3.UnitY));
        while (Dry > (1 - Goals[Stars]) * Game.s_MarkTbl.Count) GoTo(NearestDryPlace());
        Hand.Release();
    }

    static Vector3 NearestDryPlace() => Game.s_MarkTbl.Where(mark => !mark.GetHitFlag())
        .MinBy(mark => Vector3.Distance(mark.GetPos(), Game.s_IngredObj.LocalPosition))!.GetPos().WithY(0);

    void GoTo(Vector3 goal)
    {
        var from = Game.s_IngredObj.LocalPosition;
        float seconds = Vector3.Distance(from, goal) / SpeedASecond;
        var hold = new Vector2(0, MG018_Butter.DIV_Y_2D_TOUCH_INGRED);
        Hand.Trace(share => Hand.PlaceOf(Game.p_Flypan.Position + Vector3.Lerp(from, goal, share)) - hold, seconds);
    }
}
