namespace Kelu.MiniGames.MG043;

/// <summary>Clicks one fresh spot after another, in rows. For fewer stars it stops early.</summary>
sealed class MG043_Player : MiniGamePlayer<MG043_Main>
{
    const float Pause = 0.12f;

    /// <summary>By stars, the points.</summary>
    static readonly int[] Goals = [10, 45, 90, MG043_Food.SLAP_MAX];

    /// <summary>In shares of the meat's size. The first has risen again when the last is done.</summary>
    static readonly Vector2[] Spots =
    [
        new(-0.36f, 0), new(-0.18f, 0), new(0, 0), new(0.18f, 0), new(0.36f, 0), new(0.2f, -0.24f), new(0, -0.24f),
        new(-0.2f, -0.24f), new(-0.2f, 0.24f), new(0, 0.24f), new(0.2f, 0.24f),
    ];

    public override string Scene => MG043_Scene.Name;

    protected override void Play()
    {
        var meat = Game.m_scrFood;
        var size = meat.m_objCollision.Get<MeshRenderer>()!.Mesh!.Bounds;
        for (int i = 0; meat.m_iSlapNo < Goals[Stars]; i = (i + 1) % Spots.Length)
        {
            var spot = size.Center + size.Size * new Vector3(Spots[i].X, 0.25f, Spots[i].Y);
            Hand.Tap(Hand.PlaceOf(meat.m_objCollision.PointToWorld(spot)));
            Hand.Wait(Pause);
        }
    }
}
