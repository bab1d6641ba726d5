namespace Kelu.MiniGames.MG610;

/// <summary>
/// A box with seven coloured pots for flowers. It hops in, slides along the counter as long as it is being filled, and hops out.
/// Its game runs it frame by frame.
/// </summary>
sealed class MG610_Candy_task_Box : Component
{
    const float F_LIMIT_MOVE = 40.5f, F_TIME_MOVE_BOX = 900, F_MOVE_WIDTH = 60, F_MOVE_HEIGHT = 10, F_MOVE_TIME = 20;
    const float F_TIME_BOFUN = 0.1f, F_TIME_GUSHA = 30;

    static readonly Vector3 VEC_POS_BOX = new(-32, 0, 0), VEC_POS_SHAKE = new(3, 0, 0);
    static readonly Vector3 VEC_SCA_BOFUN_FIRST = new(1.1f, 0.9f, 1.1f), VEC_SCA_BOFUN_LAST = new(0.8f, 1.2f, 0.8f);
    static readonly Vector3 PopFrom = new(0.9f, 1.1f, 0.9f);

    /// <summary>On the counter, away from the flowers and the next box.</summary>
    static readonly Vector3 StarBounce = new(-130, 15, 0);

    SceneObject m_objChild = null!;
    Plate[] m_classPlateArray = [];
    MG_IngredMove? m_compMove;
    task_Bofun? m_compBofun;
    eff_Gusha? m_compGusha;
    float m_fMoveTime;
    bool m_bIsMoveOn;

    /// <summary>It has come to the end of its way.</summary>
    public bool IsEndMoveBox => m_fMoveTime >= F_TIME_MOVE_BOX;

    /// <summary>How many flowers it still needs.</summary>
    public int Missing => m_classPlateArray.Count(static plate => plate.Flower == null);

    /// <summary>It has come, or gone.</summary>
    public bool HasHopped => m_compMove?.Get_End() != false;

    public bool IsEndShake => m_compGusha == null;

    /// <param name="hops">Whether it hops in, turned any way, or is there already.</param>
    public static MG610_Candy_task_Box Entry(SceneObject parent, MG610_COLOR[] colors, bool hops)
    {
        var box = parent.AddChild("Box", VEC_POS_BOX);
        var body = BoxArt.Build(box);
        var pots = body.AddChild("Plate");
        var task = box.Add(new MG610_Candy_task_Box
        {
            m_objChild = body,
            m_classPlateArray = [.. colors.Select((color, i) => new Plate(BoxArt.Pot(pots, i, color), color))],
        });
        if (!hops) return task;
        pots.LocalAngles = new(0, qzRand.qzGetRand((int)qzSysDef.QZ_ROT_ONE), 0);
        SoundManager.playSEone(SE.SE_HOTDOG_TE_UGOKASU);
        task.m_compMove = task.Hop(eINGRED_MOVE_MODE.IN);
        return task;
    }

    /// <summary>Whether a flower of that colour is still missing.</summary>
    public bool Wants(MG610_COLOR color) => Find(color) is { Flower: null };

    /// <summary>The colour of the first pot that is empty; red if none is.</summary>
    public MG610_COLOR GetNoUsePlateColor() =>
        Array.Find(m_classPlateArray, static plate => plate.Flower == null)?.Color ?? default;

    /// <summary>Lets a flower fly to the pot that is meant for it. One that isn't wanted will not stay there.</summary>
    /// <returns>Whether it is wanted.</returns>
    public bool Take(MG610_Candy_task_Flower flower)
    {
        bool fits = Wants(flower.Color);
        var plate = Find(flower.Color) ?? Array.Find(m_classPlateArray, static plate => plate.Flower == null);
        flower.FlyTo((plate ?? m_classPlateArray[0]).Place, Object, fits);
        if (fits) plate!.Flower = flower;
        return fits;
    }

    /// <summary>Throws out some of the flowers that it has.</summary>
    public void LoseFlowers(int most)
    {
        for (; most > 0; most--)
        {
            var taken = Array.FindAll(m_classPlateArray, static plate => plate.Flower != null);
            if (taken.Length == 0) return;
            var plate = taken[qzRand.qzGetRand(taken.Length)];
            plate.Flower!.BounceOff();
            plate.Flower = null;
        }
    }

    public void SetMoveBox() => m_bIsMoveOn = true;

    public void SetStopBox() => m_bIsMoveOn = false;

    /// <summary>It hops out.</summary>
    /// <param name="star">What celebrates it, if there is a reason.</param>
    public void Leave(SceneObject? star)
    {
        SetStopBox();
        if (star != null) eff_foodChange.Entry(star, bounce: StarBounce);
        SoundManager.playSEone(star != null ? MG_IngredMove.EFF_SE : SE.SE_CHANTOKIROU_FAIL);
        m_compMove = Hop(eINGRED_MOVE_MODE.OUT);
    }

    /// <summary>It pops as a flower lands in it.</summary>
    public void SetBofun()
    {
        m_compBofun?.Release();
        m_objChild.LocalScale = Vector3.One;
        m_compBofun = task_Bofun.Entry_Relative(
            m_objChild, m_objChild, VEC_SCA_BOFUN_FIRST, VEC_SCA_BOFUN_LAST, F_TIME_BOFUN, default, 0, bKill: false);
        m_objChild.LocalScale = PopFrom;
    }

    public void SetShake(SceneObject? crushMark)
    {
        task_ModelWarning.EntryPlay(m_objChild, VEC_POS_SHAKE);
        m_compGusha = eff_Gusha.Entry(crushMark, MGMaker.GetScreenPos(Object), F_TIME_GUSHA);
        m_compGusha?.Set_Parent3D(Object);
        m_compGusha?.Set_AutoRelease(false);
    }

    public void Run()
    {
        if (m_compGusha?.IsEnd() == true)
        {
            m_compGusha.Release();
            m_compGusha = null;
        }
        if (!m_bIsMoveOn) return;
        m_fMoveTime = MathF.Min(m_fMoveTime + qzSysDef.qzCOUNT_UP(), F_TIME_MOVE_BOX);
        Object.LocalPosition = VEC_POS_BOX with { X = float.Lerp(VEC_POS_BOX.X, F_LIMIT_MOVE, m_fMoveTime / F_TIME_MOVE_BOX) };
        m_bIsMoveOn = !IsEndMoveBox;
    }

    /// <summary>The first empty pot of that colour, or else the last one.</summary>
    Plate? Find(MG610_COLOR color) => Array.Find(m_classPlateArray, plate => plate.Color == color && plate.Flower == null)
        ?? Array.FindLast(m_classPlateArray, plate => plate.Color == color);

    MG_IngredMove Hop(eINGRED_MOVE_MODE mode)
    {
        m_compMove?.Release();
        float width = F_MOVE_WIDTH + MathF.Max(-Object.LocalPosition.X, 0);
        return MG_IngredMove.Entry(Object, mode, null, width, F_MOVE_HEIGHT, F_MOVE_TIME)!;
    }

    /// <param name="Place">Flowers stand above it.</param>
    sealed record Plate(SceneObject Place, MG610_COLOR Color)
    {
        public MG610_Candy_task_Flower? Flower { get; set; }
    }
}
