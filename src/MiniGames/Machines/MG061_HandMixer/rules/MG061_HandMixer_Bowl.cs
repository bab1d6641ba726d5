namespace Kelu.MiniGames.MG061;

/// <summary>Counts how close the bowl is to spilling, and lets it shake. Stirring adds to the count, and time calms it.</summary>
sealed class MG061_HandMixer_Bowl : Component
{
    const float DIV_HAND_MIXER_BOWL_WAVE_MIN = 0.2f, DIV_HAND_MIXER_BOWL_WAVE_DIV = 0.8f;

    float P_X_BOWL, s_BowlOutCnt, s_WaveCnt, s_BowlOutCntMax;

    /// <summary>1 is spilling over.</summary>
    public float Fullness => s_BowlOutCnt / s_BowlOutCntMax;

    /// <summary>It is about to spill. It must calm down by a whole stir, or the words about that would flicker.</summary>
    public bool IsAgitated { get; private set; }

    public static MG061_HandMixer_Bowl SetAdd(SceneObject obj) => obj.Add<MG061_HandMixer_Bowl>();

    public void SetBowlOutCntMax(float max) => s_BowlOutCntMax = max;

    public void SetBowlOutCnt(float count) => s_BowlOutCnt = count;

    public void SetAddBowlOutCnt(float add) => s_BowlOutCnt += add;

    public bool CheckBowlOut() => s_BowlOutCnt >= s_BowlOutCntMax;

    protected override void OnStarted() => P_X_BOWL = Object.LocalPosition.X;

    protected override void OnUpdate()
    {
        float step = qzSysDef.qzCOUNT_UP(), half = s_BowlOutCntMax / 2;
        s_WaveCnt = s_BowlOutCnt > 0 ? s_WaveCnt + step : 0;
        float amplitude = s_BowlOutCnt > half
            ? 2 * (DIV_HAND_MIXER_BOWL_WAVE_MIN + (s_BowlOutCnt - half) * DIV_HAND_MIXER_BOWL_WAVE_DIV / half)
            : DIV_HAND_MIXER_BOWL_WAVE_MIN;
        float shake = s_BowlOutCnt > 0 ? func_HeslipLocal.GetWaveMoveDiv(s_WaveCnt, amplitude) : 0;
        Object.LocalPosition = Object.LocalPosition.WithX(P_X_BOWL + shake);
        s_BowlOutCnt = MathF.Max(s_BowlOutCnt - step, 0);
        IsAgitated = Fullness > (IsAgitated ? 0.3f : 0.5f);
    }
}
