using static Kelu.MiniGames.MG117.INGRED_MOVE;

namespace Kelu.MiniGames.MG117;

/// <summary>Growing, leaving, and at rest.</summary>
enum INGRED_MOVE { NOBIRU, OUT, STOP }

/// <summary>A sheet that grows out of the machine, and slides away once it is cut off.</summary>
sealed class MG117_PastaMachine_Ingred : Component
{
    const float MAX_SIZE = 2;

    /// <summary>What was cut at the wrong moment ends up as a heap.</summary>
    const float CrumpledLength = 0.45f, CrumpledHeight = 5, CrumplingSeconds = 0.25f;

    public float s_MoveSizeSpd;

    INGRED_MOVE s_MoveFlag;
    float s_SpdX, s_EndX;

    public static MG117_PastaMachine_Ingred SetInit(SceneObject template, SceneObject parent, Vector3 place, float growth)
    {
        var sheet = template.Copy(parent, copy => (copy.LocalPosition, copy.LocalScale) = (place, new(0, 1, 1)));
        var task = sheet.Get<MG117_PastaMachine_Ingred>()!;
        task.s_MoveSizeSpd = growth;
        return task;
    }

    public float GetNowSize() => Object.LocalScale.X;

    public void SetStop() => s_MoveFlag = STOP;

    public void SetOut(float speed, float end, bool isCrumpled)
    {
        (s_MoveFlag, s_SpdX, s_EndX) = (OUT, speed, end);
        if (!isCrumpled) return;
        Tween.ScaleTo(Object, new(CrumpledLength * GetNowSize(), CrumpledHeight, 0.8f), CrumplingSeconds, Ease.OutBack);
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (s_MoveFlag == NOBIRU)
            Object.LocalScale = Object.LocalScale.WithX(Math.Min(GetNowSize() + s_MoveSizeSpd * frames, MAX_SIZE));
        else if (s_MoveFlag == OUT)
        {
            Object.LocalPosition += new Vector3(s_SpdX * frames, 0, 0);
            if (Object.LocalPosition.X <= s_EndX) Object.Destroy();
        }
    }
}
