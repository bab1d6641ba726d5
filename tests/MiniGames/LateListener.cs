using static Kelu.Tests.GuidesInSight;

namespace Kelu.Tests;

/// <summary>Does what the caption said a moment ago, and for as long as it stood.</summary>
/// <param name="secondsLate">As long as reading and reacting take.</param>
/// <param name="answer">What it does, in small steps.</param>
sealed class LateListener(string scene, float secondsLate, Action<LateListener> answer) : MiniGamePlayer
{
    readonly Queue<string> _said = [];

    public override string Scene => scene;

    /// <summary>The name of the tip that it obeys.</summary>
    public string Heard { get; private set; } = "nothing";

    public Hand Finger => Hand;

    public void Listen()
    {
        _said.Enqueue(Saying);
        if (_said.Count > secondsLate * qzSysDef._FPS_UPDATE) Heard = _said.Dequeue();
    }

    protected override void Play()
    {
        while (true) answer(this);
    }
}
