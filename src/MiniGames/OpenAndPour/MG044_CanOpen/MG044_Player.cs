namespace Kelu.MiniGames.MG044;

/// <summary>Strokes the opener without haste, and lifts the lid as soon as it can. For fewer stars it stops early.</summary>
sealed class MG044_Player : MiniGamePlayer<MG044_CanOpen>
{
    const float StrokeSeconds = 0.3f, StrokeLength = 90;

    public override string Scene => MG044_Scene.Name;

    static scr044_Food Can => Game.m_scrFood;

    /// <summary>How many notches it cuts.</summary>
    int Goal => Stars == 3 ? Can.GetHoleMax() - scr044_Food.LiftableNotches : Can.GetHoleMax() * Stars / 3 + Stars;

    protected override void Play()
    {
        Hand.WaitUntil(() => Can.IsTurning);
        Hand.Wait(0.2f);
        Stroke();
        if (Stars < 3) return;

        Hand.Release();
        Think(0.2f);
        var lid = Hand.PlaceOf(Can.Get_Locater(eMG044_FOOD_LOCATER.LINE));
        Hand.Swipe(lid, lid + new Vector2(220, 0), 0.3f);
    }

    void Stroke()
    {
        var middle = Hand.PlaceOf(Can.Opener.Crank);
        var up = new Vector2(0, StrokeLength / 2);
        Hand.Press(middle - up);
        for (int i = 0; Can.GetHoleNum() < Goal; i++) Hand.MoveTo(i % 2 == 0 ? middle + up : middle - up, StrokeSeconds);
    }
}
