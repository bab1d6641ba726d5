namespace Kelu.MiniGames.MG267;

/// <summary>The tray that catches the fries of one potato.</summary>
sealed class scr267_Bat : Component
{
    const int MostLeft = 8;
    const float INGRED_WIDTH = 50, INGRED_HEIGHT = 0, INGRED_FRAME = 20;

    public static readonly Vector3 BAT_POS_START = new(-35, 0, 0);

    public static scr267_Bat Entry(SceneObject parent, SceneObject template) => template.Copy(parent).Get<scr267_Bat>()!;

    public void Set_Start()
    {
        Object.At(BAT_POS_START);
        MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.IN, null, INGRED_WIDTH, INGRED_HEIGHT, INGRED_FRAME)!.SetAutoKill();
    }

    /// <summary>Out of sight most fries are taken off, so that the next ones fit. The lowest stay.</summary>
    public void MakeRoom()
    {
        var fries = Object.GetAllInTree<scr267_Fry>().SelectMany(static bundle => bundle.Object.Children.ToArray());
        foreach (var fry in fries.OrderBy(static fry => fry.Position.Y).Skip(MostLeft)) fry.Destroy();
    }

    public MG_IngredMove Set_MoveOut(SceneObject? change) =>
        MG_IngredMove.Entry(Object, eINGRED_MOVE_MODE.OUT, change, -INGRED_WIDTH, INGRED_HEIGHT, INGRED_FRAME)!;
}
