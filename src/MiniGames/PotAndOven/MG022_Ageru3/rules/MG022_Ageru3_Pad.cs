/*
 * A copy of the tray model slides in as soon as SetInit makes it and slides out on SetOut. Both
 * moves share one task, which CheckMoveEnd polls and releases.
 */
namespace Kelu.MiniGames.MG022;

/// <summary>A small tray that comes for one piece, and takes it away.</summary>
sealed class MG022_Ageru3_Pad : Component
{
    MG_IngredMove? s_MoveTask;

    public static MG022_Ageru3_Pad SetInit(SceneObject in_ModelData, SceneObject in_OyaObj, Vector3 in_Pos) =>
        in_ModelData.Copy(in_OyaObj).At(in_Pos).Add<MG022_Ageru3_Pad>().Move(eINGRED_MOVE_MODE.IN, -MG_IngredMove.MOVE_WIDTH);

    public void SetOut() => Move(eINGRED_MOVE_MODE.OUT, MG_IngredMove.MOVE_WIDTH);

    public bool CheckMoveEnd()
    {
        // With no move pending the answer is true; a running one gives false.
        if (s_MoveTask?.Get_End() != true) return s_MoveTask == null;
        s_MoveTask.Release();
        s_MoveTask = null;
        return true;
    }

    MG022_Ageru3_Pad Move(eINGRED_MOVE_MODE mode, float width)
    {
        s_MoveTask = MG_IngredMove.Entry(Object, mode, null, width);
        return this;
    }
}
