/*
 * Acts as a one-shot timer on a scene object of its own: SetInit stores the request, and OnUpdate
 * counts up to s_InCnt, destroys the timer's object and then applies the change to the splash.
 */
namespace Kelu.Game;

/// <summary>After a wait, moves a splash and turns it on, or turns it off.</summary>
public sealed class task_AfterSibukiPos : Component
{
    const int MAX_PART_NUM = 10;

    SceneObject? s_SibukiObj;
    float s_Cnt;
    float s_InCnt;
    Vector3 s_SibukiPos;
    bool s_PlayFlag;

    public static task_AfterSibukiPos SetInit(
        SceneObject? SibukiObj, SceneObject? ParentObj, Vector3 SibukiPos, bool PlayFlag, float InCnt) =>
        new SceneObject(nameof(task_AfterSibukiPos), ParentObj).Add(new task_AfterSibukiPos
        {
            s_SibukiObj = SibukiObj,
            s_SibukiPos = SibukiPos,
            s_PlayFlag = PlayFlag,
            s_InCnt = InCnt,
        });

    protected override void OnUpdate()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        if (s_Cnt < s_InCnt) return;
        // Comes before the null test, so the timer goes even when there is no splash to change.
        Object.Destroy();
        if (s_SibukiObj == null) return;
        // A limit of 0 particles is what turns the splash off; its position is then left alone.
        qzParticle.SetMaxParticlesNum(s_SibukiObj, s_PlayFlag ? MAX_PART_NUM : 0);
        if (s_PlayFlag) s_SibukiObj.LocalPosition = s_SibukiPos;
    }
}
