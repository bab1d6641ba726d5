namespace Kelu.Game;

public enum ENEMY_TYPE
{
    MG_enemy_00_03, MG_enemy_01_00, MG_enemy_11_00, MG_enemy_20_00, MG_enemy_21_00, MG_enemy_23_00, MG_enemy_26_00,
    MG_enemy_27_00, MG_enemy_33_00, MG_enemy_34_00, MG_enemy_35_00,
}

/// <summary>What gets in the player's way, such as a bee, and what doesn't belong in the food, such as an old boot.</summary>
public static class MG_Enemy
{
    /// <summary>The template, for the caller to copy; null when there is none.</summary>
    public static SceneObject? Load(ENEMY_TYPE in_EnemyType) =>
        qzFileIO.LoadObjectOne(new QZ_FILE_PARA(PathOf(in_EnemyType)));

    /// <summary>Registers one whose models and components <paramref name="build"/> adds to the object that it is given.</summary>
    public static void Add(Catalogue catalogue, ENEMY_TYPE type, Action<SceneObject> build) =>
        catalogue.Template(PathOf(type), () =>
        {
            var root = new SceneObject(type.ToString());
            build(root);
            return root;
        });

    static string PathOf(ENEMY_TYPE type) => _heslip_Folder.ENEMY + type;
}
