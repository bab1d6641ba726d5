using static Kelu.MiniGames.MG316.MG316_COMMAND_TYPE;
using static Kelu.MiniGames.MG316.MOVE_MG316_INGRED;

namespace Kelu.MiniGames.MG316;

/// <summary>The sauce that a dish lacks.</summary>
enum MG316_COMMAND_TYPE { L, R, BOTH, NONE }

enum MOVE_MG316_INGRED { MOVE_NEXT_POINT, WAIT, OUT }

/// <summary>A dish in the row, with the sauces that it has already.</summary>
sealed class MG316_SauceGake_Ingred : Component
{
    const float P_X_INGRED_START = -50, P_X_INGRED_BASE = 0, NEXT_MOVE_SPD = 1;
    const int MostServed = 3;

    /// <summary>How far apart the dishes are. They come from the player's right.</summary>
    const float p_DivIngred = -15.5f;

    SauceLine[] p_IngredObj = [];
    MG_IngredMove? s_IngredMove;
    MOVE_MG316_INGRED s_MoveFlag;
    int s_PointNo;
    SceneObject _served = null!;

    /// <summary>It has got what it lacked.</summary>
    public bool IsDone { get; set; }

    public MG316_COMMAND_TYPE s_CommandType { get; private set; }

    /// <summary>A point above the dish.</summary>
    public SceneObject p_TopPosObj { get; private set; } = null!;

    float Place => P_X_INGRED_BASE + p_DivIngred * s_PointNo;

    public static MG316_SauceGake_Ingred SetInit(SceneObject parent, MG316_Kit kit, MG316_COMMAND_TYPE kind, int place)
    {
        var root = kit.Dish();
        root.SetParent(parent, keepWorldPose: false);
        root.AsMover().At(P_X_INGRED_START + p_DivIngred * place, 0, 0);
        var dish = root.Add(new MG316_SauceGake_Ingred { s_CommandType = kind, s_PointNo = place });
        dish.p_IngredObj = [.. kit.Sauces.Select(sauce => SauceLine.Build(root, sauce))];
        dish.p_TopPosObj = root.AddChild("Top", new(0, kit.Top, 0));
        foreach (var side in Enum.GetValues<MG316_INGRED_TYPE>())
            if (!dish.CheckCommandOKPoint(side)) dish.p_IngredObj[(int)side].Amount = 1;
        return dish;
    }

    /// <summary>Whether it lacks that sauce.</summary>
    public bool CheckCommandOKPoint(MG316_INGRED_TYPE side) =>
        s_CommandType == BOTH || s_CommandType == (side == MG316_INGRED_TYPE.L ? L : R);

    public bool CheckNowWait() => s_MoveFlag == WAIT;

    public void SetMoveNextPos() => (s_PointNo, s_MoveFlag) = (Math.Max(s_PointNo - 1, 0), MOVE_NEXT_POINT);

    /// <param name="served">Takes the first dishes that are done.</param>
    public void SetMoveOut(SceneObject served)
    {
        _served = served;
        s_IngredMove =
            MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, null, MG_IngredMove.MOVE_WIDTH, in_fHeight: 0);
        s_MoveFlag = OUT;
    }

    /// <summary>All are served: it goes back where it came from.</summary>
    public void GoBack() =>
        MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, null, -MG_IngredMove.MOVE_WIDTH, in_fHeight: 0)!.SetAutoKill();

    public void SetStartAnim(MG316_INGRED_TYPE side) => SetAnimRatio(side, 0);

    public void SetAnimRatio(MG316_INGRED_TYPE side, float ratio) => p_IngredObj[(int)side].Amount = ratio;

    public void Swell(MG316_INGRED_TYPE side, float share) => p_IngredObj[(int)side].Swell(share);

    public void SetOutAnim(MG316_INGRED_TYPE side) => p_IngredObj[(int)side].Overflow();

    protected override void OnUpdate()
    {
        if (s_MoveFlag == OUT && s_IngredMove!.Get_End())
        {
            s_IngredMove.Release();
            int place = _served.Children.Length;
            if (IsDone && place < MostServed) Object.At(p_DivIngred * (place - 1), 0, 0).SetParent(_served);
            else Object.Destroy();
        }
        else if (s_MoveFlag == MOVE_NEXT_POINT)
        {
            float x = Math.Min(Object.LocalPosition.X + NEXT_MOVE_SPD * qzSysDef.qzCOUNT_UP(), Place);
            Object.At(x, 0, 0);
            if (x >= Place) s_MoveFlag = WAIT;
        }
    }
}
