namespace Kelu.MiniGames.MG267;

/// <summary>The tray that catches the fries of one potato.</summary>
sealed class scr267_Bat : Component
{
    const float INGRED_WIDTH = 50, INGRED_HEIGHT = 0, INGRED_FRAME = 20;

    public static readonly Vector3 BAT_POS_START = new(-35, 0, 0);

    public static scr267_Bat Entry(SceneObject parent, SceneObject template) => template.Copy(parent).Get<scr267_Bat>()!;

    public void Set_Start()
    {
        Object.At(BAT_POS_START);
        MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN, null, INGRED_WIDTH, INGRED_HEIGHT, INGRED_FRAME)!.SetAutoKill();
    }

    public MG_IngredMove Set_MoveOut(SceneObject? change) =>
        MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, change, -INGRED_WIDTH, INGRED_HEIGHT, INGRED_FRAME)!;
}
