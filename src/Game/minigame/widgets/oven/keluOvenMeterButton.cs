namespace Kelu.Game;

/// <summary>The start or the stop button of a <see cref="keluOvenMeter"/>. It pulses while it can be pressed.</summary>
public sealed class keluOvenMeterButton : Component
{
    const float m_duration = 0.3f, m_scaleUp = 1.2f;

    /// <summary>Whom it tells of a press.</summary>
    public keluOvenMeter? m_Main;

    public task_SpriteButton m_SpriteButton = null!;

    /// <summary>Whether it starts the needle or stops it.</summary>
    public bool m_bWitch;

    bool m_Mode;

    public void enable()
    {
        SetMode(true);
        Tween.ScaleTo(Object, new Vector3(m_scaleUp, m_scaleUp, 1), m_duration, Ease.InOutSine).Looping(TweenLoop.PingPong);
    }

    public void disable() => SetMode(false);

    public void restart()
    {
        Rest();
        m_SpriteButton.SetButtonAnimIn();
    }

    protected override void OnUpdate()
    {
        if (!m_Mode || !m_SpriteButton.IsButtonTouch())
            return;
        m_Mode = false;
        m_Main?.buttonMessage(m_bWitch);
    }

    void SetMode(bool takesTouches)
    {
        m_Mode = takesTouches;
        m_SpriteButton.SetButtonTouchOn_Col(takesTouches);
        Rest();
    }

    void Rest()
    {
        Tween.Stop(Object);
        Object.LocalScale = Vector3.One;
    }
}
