namespace Kelu.MiniGames.MG014;

/// <summary>The sounds of a cut (kataimono: something hard; yawarakaimono: something soft; tamanegi: onion).</summary>
public enum CUT_SE
{
    SE_BUNNKATSU_GIRI_KATAIMONO,
    SE_BUNNKATSU_GIRI_YAWARAKAIMONO,
    SE_BUNNKATSU_GIRI_TAMANEGI,
    SE_PASTA_HAKARU_IRERU,
    SE_TAP_GIRI_KATAIMONO,
    SE_TAP_GIRI_TAMANEGI,
    SE_KYOTSU_TOBUOTO_HANYOU,
}

/// <summary>The settings of one row of a food's cut table. It sits on the row's model.</summary>
public sealed class scr014_FoodSub : Component
{
    static readonly SE[] SeTbl =
    [
        SE.SE_BUNNKATSU_GIRI_KATAIMONO, SE.SE_BUNNKATSU_GIRI_YAWARAKAIMONO, SE.SE_BUNNKATSU_GIRI_TAMANEGI,
        SE.SE_PASTA_HAKARU_IRERU, SE.SE_TAP_GIRI_KATAIMONO, SE.SE_TAP_GIRI_TAMANEGI, SE.SE_KYOTSU_TOBUOTO_HANYOU,
    ];

    /// <summary>The number of cuts; 0 for one less than there are pieces.</summary>
    public int TRUE_CUT_NUM;
    public MG014_PIECE_DATA[] PIECE_DATA = [];
    public PhysicsMaterial PHYSIC_MATERIAL = PhysicsMaterial.Default;

    /// <summary>The sample from which loose pieces take their mass and drag.</summary>
    public RigidBody RIGIDBODY = null!;
    public CUT_SE CUT_SE;
    public eTOOL_HOTYO_00_LOCATER m_UseToolLocator;
    public int m_CameraTblNo;

    /// <summary>Mincing thins out the parts, to keep their number down.</summary>
    public bool m_bReleasePiece;

    /// <summary>Cut pieces shift to the player's left.</summary>
    public bool m_bSpace_Left;

    /// <summary>Mincing takes strokes instead of taps.</summary>
    public bool m_bMijin_CommandLine;

    /// <summary>Its z is how far minced parts spread to either side.</summary>
    public Vector3 m_Mijin_RandForce;
    public Vector3 m_Mijin_PLUSForce;

    public static MG014_PIECE_DATA[]? Get_Piece(SceneObject? model) => Of(model)?.PIECE_DATA;

    public static PhysicsMaterial? Get_PhysicMaterial(SceneObject? model) => Of(model)?.PHYSIC_MATERIAL;

    public static RigidBody? Get_Rigidbody(SceneObject? model) => Of(model)?.RIGIDBODY;

    public static SE Get_SE(SceneObject? model) => Of(model) is { } row ? SeTbl[(int)row.CUT_SE] : SE.SE_NONE;

    public static func_SaveAnimID? Get_func_SaveAnimID(SceneObject? model) => Of(model)?.Object.Get<func_SaveAnimID>();

    public static eTOOL_HOTYO_00_LOCATER Get_UseToolLocator(SceneObject? model) =>
        Of(model)?.m_UseToolLocator ?? eTOOL_HOTYO_00_LOCATER.CENTER;

    public static int Get_CameraTblNo(SceneObject? model) => Of(model)?.m_CameraTblNo ?? 0;

    public static bool Get_bReleasePiece(SceneObject? model) => Of(model)?.m_bReleasePiece ?? false;

    public static bool Get_m_bSpace_Left(SceneObject? model) => Of(model)?.m_bSpace_Left ?? false;

    public static bool Get_m_bMijin_CommandLine(SceneObject? model) => Of(model)?.m_bMijin_CommandLine ?? false;

    public static Vector3 Get_m_Mijin_RandForce(SceneObject? model) => Of(model)?.m_Mijin_RandForce ?? Vector3.Zero;

    public static Vector3 Get_m_Mijin_PLUSForce(SceneObject? model) => Of(model)?.m_Mijin_PLUSForce ?? Vector3.Zero;

    public static int Get_TRUE_CUT_NUM(SceneObject? model) => Of(model)?.TRUE_CUT_NUM ?? 0;

    static scr014_FoodSub? Of(SceneObject? model) => Given.Model(model) ? model.Get<scr014_FoodSub>() : null;
}
