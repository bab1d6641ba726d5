namespace Kelu.Game;

/// <summary>The mark of a bite that somebody at the table takes: it snaps open twice, then rests.</summary>
public sealed class Menu_RResult_Mask : Component
{
    const int FOOD_EAT_LOOP_MAX = 2;
    const float OpenSeconds = 0.1f, RelaxSeconds = 0.2f, RestingShare = 0.8f;

    Vector3 m_vec3Sca = Vector3.One;
    bool m_bSeOn, _isDone;
    int m_sCnt;

    /// <summary>A mark that isn't counted goes on snapping until it is released.</summary>
    public static SceneObject EntryMask_Se(
        SceneObject objMask_Prefab, SceneObject objFoodEat_Oya, Vector3 vec3Pos, Vector3 vec3Rot, Vector3 vec3Sca, bool bSeOn)
    {
        var mark = Placing.Copy<Menu_RResult_Mask>(objMask_Prefab, objFoodEat_Oya, vec3Pos);
        (mark.m_vec3Sca, mark.m_bSeOn) = (vec3Sca, bSeOn);
        (mark.Object.LocalAngles, mark.Object.LocalScale) = (vec3Rot, vec3Sca.WithY(0));
        return mark.Object;
    }

    public static void ReleaseMask(SceneObject objMask) => objMask.Destroy();

    public bool IsEnd() => _isDone;

    protected override void OnStarted() => StartRoutine(Snap());

    IEnumerator<Wait> Snap()
    {
        while (m_sCnt < FOOD_EAT_LOOP_MAX)
        {
            if (m_bSeOn) m_sCnt++;
            yield return ScaleTo(1, OpenSeconds);
            yield return ScaleTo(RestingShare, RelaxSeconds);
        }
        _isDone = true;
    }

    Wait ScaleTo(float share, float seconds)
    {
        Tween.ScaleTo(Object, new Axes(Y: share * m_vec3Sca.Y), seconds, Ease.InOutSine);
        return Wait.Seconds(seconds);
    }
}
