namespace Kelu.MiniGames.MG341;

/// <summary>A segment of the long pan, with nine holes. It slides on by one line at a time.</summary>
sealed class MG341_TakoyakiIn_Plate : Component
{
    /// <summary>Rises only while the segment is in sight.</summary>
    public eff_PT_MGNormalSmoke Smoke = null!;

    float s_MoveCntMax, s_OneMoveDiv, s_BaseX, s_Cnt;
    bool s_MoveStartFlag;

    public static MG341_TakoyakiIn_Plate SetInit(
        SceneObject in_PlateData, SceneObject in_OyaObj, Vector3 in_Pos, float in_MoveCntMax)
    {
        var plate = in_PlateData.Copy(in_OyaObj).Add(new MG341_TakoyakiIn_Plate { s_MoveCntMax = in_MoveCntMax });
        plate.s_OneMoveDiv = plate.GetPosObj(0).Position.X - plate.GetPosObj(3).Position.X;
        plate.Object.At(in_Pos);
        return plate;
    }

    public SceneObject GetPosObj(int in_PointNo) =>
        Object.Child($"{eRES_TOOL_COMMON.tool_takoyaki_00}/pos_food_{in_PointNo:00}")!;

    public void MoveStart() => (s_Cnt, s_BaseX, s_MoveStartFlag, Object.Moving) = (0, Object.LocalPosition.X, true, true);

    protected override void OnUpdate()
    {
        if (!s_MoveStartFlag) return;
        s_Cnt = MathF.Min(s_Cnt + qzSysDef.qzCOUNT_UP(), s_MoveCntMax);
        Object.LocalPosition = Object.LocalPosition with { X = s_BaseX + s_OneMoveDiv * s_Cnt / s_MoveCntMax };
        s_MoveStartFlag = Object.Moving = s_Cnt < s_MoveCntMax;
    }
}
