namespace Kelu.MiniGames.MG614;

enum MG614_GHOST_TYPE { NORMAL, PUMPKIN }

/// <summary>
/// A ghost that is after the sweets, or a pumpkin on the run. It is beaten when the light has been on it long enough.
/// </summary>
sealed class MG614_DefenceCandy_GhostTask : Component
{
    public const int I_SCORE_NUM = 200;

    const int I_PLUS_SCORE = 100;
    const float F_CHALLENGE_MAX = 240, F_GHOST_MAX_HP = 60, F_COLLIDER_RADIUS = 20, VEC_SCA_GHOST = 0.5f;

    /// <summary>While the light is on it, it trembles and flickers.</summary>
    const float F_GHOST_HIT_ANIM = 2, F_SCA_HIT_ANIM_MIN = 0.9f, BlinkFrames = 8, Faintest = 0.55f;

    /// <summary>What it turns into by and by while the light is on it.</summary>
    static readonly Color Lit = Palette.Rgb(0x8FF0C8);

    /// <summary>It turns only so far from the player, who shall see its face.</summary>
    const float MostTurn = 48;

    /// <summary>Above the ghost's head.</summary>
    static readonly Vector3 VEC_POS_ON_CANDY = new(0, 30, 0);

    MG614_DefenceCandy_GhostMoveTask m_tkMove = null!;
    LivingModel _figure = null!;
    SceneObject? m_objCandy;
    SceneObject _looks = null!;
    MeshRenderer[] _renderers = [];
    float m_GhostHP, m_fChallengeCnt, _touchedFrames, _shownAlpha = -1;
    bool m_breturn;

    public MG614_GHOST_TYPE m_eType { get; private init; }

    /// <summary>The light is on it.</summary>
    public bool m_bIsTouch { get; private set; }

    public bool m_IsDown => m_GhostHP >= F_GHOST_MAX_HP;

    /// <summary>Its defeat has been counted, and it vanishes.</summary>
    public bool m_bIsAnim { get; private set; }

    public bool IsGone => m_tkMove.IsEnd;

    public bool IsLeaving => m_tkMove.m_bReturn;

    /// <summary>Where a hand may point without hiding a face; only ghosts have one.</summary>
    public SceneObject Belly { get; private init; } = null!;

    /// <summary>Where the light must be held.</summary>
    public Vector3 Middle => Object.PointToWorld(GhostArt.Middle);

    public static MG614_DefenceCandy_GhostTask BuildGhost(
        SceneObject parent, Vector3 start, Vector3 basket, int number, float wait)
    {
        var root = BuildRoot(parent, "Ghost", start);
        var looks = root.AddChild("Looks");
        return root.Add(new MG614_DefenceCandy_GhostTask
        {
            m_eType = MG614_GHOST_TYPE.NORMAL, Belly = root.AddChild("Belly", GhostArt.Belly),
            _looks = looks, _figure = GhostArt.Build(looks, number),
            m_tkMove = MG614_DefenceCandy_GhostMoveTask.UTurn(root, basket, wait),
        }).Collected();
    }

    public static MG614_DefenceCandy_GhostTask BuildPumpkin(SceneObject parent, Vector3 start, Vector3 goal)
    {
        var root = BuildRoot(parent, "Pumpkin", start);
        var looks = root.AddChild("Looks");
        return root.Add(new MG614_DefenceCandy_GhostTask
        {
            m_eType = MG614_GHOST_TYPE.PUMPKIN, _looks = looks, _figure = PumpkinArt.Build(looks),
            m_tkMove = MG614_DefenceCandy_GhostMoveTask.Cross(root, goal),
        }).Collected();
    }

    /// <param name="canBeHit">Whether the light can do anything to it now.</param>
    public void Run(bool canBeHit)
    {
        m_tkMove.Run();
        if (!m_bIsAnim)
        {
            float frames = qzSysDef.qzCOUNT_UP();
            m_fChallengeCnt = MathF.Min(m_fChallengeCnt + frames, F_CHALLENGE_MAX);
            TakeLight(canBeHit && qzCommon.chkTPcell_Camera(Object, SceneCameras.Main), frames);
            FacePlayer();
        }
        Show();
    }

