namespace Kelu.Tests;

/// <summary>A hand that fishes by the rules: it reads the scene as a player sees it, and acts only through touches.</summary>
sealed class Angler(Hand hand)
{
    /// <summary>How near the casting meter must come, since it moves on from frame to frame.</summary>
    const float MeterStep = 0.1f;

    /// <summary>Where the mark must be for the best grade, as a share of its way.</summary>
    const float NearTheMiddle = 0.9f;

    public static Menu_FishingGame Game => Scenes.Find("FishingGame")!.Get<Menu_FishingGame>()!;

    static Vector2 Button => Hand.PlaceOf(Game.FishingButton.Object.Position, Game.FishingButton.Object.Layer);

    /// <summary>Casts when the meter is at a share of its whole, be it on its way up or down.</summary>
    public void Cast(float power)
    {
        WaitUntilReady();
        hand.Press(Button);
        hand.Wait(0.3f);
        if (Scenes.Find(nameof(keluCoinGetBoard)) != null)
        {
            // Chum was offered in the very frame of the touch.
            hand.Release();
            PutAway();
            Cast(power);
            return;
        }
        hand.WaitUntil(() => MathF.Abs(Game.CastPower - power) < MeterStep, what: "the casting meter");
        hand.Release();
    }

    public void WaitUntilReady() => hand.WaitUntil(static () => Game.IsReady, 60, what: "the rod to be ready");

    public void Strike()
    {
        hand.WaitUntil(static () => Game.IsBiting, 60, what: "a bite");
        hand.Wait(0.2f);
        hand.Tap(Button);
    }

    /// <summary>Stops the mark near the middle until the fish is landed or lost.</summary>
    public void Fight()
    {
        hand.WaitUntil(static () => Game.Target != null, what: "the target");
        while (hand.TryWaitUntil(static () => Game.Target != null, 6)) Stop();
    }

    public void Stop(float phase = NearTheMiddle)
    {
        hand.Press(Button);
        hand.TryWaitUntil(() => Game.Target is not { } target || target.MarkPhase >= phase, 5);
        hand.Release();
        hand.Wait(0.3f);
    }

    /// <summary>Presses whatever closes the boards that a catch brings, until the rod is ready again.</summary>
    public void PutAway()
    {
        for (int i = 0; i < 60 && !Game.IsReady; i++)
        {
            hand.AnswerBoard();
            hand.Wait(0.7f);
        }
        Assert.True(Game.IsReady, "The boards of the catch never closed.");
    }

    public void Catch(float power)
    {
        Cast(power);
        Strike();
        Fight();
        PutAway();
    }
}
