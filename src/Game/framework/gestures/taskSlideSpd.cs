namespace Kelu.Game;

/// <summary>Rates how fast a finger is dragging in this frame.</summary>
public sealed class taskSlideSpd : Component
{
    /// <summary>Below these lengths a drag is a twitch, slow, normal and fast: units of the design density a frame.</summary>
    public const int SPD_LEN_AVOID = 10, SPD_LEN_MIN = 30, SPD_LEN_NORMAL = 80, SPD_LEN_FAST = 120;

    int s_UseTouchDataNo;

    public static taskSlideSpd SetTask(SceneObject obj, int touchNo = 0) =>
        obj.Add(new taskSlideSpd { s_UseTouchDataNo = touchNo });

    public static eTPSPEED GetNowSpd(float squaredLength) =>
        TouchSpeeds.Rate(MathF.Sqrt(squaredLength), SPD_LEN_AVOID, SPD_LEN_MIN, SPD_LEN_NORMAL, SPD_LEN_FAST);

    public static eTPSPEED_SIMPLE GetNowSpd_Simple(eTPSPEED speed) => speed.Simplified();

    public void SetUseTouchDataNo(int touchNo) => s_UseTouchDataNo = touchNo;

    /// <summary>The squared length that the finger has covered in this frame; a touch begins with 0.</summary>
    public float GetNowSpdLength()
    {
        if (!qzInput.IsTpDat(s_UseTouchDataNo) || qzInput.IsTpDatJust(s_UseTouchDataNo))
            return 0;
        var way = TouchGeometry.Whole(qzInput.GetTpDat(s_UseTouchDataNo).Point)
            - TouchGeometry.Whole(qzInput.GetTpDatBf(s_UseTouchDataNo).Point);
        if (way == Vector2.Zero)
            return 0;
        float length = way.Length() / qzSysDef.qzCOUNT_UP();
        return length < SPD_LEN_AVOID ? SPD_LEN_AVOID * 0.5f : length * length;
    }

    public eTPSPEED GetNowSpd() => GetNowSpd(GetNowSpdLength());

    public eTPSPEED_SIMPLE GetNowSpd_Simple() => GetNowSpd().Simplified();

    public void Release() => Remove();
}