    /// <summary>Whether it has just turned back from the sweets.</summary>
    public bool IsTurn()
    {
        if (m_breturn || !IsLeaving) return false;
        _figure.Do(Gesture.Cheer, Mood.Cheeky, seconds: 10);
        return m_breturn = true;
    }

    /// <summary>
    /// Its points, more of them the sooner it is beaten. Those of the combo are for who hasn't got a sweet yet.
    /// </summary>
    public void GetScorePoint()
    {
        bool isInTime = !IsLeaving;
        MG_NumberScore.AddScore(isInTime ? task_ChallengeCombo.GetNowScore(I_SCORE_NUM, -1) : I_SCORE_NUM);
        if (isInTime) task_ChallengeCombo.AddComboNum(false);
        MG_NumberScore.AddScore((int)((1 - m_fChallengeCnt / F_CHALLENGE_MAX) * I_PLUS_SCORE));
    }

    public void SetStartAnim()
    {
        m_bIsAnim = true;
        _looks.LocalScale = Vector3.One;
        _figure.Do(Gesture.Startle, Mood.Surprised, seconds: 2);
        m_tkMove.Vanish();
    }

    /// <summary>Takes a sweet, which flies from the basket onto its head.</summary>
    public void Take(SceneObject candy)
    {
        const float Height = 20, Frames = 30;
        m_objCandy = candy;
        candy.SetParent(Object);
        task_ModelCircleJump.Entry(candy, VEC_POS_ON_CANDY, Height, Frames, in_bAutoRelease: true);
    }

    /// <summary>The sweet that it carried off, if it had one.</summary>
    public SceneObject? GiveBack()
    {
        if (m_objCandy is { } candy) Paint(candy, alpha: 1);
        var carried = m_objCandy;
        m_objCandy = null;
        return carried;
    }

    static SceneObject BuildRoot(SceneObject parent, string name, Vector3 start)
    {
        var root = parent.AddChild(name, start).Scaled(VEC_SCA_GHOST);
        root.Add(new SphereCollider { Radius = F_COLLIDER_RADIUS, Center = GhostArt.Middle });
        return root;
    }

    MG614_DefenceCandy_GhostTask Collected()
    {
        _renderers = [.. _looks.GetAllInTree<MeshRenderer>(includeInactive: true)];
        FacePlayer();
        Show();
        return this;
    }

    void TakeLight(bool isTouched, float frames)
    {
        if (isTouched != m_bIsTouch)
        {
            m_bIsTouch = isTouched;
            _touchedFrames = 0;
            _figure.Do(isTouched ? Gesture.Startle : Gesture.Rest, isTouched ? Mood.Surprised : Mood.Happy, seconds: 2);
            _looks.LocalScale = Vector3.One;
        }
        if (!isTouched) return;
        m_GhostHP += frames;
        _touchedFrames += frames;
        float tremble = (int)(_touchedFrames / F_GHOST_HIT_ANIM) % 2 == 0 ? 1 : F_SCA_HIT_ANIM_MIN;
        _looks.LocalScale = new(tremble);
    }

    void FacePlayer()
    {
        float yaw = Maths.DeltaAngle(0, Object.LocalAngles.Y);
        _looks.LocalAngles = new(0, Math.Clamp(yaw, -MostTurn, MostTurn) - yaw, 0);
    }

    void Show()
    {
        float alpha = m_tkMove.Alpha;
        if (m_bIsTouch && !m_bIsAnim)
            alpha *= float.Lerp(1, Faintest, 0.5f - 0.5f * Maths.Cos(360 * _touchedFrames / BlinkFrames));
        if (alpha == _shownAlpha) return;
        _shownAlpha = alpha;
        var color = Color.Lerp(Color.White, Lit, m_bIsAnim ? 0 : MathF.Min(m_GhostHP / F_GHOST_MAX_HP, 1)).WithAlpha(alpha);
        foreach (var renderer in _renderers) renderer.Material.Color = color;
        if (m_objCandy != null) Paint(m_objCandy, alpha);
    }

    static void Paint(SceneObject candy, float alpha) =>
        candy.GetInTree<MeshRenderer>()!.Material.Color = Color.White.WithAlpha(alpha);
}
