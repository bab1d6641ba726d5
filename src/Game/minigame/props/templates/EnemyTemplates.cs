namespace Kelu.Game;

/// <summary>The bee that crosses the player's way, and what has no business among food.</summary>
sealed class EnemyTemplates : IContent
{
    const float Wingbeat = 0.1f;

    public void Register(Catalogue catalogue)
    {
        Add(catalogue, ENEMY_TYPE.MG_enemy_00_03, Creatures.Frog);
        Add(catalogue, ENEMY_TYPE.MG_enemy_01_00, Creatures.RubberDuck);
        Add(catalogue, ENEMY_TYPE.MG_enemy_26_00, Creatures.Soap);
        Add(catalogue, ENEMY_TYPE.MG_enemy_27_00, Creatures.Chick);
        MG_Enemy.Add(catalogue, ENEMY_TYPE.MG_enemy_21_00, Bee);
    }

    static void Add(Catalogue catalogue, ENEMY_TYPE type, Func<Shape> shape) =>
        MG_Enemy.Add(catalogue, type, root => root.AsMover().Part("Model", Materials.Enamel, shape));

    static void Bee(SceneObject root)
    {
        var body = root.AsMover().Part("Bee", Materials.Vegetable, Creatures.Bee);
        body.Part("Left wing", Materials.Vegetable, Creatures.BeeWing).At(0.9f, 2, -0.3f);
        body.Part("Right wing", Materials.Vegetable, () => Creatures.BeeWing().Scale(-1, 1, 1)).At(-0.9f, 2, -0.3f);
        body.Animate(Clip.Loop("Fly", 6 * Wingbeat).Computed((pose, t) =>
        {
            float beat = 28 + 32 * Maths.Sin(360 * t / Wingbeat);
            pose.Turn("Left wing", 0, 0, beat);
            pose.Turn("Right wing", 0, 0, -beat);
            pose.Move("", new(0, 0.35f * Maths.Sin(60 * t / Wingbeat), 0));
        }));
        root.Add(new BoxCollider { Size = new(6, 5, 7) });
    }
}
