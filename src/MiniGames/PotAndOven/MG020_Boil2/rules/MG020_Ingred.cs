using static Kelu.MiniGames.MG020.MG020_Ingred.Step;

namespace Kelu.MiniGames.MG020;

/// <summary>
/// The contents of the pot. They rise or drop into it, turn when stirred, foam up with the heat, and end well or burnt.
/// </summary>
sealed class MG020_Ingred : Component
{
    internal enum Step { PreWait, WaitChgColor, PreWaitFall, Rolling, Scorch, PreComplete, Complete, End }

    const float c_fFrm_App = 30, c_fFrm_Float = 30, c_fSpdNorDec = 0.1f;
    const float LeafFall = 3, FallSpeed = 100, ColorFrames = 60, ScorchFrames = 110, CompleteFrames = 30;

    public Liquid Surface = null!;
    public Floating Pieces = null!;

    /// <summary>The leaves that come with an ingredient.</summary>
    public Dictionary<IN_INGRED_TYPE, SceneObject[]> Herbs = [];

    /// <summary>How full the vessel is at rest, and how much higher the boiling food rises.</summary>
    public float Level, Swell;

    /// <summary>Chocolate drops in; everything else is in the pot already.</summary>
    public bool DropsIn;

    /// <summary>What happens to the pieces: how small they get, and the colour that they take on.</summary>
    public float LastSize = 1;
    public Color LastTint = Color.White;
    public Material PieceLook = null!;

    readonly StirredSpin _spin = new();
    Step m_iProc;
    float m_fNowNor, _filled, _shown, _lastScorch;
    Color _firstTint;

    /// <summary>How far the cooking has come, from 0 to 1.</summary>
    public float Progress { get; set; }

    /// <summary>The colour changes with the first ingredient.</summary>
    public bool ChangesColor { get; set; }

    public bool IsProcRoll => m_iProc == Rolling;

    public bool IsProcEnd => m_iProc == End;

    bool IsBurning => m_iProc is Scorch or End;

    /// <summary>The first ingredient is in.</summary>
    public void SetChgFirst()
    {
        if (m_iProc == PreWait) m_iProc = ChangesColor ? WaitChgColor : DropsIn ? PreWaitFall : Rolling;
    }

    /// <summary>So much of an ingredient has been poured that it arrives.</summary>
    public void TakeIn(IN_INGRED_TYPE ingredient)
    {
        foreach (var leaf in Herbs.GetValueOrDefault(ingredient, []))
        {
            if (leaf.Active) continue;
            leaf.Active = true;
            Pieces.Drop(leaf, LeafFall);
        }
    }

    public void AddSpeed(float amount) => _spin.AddSpeed(amount);

    /// <summary>How high the heat drives the food, from 0 to 1.</summary>
    public void SetFloat(float share) => m_fNowNor = share;

    /// <summary>The burn begins.</summary>
    /// <param name="last">1 for all black.</param>
    public void SetProcForceFloat(float last) => (m_iProc, _lastScorch) = (Scorch, last);

    public void SetPreComplete() => m_iProc = PreComplete;

    protected override void OnStarted()
    {
        _firstTint = PieceLook.Color;
        if (DropsIn) FallIntoPicture.Entry(Pieces.Object, FallSpeed);
    }

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        if (frames == 0) return;

        if (!DropsIn) _filled = MathF.Min(_filled + frames / c_fFrm_App, 1);
        else if (m_iProc > PreWait) _filled = MathF.Min(_filled + frames / c_fFrm_Float, 1);
        m_iProc = m_iProc switch
        {
            WaitChgColor => ChangeColor(frames),
            PreWaitFall when _filled >= 1 => Rolling,
            Scorch => Burn(frames),
            PreComplete => WindBack(frames),
            _ => m_iProc,
        };
        if (m_iProc is Rolling or PreComplete or Complete) _spin.Turn(Surface.Object);
        Show(frames);
    }

    Step ChangeColor(float frames)
    {
        Surface.Stage = MathF.Min(Surface.Stage + frames / ColorFrames, 1);
        return Surface.Stage >= 1 ? Rolling : WaitChgColor;
    }

    Step Burn(float frames)
    {
        Surface.Scorch += _lastScorch * frames / ScorchFrames;
        return Surface.Scorch >= _lastScorch ? End : Scorch;
    }

    Step WindBack(float frames)
    {
        m_fNowNor = MathF.Max(m_fNowNor - c_fSpdNorDec * frames, 0);
        return m_fNowNor > 0 ? PreComplete : Complete;
    }

    void Show(float frames)
    {
        Surface.Fill = _filled * (Level + Swell * m_fNowNor);
        Surface.Foam = IsBurning ? 0 : 0.75f * m_fNowNor;
        Surface.Boil = IsBurning || m_iProc < Rolling ? 0 : 0.15f + 0.85f * m_fNowNor;
        if (m_iProc is not (Rolling or PreComplete or Complete)) return;

        // The colours after the first change come with the cooking, and the last of them with the finishing touch.
        _shown = Maths.MoveTowards(_shown, m_iProc == Complete ? 1 : 0.85f * Progress, frames / CompleteFrames);
        int first = ChangesColor ? 1 : 0;
        Surface.Stage = first + _shown * (Surface.Looks.Count - 1 - first);
        PieceLook.Color = _firstTint * Color.Lerp(Color.White, LastTint, _shown);
        foreach (var piece in Pieces.Object.Children) piece.LocalScale = Vector3.One * float.Lerp(1, LastSize, _shown);
    }
}
