namespace Kelu.MiniGames.MG112;

/// <summary>What was poured in one frame, on its way into the mould.</summary>
sealed class MG112_DrainPut_WaterInFunc : Component
{
    float s_Cnt, s_EndCnt, s_PlusWaterNum;

    public static void Init(SceneObject holder, float amount, float frames) =>
        holder.Add(new MG112_DrainPut_WaterInFunc { s_PlusWaterNum = amount, s_EndCnt = frames });

    protected override void OnUpdate()
    {
        if (!FrameCounter.Reaches(ref s_Cnt, s_EndCnt)) return;
        Object.Parent!.Get<MG112_DrainPut>()!.PlusWaterInNum(s_PlusWaterNum);
        Remove();
    }
}
