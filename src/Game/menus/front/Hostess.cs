using Body = Kelu.Game.eKELU_ANIM_BODY_DEF;
using Eye = Kelu.Game.eKELU_ANIM_EYE_DEF;
using Mouth = Kelu.Game.eKELU_ANIM_MOUTH_DEF;

namespace Kelu.Game;

/// <summary>Keeps Kelu lively beside a menu: she greets, points at its buttons and cheers the player on.</summary>
sealed class Hostess : Component
{
    static readonly (Body Body, Eye Eye, Mouth Mouth, float Seconds)[] Round =
    [
        (Body.RESULT_VERYGOOD, Eye.RECOVRY_SUCCESS, Mouth.RESULT_VERYGOOD, 2.2f),
        (Body.WAIT_MG, Eye.NORMAL, Mouth.RESULT_GOOD, 4),
        (Body.WAIT, Eye.NORMAL, Mouth.NORMAL, 4),
        (Body.SINGLE_GOOD, Eye.RECOVRY_SUCCESS, Mouth.RESULT_GOOD, 2.5f),
        (Body.WAIT, Eye.RESULT_GOOD, Mouth.NORMAL, 4),
    ];

    int _next;
    float _secondsLeft;

    // She points with her left hand, and the buttons are on her right.
    protected override void OnCreated() => Object.LocalScale *= new Vector3(-1, 1, 1);

    protected override void OnUpdate()
    {
        _secondsLeft -= Time.Delta;
        if (_secondsLeft > 0) return;
        var pose = Round[_next++ % Round.Length];
        Object.Get<keluControl>()!.SetAnim_KeluControl(pose.Body, pose.Eye, pose.Mouth);
        _secondsLeft = pose.Seconds;
    }
}
