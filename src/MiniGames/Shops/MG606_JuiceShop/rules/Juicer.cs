namespace Kelu.MiniGames.MG606;

/// <summary>A juicer that takes one kind of fruit, and is as happy about it as a machine can be.</summary>
sealed class Juicer : Component
{
    const float EXCHANGE_FRAME = 7.5f, EXCHANGE_HEIGHT = 7, MIXER_SHAKE_X = 0.4f, JUICE_SHAKE_Y = 0.05f;

    LivingModel _figure = null!;
    SceneObject _juice = null!;
    task_ModelCircleJump? m_tkExchange;
    Vector3 _place;

    public MG606_INGRED_TYPE m_eIngred { get; private set; }

    /// <summary>It is running.</summary>
    public bool m_bShake { get; private set; }

    public bool HasArrived => m_tkExchange?.IsEnd() != false;

    public static Juicer Entry(SceneObject parent, MG606_INGRED_TYPE fruit, Vector3 place)
    {
        var figure = JuicerArt.Build(parent, fruit, out var juice);
        figure.Object.LocalPosition = place;
        return figure.Object.Add(new Juicer { _figure = figure, _juice = juice, _place = place, m_eIngred = fruit });
    }

    /// <summary>Hops to another column, before or behind the one that comes the other way.</summary>
    public void MoveTo(Vector3 place, bool isBehind)
    {
        m_tkExchange = task_ModelCircleJump.Entry(
            Object, place, EXCHANGE_HEIGHT, EXCHANGE_FRAME,
            isBehind ? eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Z : eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_U_Z, in_bAutoRelease: false);
        _place = place;
    }

    public void Arrive()
    {
        m_tkExchange!.Release();
        m_tkExchange = null;
        Object.LocalPosition = _place;
    }

    public void Take(bool isWhole)
    {
        m_bShake = true;
        _figure.Do(Gesture.Cheer, isWhole ? Mood.Laughing : Mood.Happy);
    }

    public void Refuse()
    {
        Stop();
        _figure.Do(Gesture.Startle, Mood.Grumpy, seconds: 1.4f);
    }

    /// <param name="phase">In degrees, common to all that run.</param>
    public void Shake(float phase)
    {
        if (m_tkExchange != null) return;
        float swing = Maths.Sin(phase);
        Object.LocalPosition = _place + new Vector3(swing * MIXER_SHAKE_X, 0, 0);
        _juice.LocalScale = new(1, 1 + swing * JUICE_SHAKE_Y, 1);
    }

    public void Stop()
    {
        m_bShake = false;
        _juice.LocalScale = Vector3.One;
        if (m_tkExchange == null) Object.LocalPosition = _place;
    }
}
