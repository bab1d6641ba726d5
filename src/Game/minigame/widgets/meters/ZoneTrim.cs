namespace Kelu.Game;

/// <summary>Keeps a gauge's star on its best zone, and colours all that lies beyond the fair zone as too much.</summary>
internal sealed class ZoneTrim : Component
{
    public MG_Meter Meter = null!;
    public SceneObject Star = null!, Beyond = null!;
    public float Width;

    protected override void OnLateUpdate()
    {
        float best = Meter.m_BlueMeterPos + Meter.m_BlueMeterWidth / 2;
        float end = Maths.Clamp01(Meter.m_YellowMeterPos + Meter.m_YellowMeterWidth);
        Star.LocalPosition = Star.LocalPosition with { X = (best - 0.5f) * Width };
        Beyond.LocalPosition = Beyond.LocalPosition with { X = (end - 0.5f) * Width };
        Beyond.LocalScale = Beyond.LocalScale with { X = 1 - end };
    }
}
