namespace Kelu.MiniGames.MG052;

/// <summary>Holds the dough and rolls to and fro. For fewer stars it stops early; for one it copies the guide.</summary>
sealed class MG052_Player : MiniGamePlayer<MG052_Nobasu>
{
    const float SecondsAStroke = 0.32f;

    /// <summary>By stars, the share of all strokes.</summary>
    static readonly float[] Goals = [0.15f, 0.55f, 0.81f, 1];

    public override string Scene => MG052_Scene.Name;

    static float Progress => (Game.s_ClearCnt + (Game.IsRolling ? Rolled : 0)) / Game.s_DoughNum;

    static float Rolled => Game.s_OneCommandCnt / (float)Game.s_OneCommandMax;

    protected override void Play()
    {
        while (Progress < Goals[Stars])
        {
            if (!Game.IsRolling) Hand.Frames();
            else if (Stars == 1 && Guide is { } guide && guide.GetPatternNo() == MG_LINE_PAT_NO.MG_LINE_PAT_SLIDE) Follow(guide);
            else Roll();
        }
    }

    void Roll()
    {
        Think(0.15f);
        var middle = Game.s_IngredObj!.Position;
        Hand.Press(Hand.PlaceOf(middle));
        float way = 1;
        while (Game.IsRolling && Progress < Goals[Stars])
        {
            var half = 0.62f * RollableDough.Side * Game.s_IngredObj.LocalScale.Z * way * Vector3.UnitZ;
            Hand.MoveTo(Hand.PlaceOf(middle + half), SecondsAStroke);
            way = -way;
        }
        Hand.Release();
    }
}
