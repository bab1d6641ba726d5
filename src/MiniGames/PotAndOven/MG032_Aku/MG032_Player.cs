namespace Kelu.MiniGames.MG032;

/// <summary>Draws a loop around one lump after another, as that drifts along. For fewer stars it stops at some point.</summary>
sealed class MG032_Player : MiniGamePlayer<MG032_Main>
{
    const float LoopRadius = 40, LoopSeconds = 0.22f, Turns = 0.85f;

    /// <summary>By the stars aimed at, the share of the foam that it removes.</summary>
    static readonly float[] Removes = [0, 0.45f, 0.8f, 1];

    static readonly float[] Steps = [.. Enumerable.Range(0, 25).Select(step => step / 24f)];

    public override string Scene => MG032_Scene.Name;

    protected override void Play()
    {
        while (Game.Progress < Removes[Stars])
        {
            Hand.WaitUntil(() => Game.Lumps.Count > 0);
            var lump = Game.Lumps[0];
            var loop = LoopAround(lump);
            Hand.Trace(share => Hand.PlaceOf(lump.Foam) + loop(share), LoopSeconds);
            Hand.Release();
            Hand.Frames(2);
        }
    }

    /// <summary>From a lump: as large as the guide shows it, while there is one.</summary>
    Func<float, Vector2> LoopAround(MG032_Aku_01 lump)
    {
        if (Guide is { } guide && guide.mdl.Get<StrokeGuide>() is { } circle)
        {
            var middle = Hand.PlaceOf(lump.Foam);
            var path = Array.ConvertAll(Steps, step => Hand.PlaceOf(circle.PlaceOnPath(step), guide.mdl.Layer) - middle);
            return share => path[(int)(share * (path.Length - 1))];
        }

        float radius = LoopRadius;
        return share => new Vector2(radius, 0).Rotated(360 * Turns * share);
    }
}
