namespace Kelu.MiniGames.MG521;

/// <summary>Filleting a trout with a kitchen knife, which sinks with every movement.</summary>
sealed class MG521_Tara : FishFilleting
{
    const float SplashFrames = 20, SawHeight = 10;

    /// <summary>How far the knife sinks for each unit that it moves to or fro.</summary>
    public float SLIDE_MOD_Y;

    protected override int gameTime => 2040;

    protected override (Sawing Head, Sawing Tail) Saws => (new(SawHeight), new(SawHeight));

    protected override (Tracing, Tracing, Tracing, Tracing) Traces => (new(0, 0), new(5, 5), new(5, 5), new(0, 5));

    /// <summary>So that it doesn't sink into the board.</summary>
    protected override float KnifeLift => 4;

    protected override SceneObject BuildKnife(SceneObject parent)
    {
        // It leans a lot, which would hide the head.
        var holder = parent.AddChild("Knife");
        Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_00)!.Copy(holder)
            .TurnAround(holder.PointToWorld(new(0, -3, 0)), Vector3.UnitZ, -12);
        return holder;
    }

    protected override void Sink(Sawing saw, float travel, float strokes) =>
        p_Tool.LocalPosition = p_Tool.LocalPosition.WithY(Math.Max(p_Tool.LocalPosition.Y - travel * SLIDE_MOD_Y, 0));

    // It slaps the board a little after it has fallen.
    protected override void Land() => After(SplashFrames / qzSysDef._FPS_UPDATE, Slap);
}
