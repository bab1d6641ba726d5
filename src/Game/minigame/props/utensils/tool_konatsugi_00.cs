/*
 * Tips the dispenser and ties a stream of batter to that motion. SetInAnim starts the animation,
 * and once OnUpdate sees its end it calls SetOneWoter and returns to WAIT. The next update in WAIT
 * sets the new stream flowing. SetReturnAnim stops and lets go of the stream at once. SetWater has
 * to supply a template before the tipping ends, or no stream appears.
 */
namespace Kelu.Game;

public enum MOVE_KONATSUGI { WAIT, IN_MOVE, RETURN_MOVE }

/// <summary>A batter dispenser: it tips, and then a stream runs until it goes back.</summary>
public sealed class tool_konatsugi_00 : Component
{
    const float WATER_PART_RY = 90;

    /// <summary>Where the stream comes out.</summary>
    public SceneObject pEffectPosObj = null!;

    public SceneObject? s_WaterData;

    MOVE_KONATSUGI s_MoveFlag;
    effPT_Water_EX? s_WaterObj;
    /// <summary>
    /// True between the making of a stream and the update that plays it.
    /// </summary>
    bool _waits;
    func_SaveAnimID _animations = null!;

    public static tool_konatsugi_00? GetComponentSub(SceneObject obj) => obj.Get<tool_konatsugi_00>();

    public SceneObject GetEffectPosObj() => pEffectPosObj;

    public void SetWater(SceneObject? template) => s_WaterData = template;

    public void SetInAnim()
    {
        Pour(speed: 1);
        s_MoveFlag = MOVE_KONATSUGI.IN_MOVE;
    }

    public void SetReturnAnim()
    {
        // At speed 0 the animation does not advance, so the dispenser is not seen to tip again.
        Pour(speed: 0);
        s_WaterObj?.SetStopRelease();
        (s_WaterObj, _waits, s_MoveFlag) = (null, false, MOVE_KONATSUGI.RETURN_MOVE);
    }

    /// <summary>Lets a stream run without end, from the next frame on if there is none yet.</summary>
    public void SetOneWoter()
    {
        // An existing stream is kept, so repeated calls do not pile up streams.
        if (s_WaterObj == null && s_WaterData != null)
        {
            var stream = effPT_Water_EX.Entry(
                s_WaterData, pEffectPosObj, default, eEFF_WATER_COLOR.CORN, eEFF_WATER_MOVE_PAT.FALL_CURVE, Vector3.Zero, false);
            // Held still while it is turned into place; OnUpdate plays it later because _waits is
            // set.
            qzParticle.Stop(stream.Turned(0, WATER_PART_RY, 0));
            (s_WaterObj, _waits) = (stream.Get<effPT_Water_EX>(), true);
        }
        s_WaterObj?.SetStopFrame(0);
    }

    protected override void OnStarted() => _animations ??= func_SaveAnimID.GetObj(Object)!;

    protected override void OnUpdate()
    {
        if (s_MoveFlag == MOVE_KONATSUGI.WAIT)
        {
            if (_waits) qzParticle.Play(s_WaterObj?.Object);
            _waits = false;
        }
        else if (s_MoveFlag == MOVE_KONATSUGI.RETURN_MOVE) s_MoveFlag = MOVE_KONATSUGI.WAIT;
        else if (qzModelAnim_Mecanim.IsEnd(_animations.GetModelAnimator(), 0))
        {
            SetOneWoter();
            s_MoveFlag = MOVE_KONATSUGI.WAIT;
        }
    }

    void Pour(float speed)
    {
        // Fetched here too, since a caller may ask for a pour before OnStarted has run.
        _animations ??= func_SaveAnimID.GetObj(Object)!;
        _animations.Play(0);
        qzModelAnim_Mecanim.SetSpeed(_animations.GetModelAnimator(), speed);
    }
}
