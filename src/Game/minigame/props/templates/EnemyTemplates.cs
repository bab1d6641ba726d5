/*
 * Registers enemy templates through MG_Enemy.Add. Four of them share one path, in which a shape
 * function becomes a single enamel part under a moving root. The bee goes through AddBee instead,
 * which builds it from parts and gives it a box collider.
 */
namespace Kelu.Game;

/// <summary>The bee that crosses the player's way, and what has no business among food.</summary>
sealed class EnemyTemplates : IContent
{
    public void Register(Catalogue catalogue)
    {
        Add(catalogue, ENEMY_TYPE.MG_enemy_00_03, Creatures.Frog);
        Add(catalogue, ENEMY_TYPE.MG_enemy_01_00, Creatures.RubberDuck);
        Add(catalogue, ENEMY_TYPE.MG_enemy_26_00, Creatures.Soap);
        Add(catalogue, ENEMY_TYPE.MG_enemy_27_00, Creatures.Chick);
        MG_Enemy.Add(catalogue, ENEMY_TYPE.MG_enemy_21_00, AddBee);
    }

    static void Add(Catalogue catalogue, ENEMY_TYPE type, Func<Shape> shape) =>
        MG_Enemy.Add(catalogue, type, root => root.AsMover().Part("Model", Materials.Enamel, shape));

    static void AddBee(SceneObject root)
    {
        Bee.Build(root.AsMover());
        root.Add(new BoxCollider { Size = new(6, 5, 7) });
    }
}
