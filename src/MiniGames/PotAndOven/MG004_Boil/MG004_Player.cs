namespace Kelu.MiniGames.MG004;

/// <summary>Does what each command asks for. It misses one for each star that it must not get.</summary>
sealed class MG004_Player : MiniGamePlayer<MG004_Main>
{
    const float StirWidth = 110, SecondsATurn = 0.5f;

    public override string Scene => MG004_Scene.Name;

    public override string? WhyCopyingIsNotEnough => "The pictures say which job is due, and which food goes in.";

    protected override void Play()
    {
        for (int toMiss = 3 - Stars; ; toMiss--)
        {
            Hand.WaitUntil(() => Game.Action != null);
            var action = Game.Action!;
            if (toMiss <= 0) Obey(action);
            Hand.WaitUntil(() => Game.Action != action);
        }
    }

    void Obey(MG004_Action action)
    {
        switch (action)
        {
            case MG004_KeepMix mix: Stir(mix); break;
            case MG004_FireControl fire: SetHeat(fire); break;
            case MG004_Put put: PutIn(put); break;
        }
    }

    void Stir(MG004_KeepMix mix)
    {
        Hand.WaitUntil(() => mix.IsWaiting);
        Think(0.1f);
        var middle = Hand.PlaceOf(Game.Pot.m_objLinkedTpCollider.Position);
        while (mix.IsWaiting) Hand.Circle(middle, StirWidth, turns: -1, SecondsATurn);
        Hand.Release();
    }

    void SetHeat(MG004_FireControl fire)
    {
        Hand.WaitUntil(() => fire.IsOpen || fire.IsEnd());
        while (fire.Advice is { } tip && fire.IsOpen)
        {
            Hand.Tap(tip == Tip.HeatUp ? fire.m_cmpConroSwitch.m_objUpSwitch : fire.m_cmpConroSwitch.m_objDwSwitch);
            Hand.Wait(0.12f);
        }
    }

    void PutIn(MG004_Put put)
    {
        Hand.WaitUntil(() => put.IsWaiting);
        Think(0.4f);
        Hand.Press(Hand.PlaceOf(put.Candidates[0].Object.Position + 2 * Vector3.UnitY));
        Hand.Frames();
        Hand.MoveTo(Hand.PlaceOf(Game.Pot.m_objLinkedTpCollider.Position), 0.35f);
        Hand.Release();
    }
}
