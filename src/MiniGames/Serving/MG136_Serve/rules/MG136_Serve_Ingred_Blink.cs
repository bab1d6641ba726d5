namespace Kelu.MiniGames.MG136;

/// <summary>The mark on a plate that shows three times how much curry is asked for.</summary>
sealed class MG136_Serve_Ingred_Blink : Component
{
    const int ANIM_PLAY_MAX = 3;
    const float DISP_CNT = 30;

    SceneObject p_AnimModel = null!;
    bool s_StartFlag;
    int s_AnimPlayNum;
    float s_Cnt;

    public static MG136_Serve_Ingred_Blink SetInit(SceneObject dish, int units)
    {
        var ring = CurryPool.Ring(dish, units).Hidden();
        return ring.Parent!.Add(new MG136_Serve_Ingred_Blink { p_AnimModel = ring });
    }

    public void AnimStart()
    {
        s_StartFlag = true;
        Flash();
    }

    protected override void OnUpdate()
    {
        if (!s_StartFlag || !FrameCounter.Reaches(ref s_Cnt, DISP_CNT)) return;
        s_Cnt = 0;
        if (p_AnimModel.Active) p_AnimModel.Active = false;
        else if (s_AnimPlayNum < ANIM_PLAY_MAX) Flash();
    }

    void Flash()
    {
        s_AnimPlayNum++;
        p_AnimModel.Active = true;
        SoundManager.playSEone(SE.CLOSE_GARDEN_POINT);
    }
}
