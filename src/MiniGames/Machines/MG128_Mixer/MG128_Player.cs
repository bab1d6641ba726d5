namespace Kelu.MiniGames.MG128;

/// <summary>
/// Holds the switch, and shuts the lid as soon as it rattles. For fewer stars it lets the lid fly off first, and stops early.
/// </summary>
sealed class MG128_Player : MiniGamePlayer<MG128_Mixer>
{
    /// <summary>By stars: how long it mixes.</summary>
    static readonly float[] Enough = [100, 420, 720, MG128_Mixer.CLEAR_MAX];

    public override string Scene => MG128_Scene.Name;

    protected override void Play()
    {
        Hand.Wait(1);
        bool isCareless = Stars is 1 or 2;
        while (Game.Done < Enough[Stars])
        {
            Hand.WaitUntil(() => Game.CanMix);
            Hand.Press(Hand.PlaceOf(Game.Switch));
            while (Game.CanMix && Game.Done < Enough[Stars] && (isCareless || !Game.IsLidLoose)) Hand.Frames();
            if (!isCareless) Think(0.2f);
            Hand.Release();
            if (!Game.CanMix) PutLidBack();
            else if (Game.IsLidLoose) ShutLid();
            isCareless = false;
        }
    }

    void ShutLid()
    {
        Think(0.2f);
        Hand.Tap(Hand.PlaceOf(Game.LidPlace.Position));
        Hand.Wait(0.2f);
    }

    void PutLidBack()
    {
        while (!Game.CanMix)
        {
            Hand.WaitUntil(() => Game.IsLidOff || Game.CanMix);
            if (Game.CanMix) return;
            Think(0.6f);
            Hand.Swipe(Hand.PlaceOf(Game.FallenLid.Position), Hand.PlaceOf(Game.Lid.Position), 0.6f);
            Hand.Wait(0.5f);
        }
    }
}
