namespace Kelu.MiniGames.MG002;

/// <summary>
/// Fries as many pieces at once as leave the oil hot, and serves each while it is golden. For fewer stars it drops some on the
/// floor.
/// </summary>
sealed class MG002_Player : MiniGamePlayer<MG002_Ageru>
{
    const float CarrySeconds = 0.35f;

    /// <summary>By the stars aimed at, the share of the pieces that it serves.</summary>
    static readonly float[] Serves = [0, 0.4f, 0.8f, 1];

    /// <summary>Spots beside each other in the pot, from its middle.</summary>
    static readonly Vector3[] Spots = [new(0, 0, -3.6f), new(0, 0, 3.6f), new(-4.2f, 0, 0), new(4.2f, 0, 0)];

    static readonly Vector3 Beside = new(0, 0, 14);

    public override string Scene => MG002_Scene.Name;

    static MG002_Ageru_Sub Sub => Game.Sub;

    protected override void Play()
    {
        var pieces = Sub.m_listFood;
        int toDrop = pieces.Count - (int)(Serves[Stars] * pieces.Count), most = MG002_Ageru_Sub.Crowds(pieces.Count).Fast;
        for (int used = 0; ;)
        {
            // Golden pieces keep for a while, and the next ones need their first seconds on the bottom anyway.
            bool hasRoom = pieces.Count(static piece => (piece.IsFrying || piece.IsFalling) && !piece.IsGolden) < most;
            if ((toDrop > 0 || hasRoom) && pieces.FindLast(static piece => piece.IsRaw) is { } raw)
            {
                Carry(raw, toDrop-- > 0 ? Sub.OverServingTray + Beside : Sub.OverPot + Spots[used++ % most]);
            }
            else if (pieces.Find(static piece => piece.IsRipe) is { } ripe && !pieces.Exists(static piece => piece.IsFalling))
            {
                Think(0.15f);
                Carry(ripe, Sub.OverServingTray + Spots[ripe.GetEntryID() % Spots.Length]);
            }
            else
            {
                Hand.Frames();
            }
        }
    }

    void Carry(MG002_Ageru_Food piece, Vector3 place)
    {
        bool isGuided = Guide is { pno: MG_LINE_PAT_NO.MG_LINE_PAT_DRAG } arrow
            && Vector3.Distance(arrow.Object.Position, piece.Object.Position) < 2;
        if (Stars == 3 && isGuided)
        {
            Follow(Guide!);
        }
        else
        {
            Hand.Press(Hand.PlaceOf(piece.Object));
            Hand.Frames(2);
            Hand.MoveTo(Hand.PlaceOf(place), CarrySeconds);
            Hand.Release();
        }
        Hand.Frames(3);
    }
}
