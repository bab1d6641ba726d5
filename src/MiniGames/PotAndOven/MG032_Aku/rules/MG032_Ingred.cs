/*
 * Lets the food rise out of a flat disc and then turns its two layers for good. OnStarted begins
 * the rise, and OnUpdate waits for its end, releases the task and sets IsWait, which starts the
 * turning in that same update.
 */
namespace Kelu.MiniGames.MG032;

/// <summary>The food in the pot: it rises once, and then turns slowly.</summary>
sealed class MG032_Ingred : Component
{
    const float c_fRot_RollSpdMass = 0.1f, c_fRot_RollSpdFloat = 0.2f, c_fFrm_App = 15;

    public SceneObject m_objLinkedMass = null!, m_objLinkedFloat = null!;

    task_ModelCircleJump? _rise;

    public bool IsWait { get; private set; }

    protected override void OnStarted()
    {
        Object.LocalScale = new(1, 0, 1);
        _rise = task_ModelCircleJump.Entry(Object, Object.LocalPosition, 0, c_fFrm_App);
        _rise.SetScale(Vector3.One);
    }

    protected override void OnUpdate()
    {
        if (_rise?.IsEnd() == true)
        {
            _rise.Release();
            (_rise, IsWait) = (null, true);
        }
        if (!IsWait) return;

        Turn(m_objLinkedMass, c_fRot_RollSpdMass);
        Turn(m_objLinkedFloat, c_fRot_RollSpdFloat);
    }

    /// <summary>
    /// Repeat keeps the angle below 360; at 0.1 a count, the mass needs 3600 counts for one turn.
    /// </summary>
    static void Turn(SceneObject part, float speed) =>
        part.LocalAngles = new(0, Maths.Repeat(part.LocalAngles.Y + speed * qzSysDef.qzCOUNT_UP(), 360), 0);
}
