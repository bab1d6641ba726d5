using static Kelu.Game.TOOL_HANDMIXER_SWITCH_;

namespace Kelu.MiniGames.MG061;

/// <summary>
/// What is whipped in one variant, and what comes into the bowl before that. While the mixer runs it turns, and hops at full
/// speed.
/// </summary>
sealed class MG061_HandMixer_Ingred : Component
{
    const float FIRST_SUIMEN_OUT_CNT = 30, HAND_MIXER_WATER_MOVE_CNT = 30, DIV_Y_HAND_MIXER_WATER_MOVE = 1;
    const float HAND_MIXER_MAIN_ROLL_SPD_JYAKU = 30, HAND_MIXER_MAIN_ROLL_SPD_KYOU = 60;

    /// <summary>The bubbles that come before the folds.</summary>
    const float MostFoam = 0.32f;

    /// <summary>As high as it can hop without leaving the bowl.</summary>
    const float Brimful = 0.87f;

    /// <summary>Strewn over the contents. A single heap in the middle would look like a breast.</summary>
    const int Heaps = 7;
    const float HeapRadius = 1.9f, HeapsSpread = 5.8f;

    /// <summary>It shows what is in the bowl at first, then all of it mixed, and whipped at last.</summary>
    public Liquid p_ModelData = null!;

    public SceneObject p_BowlData = null!;

    /// <summary>Poured in one after another at the start.</summary>
    public SceneObject[] p_InIngredData = [];

    public eEFF_SIBUKI_COLOR p_SibukiColor;
    public BICHA_TYPE_ p_BichaType;

    /// <summary>The colour of what is poured in last, if that is a powder.</summary>
    public Color? Powder;

    /// <summary>A larger bowl, of ice water, into which the bowl is put.</summary>
    public SceneObject? p_StartBowl;

    /// <summary>How much higher the bowl stands in that.</summary>
    public float p_MainSetY;

    TOOL_HANDMIXER_SWITCH_ s_PowerNo;
    float s_WaveCnt, _emptyFill;
    bool _isMixed;
    PowderHeap[] _heaps = [];

    /// <summary>How far it is whipped, from 0 to 1.</summary>
    public float Whipped { get; set; }

    /// <summary>How high the contents climb the bowl: at 1 nearly to its rim.</summary>
    public float Rising { get; set; }

    public bool CheckIsStartBowl() => p_StartBowl != null;

    /// <summary>The first ingredient takes up the last, but powder lies on it until the beaters turn.</summary>
    /// <param name="poured">How much of it has landed.</param>
    public void Receive(float poured)
    {
        if (Powder is not { } color)
        {
            _isMixed = true;
            return;
        }

        if (_heaps.Length == 0)
        {
            var surface = p_ModelData.Object.AddChild("Heaps", new(0, p_ModelData.HeightAt(0, 0) - 0.2f, 0));
            _heaps = [.. Enumerable.Range(0, Heaps).Select(i => PowderHeap.Build(
                surface.AddChild("Heap", Shape.Spread(i, Heaps, HeapsSpread)), color,
                HeapRadius * (1 - 0.4f * Shape.Jitter(i))))];
        }

        SetHeaps(poured);
    }

    public void SetSiwtchNo(TOOL_HANDMIXER_SWITCH_ power) => s_PowerNo = power;

    protected override void OnCreated() => _emptyFill = p_ModelData.Fill;

    protected override void OnUpdate()
    {
        float step = qzSysDef.qzCOUNT_UP();
        if (_heaps.Length > 0 && s_PowerNo != OFF) _isMixed = true;
        if (_isMixed) SetHeaps(1 - 3 * p_ModelData.Stage);
        p_ModelData.Stage = Maths.MoveTowards(p_ModelData.Stage, _isMixed ? 1 + Whipped : 0, step / FIRST_SUIMEN_OUT_CNT);
        p_ModelData.Fill = float.Lerp(_emptyFill + 0.06f * Math.Min(p_ModelData.Stage, 1) + 0.22f * Whipped, Brimful, Rising);
        p_ModelData.Foam = MostFoam * Maths.SmoothStep(0, 0.1f, Whipped) * (1 - Maths.SmoothStep(0.2f, 0.5f, Whipped));
        float turn = s_PowerNo switch { ON_B => HAND_MIXER_MAIN_ROLL_SPD_JYAKU, ON_R => HAND_MIXER_MAIN_ROLL_SPD_KYOU, _ => 0 };
        p_ModelData.Object.LocalAngles += new Vector3(0, turn * step, 0);
        Object.LocalPosition = Object.LocalPosition.WithY(Hop(step));
    }

    void SetHeaps(float amount) => Array.ForEach(_heaps, heap => heap.Amount = amount);

    /// <summary>At low speed a hop that has begun is finished.</summary>
    float Hop(float step)
    {
        if (s_PowerNo == OFF) return 0;
        if (s_PowerNo == ON_R || s_WaveCnt > 0) s_WaveCnt += step;
        if (s_WaveCnt >= HAND_MIXER_WATER_MOVE_CNT) s_WaveCnt = s_PowerNo == ON_R ? s_WaveCnt % HAND_MIXER_WATER_MOVE_CNT : 0;
        return DIV_Y_HAND_MIXER_WATER_MOVE * Maths.Sin(180 * s_WaveCnt / HAND_MIXER_WATER_MOVE_CNT);
    }
}
