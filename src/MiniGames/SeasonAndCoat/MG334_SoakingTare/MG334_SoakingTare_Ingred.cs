namespace Kelu.MiniGames.MG334;

enum SOAKING_TARE_INGRED_STATUS { NONE, HALF, OK }

/// <summary>A piece on the skewer. The deeper it is in the sauce, the more of it is coated; then it drips.</summary>
sealed class MG334_SoakingTare_Ingred : Component
{
    const float SOAKING_TARE_EFFECT_CNT = 30, p_DivTareEffectX = 1.6f, p_TareEffectZ = 1.5f;

    /// <summary>In so many steps it gets its coat.</summary>
    const int p_PicChangeMax = 3;

    SceneObject s_SuimenObj = null!, s_WorldObj = null!, s_RippleData = null!;
    float s_WaterY, s_Cnt;
    int s_PutNum = 1;
    SOAKING_TARE_INGRED_STATUS s_StatusFlag;
    bool _isCoated, _hasTouched;

    /// <param name="level">The height of the sauce.</param>
    /// <param name="surface">Bears the ripples.</param>
    /// <param name="world">Bears the drips.</param>
    public static MG334_SoakingTare_Ingred SetInit(
        SceneObject template, SceneObject place, float level, SceneObject surface, SceneObject world)
    {
        var piece = template.Copy(place).At(0, 0, 0);
        return piece.Add(new MG334_SoakingTare_Ingred
        {
            s_WaterY = level,
            s_SuimenObj = surface,
            s_WorldObj = world,
            s_RippleData = effPT_Ripple_EX.Load(eEFF_RIPPLE_TYPE._00_00)!,
        });
    }

    public bool CheckOK() => s_StatusFlag == SOAKING_TARE_INGRED_STATUS.OK;

    /// <summary>Before another descent. It keeps the coat that it has.</summary>
    public void SetCommandReset() => (s_StatusFlag, _hasTouched) = (SOAKING_TARE_INGRED_STATUS.NONE, false);

    public void Release() => Object.Destroy();

    protected override void OnUpdate()
    {
        float lowest = Object.Position.Y - Skewers.HalfLength, height = 2 * Skewers.HalfLength;
        if (_isCoated) Drip(lowest);
        if (!_hasTouched && lowest <= s_WaterY)
        {
            _hasTouched = true;
            SoundManager.playSE(SE.SE_KYOTSU_IRERU_MIZU);
            effPT_Ripple_EX.Entry(s_RippleData, s_SuimenObj, eEFF_RIPPLE_TYPE._00_00, Vector3.Zero);
        }

        if (!CheckOK() && s_WaterY >= lowest + height * s_PutNum / p_PicChangeMax) Coat();
    }

    void Coat()
    {
        Skewers.Coat(Object, (float)s_PutNum / p_PicChangeMax);
        bool isWhole = s_PutNum == p_PicChangeMax;
        s_StatusFlag = isWhole ? SOAKING_TARE_INGRED_STATUS.OK : SOAKING_TARE_INGRED_STATUS.HALF;
        if (isWhole) _isCoated = true;
        else s_PutNum++;
    }

    void Drip(float lowest)
    {
        if (!FrameCounter.Reaches(ref s_Cnt, SOAKING_TARE_EFFECT_CNT) || lowest <= s_WaterY) return;
        var place = Object.Position + new Vector3(Chance.Range(-p_DivTareEffectX, p_DivTareEffectX), 0, p_TareEffectZ);
        Crock.Splash(s_WorldObj, eEFF_SIBUKI_TYPE._18_00, place);
    }
}
