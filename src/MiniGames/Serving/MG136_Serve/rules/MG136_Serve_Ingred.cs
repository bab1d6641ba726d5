namespace Kelu.MiniGames.MG136;

/// <summary>A plate of rice that asks for one to three units of curry.</summary>
sealed class MG136_Serve_Ingred : Component
{
    const float SHADOW_ALPHA = 0.5f, SecondsAUnit = 0.2f;

    /// <summary>Until the first of what is poured reaches the plate.</summary>
    const float SecondsToFall = 0.3f;

    /// <summary>The curry on the plate, and how much it would be with what is in the ladle.</summary>
    public CurryPool p_IngredObj_Main = null!, p_IngredObj_Shadow = null!;

    MG136_Serve_Ingred_Blink? s_BlinkTask;

    public int s_AnsIngredNum { get; private set; }

    public int s_NowIngredNum { get; private set; }

    /// <summary>All that was poured has arrived.</summary>
    public bool s_IngredAnimEndFlag => p_IngredObj_Main.Amount >= s_NowIngredNum;

    /// <summary>An empty one, with a new wish.</summary>
    public void Reset()
    {
        s_AnsIngredNum = Chance.Range(1, MG136_Serve.SERVE_KIND_NUM + 1);
        s_NowIngredNum = 0;
        p_IngredObj_Main.Amount = 0;
        SetIngredShadow(0);
    }

    /// <summary>Shows what is asked for, though only once it is told to start.</summary>
    public void SetBlinkAnim(bool shown)
    {
        if (s_BlinkTask != null) s_BlinkTask.Object.Destroy();
        s_BlinkTask = shown ? MG136_Serve_Ingred_Blink.SetInit(Object, s_AnsIngredNum) : null;
    }

    public void SetBlinkAnimStart() => s_BlinkTask?.AnimStart();

    /// <summary>
    /// What was shown as a preview arrives, most of it while the ladle is still tipped. Both at once would flicker.
    /// </summary>
    /// <param name="pouring">The seconds for which it runs out of the ladle.</param>
    public void SetIngredInAnim(int units, float pouring)
    {
        int before = s_NowIngredNum;
        s_NowIngredNum = Math.Min(before + units, CurryPool.TooMuch);
        // What runs over the rim takes longer.
        float over = Math.Max(s_NowIngredNum - MG136_Serve.SERVE_KIND_NUM, 0), falling = Math.Min(SecondsToFall, pouring);
        float seconds = pouring - falling + SecondsAUnit * (s_NowIngredNum - before + over);
        After(falling, () =>
        {
            SetIngredShadow(0);
            Tween.Value(Object, before, s_NowIngredNum, seconds, Ease.OutQuad, amount => p_IngredObj_Main.Amount = amount);
        });
    }

    /// <summary>Shows it with so much curry at once.</summary>
    public void Serve(int units)
    {
        p_IngredObj_Main.Amount = s_NowIngredNum = units;
        SetIngredShadow(0);
    }

    public void SetIngredShadow(int units)
    {
        p_IngredObj_Shadow.Object.Active = units > s_NowIngredNum;
        p_IngredObj_Shadow.Amount = Math.Min(units, CurryPool.TooMuch);
    }

    protected override void OnCreated()
    {
        var preview = p_IngredObj_Shadow.Object.WithoutShadow();
        qzModel_Material.SetShaderAuto_Alpha(preview, qzShader.GetShader(eSHADER_TYPE_DEF.eQZ_UNLIT_TRANSPARENT));
        qzModel_Material.SetAlpha_AllRendersEx(preview, SHADOW_ALPHA);
        Reset();
    }
}
