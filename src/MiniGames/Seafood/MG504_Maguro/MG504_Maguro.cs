namespace Kelu.MiniGames.MG504;

/// <summary>Filleting a tuna with a long knife, which sinks with every stroke.</summary>
sealed class MG504_Maguro : FishFilleting
{
    const float FRONT_X = 0, FRONT2_X = 5, BACK_X = -5, BACK2_X = 0, SawnThrough = 4;

    protected override int gameTime => 2400;

    protected override (Sawing Head, Sawing Tail) Saws => (new(15, Turn: 10, Direction: 80, ArrowTurn: 8), new(11));

    protected override (Tracing, Tracing, Tracing, Tracing) Traces =>
        (new(FRONT_X, 0), new(BACK_X, 0), new(BACK2_X, 5), new(FRONT2_X, 5));

    protected override SceneObject BuildKnife(SceneObject parent)
    {
        var holder = parent.AddChild("Knife");
        var knife = Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_04)!.Copy(holder);
        PlayerHand.Gripping(knife, Tools.FishKnife);

        // Upright, it would be a mere line from above.
        knife.TurnAround(holder.PointToWorld(new(0, -3, 0)), Vector3.UnitZ, 20);
        return holder;
    }

    protected override void Sink(Sawing saw, float travel, float strokes) =>
        p_Tool.LocalPosition -= new Vector3(0, strokes * (saw.Height - SawnThrough), 0);

    protected override void Land() => Slap();
}
