/*
 * Copies a text template under a parent, writes an amount on it and slides it for CHANGE_ANIM_CNT
 * frames, as long as the counter's own pulse, before destroying it.
 */
namespace Kelu.Game;

/// <summary>The amount that floats off a coin counter: up for a gain, down for a price.</summary>
public sealed class task_DispCoin_NumAnim : Component
{
    const float DIV_Y_FONT_PLUS = 48, DIV_Y_FONT_MINUS = -48;

    int s_DispNum;
    float s_Cnt, s_StartY, s_Scale, s_PausePlusCnt;

    public static task_DispCoin_NumAnim SetInit(
        SceneObject template, SceneObject objOya, Vector3 vec3Pos, int iNum, float fScale, float fPausePlusCnt)
    {
        var number = template.Copy(objOya, copy => copy.SetLayerOfTree(objOya.Layer)).At(vec3Pos).Scaled(fScale, fScale, 1);
        task_DispCoin.ShowAmount(number.Get<qzFontText>()!, iNum);
        return number.Add(new task_DispCoin_NumAnim
        {
            s_DispNum = iNum,
            s_StartY = vec3Pos.Y,
            s_Scale = fScale,
            s_PausePlusCnt = fPausePlusCnt,
        });
    }

    protected override void OnUpdate()
    {
        float frames = task_DispCoin.CHANGE_ANIM_CNT;
        // Tested before counting, so the end position is reached in one update and the object goes
        // in the next.
        if (s_Cnt >= frames) Object.Destroy();
        s_Cnt = Math.Min(s_Cnt + task_DispCoin.FrameStep(s_PausePlusCnt), frames);
        float way = s_DispNum < 0 ? DIV_Y_FONT_MINUS : DIV_Y_FONT_PLUS;
        // Halfway through at scale 1, a gain is 24 above its start and a price 24 below.
        Object.LocalPosition = Object.LocalPosition with { Y = s_StartY + way * s_Scale * s_Cnt / frames };
    }
}
