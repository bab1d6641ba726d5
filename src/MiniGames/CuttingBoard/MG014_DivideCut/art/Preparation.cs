using static Kelu.MiniGames.MG014.eMG014_CUT_TYPE;

namespace Kelu.MiniGames.MG014;

/// <summary>
/// Turns a recipe into a food's cut table. Each verb adds a row whose pieces are carved from the food as the last verb left
/// it, and works out the jump that carries one row's model onto the next, so that the change is never seen.
/// </summary>
sealed partial class Preparation(Carving whole, float halfLength) : IShared
{
    const float BoardTop = 1;

    /// <summary>Lifts the knife's edge just clear of the food.</summary>
    const float KnifeLift = 3.5f;
    const float HopHeight = 3;
    const int OverBoard = 0, CloseUp = 1, FromFront = 2;

    static readonly PhysicsMaterial Moist = new(Friction: 0.9f, Bounciness: 0.2f);

    readonly List<Row> _rows = [];
    readonly Food _food = whole.Food;

    /// <summary>The food as it lies now: one piece, or strips side by side.</summary>
    Carving[] _parts = [whole];
    bool _endsInBowl;
    float _gap = 0.5f;

    public static MOVE_CAMERA_PARA BoardView => new(104, new(0, 4, -1.2f), new(300, 0, 0));

    /// <summary>The rows, with one more for sweeping.</summary>
    public int Stages => _rows.Count + (_endsInBowl ? 1 : 0);

    /// <summary>Whether ends or a skin are left over.</summary>
    public bool HasScraps => _rows.Any(row => row.Type is KIRIOTOSI or KAWAMUKI);

    Carving Current => _parts.Single();

    Bounds Extent => _parts.Select(part => part.Bounds).Aggregate((all, part) => all.Union(part));

    bool IsOnion => _food.Name.Split(' ')[^1] is "onion" or "leek" or "garlic";

    bool IsSoft => _food.Material == Materials.Wet && _food != Foods.Apple;

    /// <summary>Ends by sweeping the pieces into the bowl.</summary>
    public Preparation IntoBowl()
    {
        _endsInBowl = true;
        return this;
    }

    /// <summary>Lays the food another way before the first cut.</summary>
    public Preparation Turn(Vector3 angles)
    {
        Rest(_parts, angles);
        return this;
    }

    public SceneObject Build(int number)
    {
        var food = new SceneObject(_food.Name);
        return food.Add(new scr014_FoodMain
        {
            CUT_TBL = [.. _rows.Select((row, i) => new MG014_CUT_DATA
            {
                m_resFood = SceneObject.Template(() => BuildRow(row, $"MG014_Part_{number:00}_{i:00}")),
                m_eCutType = row.Type,
                m_bRigidUseMesh = true,
            })],
            p_bLastBowlInCommand = _endsInBowl,
            Juice = Spray(food),
            MoveCameraTbl = [BoardView, new(74, new(0, 5, 0), new(300, 0, 0)), new(98, new(0, 5.5f, 0), new(316, 0, 0))],
            InBowlCameraData = new(165, new(3, 15, -2), new(312, 0, 0)),
            HOTYO_OFS = new(0, KnifeLift, 3.2f),
            LINE_ZGZG_POS = new(0, 5, 0),
            FOOD_SPACE = new(-_gap, 0, 0),
            FORCE_CUT_DEF = new(-13, 5, 0),
            Tumble = 9,
            FOOD_EFF_TIME = 0.1f,
            HOTYO_WAIT_FRAME = 10,
            LAST_ANIM_CNT = 20,
            FOOD_RELEASE_NUM = 3,
        }).Object;
    }

    /// <summary>Holds the food on the left of a cut: from the front, so that only the fingertips lie on it.</summary>
    static Vector3 HandBeside(float cut, Bounds food) =>
        new(cut + Math.Max(6, 0.75f * food.Size.Y),
            BoardTop + Math.Max(0.6f * food.Size.Y, 1.8f) + 1.6f,
            0.4f * food.Size.Z + 3.2f);

    static float[] EvenCuts(float from, float to, int pieces) =>
        [.. Enumerable.Range(1, pieces - 1).Select(i => float.Lerp(from, to, i / (float)pieces))];

    static MG014_PIECE_DATA Piece(SceneObject piece, Vector3 hand, Landing landing = default) => new()
    {
        m_objPiece = piece,
        m_vec3PosHand = hand,
        m_vec3Pos = landing.Place,
        m_vec3Rot = landing.Angles,
        m_vec3Height = landing.Height,
        m_fWaitFrame = 18,
    };

    static string PieceName(int number) => $"Piece {number}";

    static void Animate(SceneObject model, params Clip[] clips)
    {
        model.Animate(clips);
        model.Add(new func_SaveAnimID { p_Model = model, p_AnimName = [.. clips.Select(clip => clip.Name)] });
    }

    Preparation Add(Row row)
    {
        _rows.Add(row);
        return this;
    }

    /// <summary>Makes these parts, turned and set down in the middle of the board, the food that the next verb finds.</summary>
    /// <param name="pivot">The point of the parts whose new place is wanted.</param>
    Landing Rest(Carving[] parts, Vector3 angles, Vector3 pivot = default)
    {
        _parts = [.. parts.Select(part => part.Turned(angles))];
        var offset = -Extent.Center.WithY(Extent.Min.Y);
        _parts = [.. _parts.Select(part => part.Moved(offset))];
        return new(Rotations.Euler(angles) * pivot + offset, angles, HopHeight);
    }

    SceneObject BuildRow(Row row, string name)
    {
        var model = new SceneObject(name);
        var isChop = row.Type is TAP || (row.Type is MIJINGIRI && !row.ByStrokes);
        return model.Add(new scr014_FoodSub
        {
            PIECE_DATA = row.BuildPieces(model),
            PHYSIC_MATERIAL = Moist,
            RIGIDBODY = model.AddChild("Sample").Hidden().Add(new RigidBody { Drag = 0.3f, AngularDrag = 3 }),
            CUT_SE = (isChop, IsOnion) switch
            {
                (true, true) => CUT_SE.SE_TAP_GIRI_TAMANEGI,
                (true, false) => CUT_SE.SE_TAP_GIRI_KATAIMONO,
                (false, true) => CUT_SE.SE_BUNNKATSU_GIRI_TAMANEGI,
                _ => IsSoft ? CUT_SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO : CUT_SE.SE_BUNNKATSU_GIRI_KATAIMONO,
            },
            m_CameraTblNo = row.View,
            m_bMijin_CommandLine = row.ByStrokes,
            m_bReleasePiece = row.ThinsOut,
            m_Mijin_RandForce = new(0, 0, 3.5f),
            m_Mijin_PLUSForce = new(2, 11, 0),
        }).Object;
    }

    ParticleEmitter Spray(SceneObject food)
    {
        var juice = Particles.Splash(_food.Flesh, size: IsSoft ? 1.5f : 1.1f, speed: 32, angle: 55);
        (juice.Bursts, juice.Space) = ([], ParticleSpace.World);
        return food.AddChild("Juice", new(0, 3, 1)).Add(juice);
    }

    /// <summary>The end of a jump, in the food's own space.</summary>
    readonly record struct Landing(Vector3 Place, Vector3 Angles, float Height);

    /// <param name="BuildPieces">Fills the row's model, and lists its pieces.</param>
    sealed record Row(eMG014_CUT_TYPE Type, Func<SceneObject, MG014_PIECE_DATA[]> BuildPieces, int View = OverBoard)
    {
        public bool ByStrokes { get; init; }
        public bool ThinsOut { get; init; }
    }
}
