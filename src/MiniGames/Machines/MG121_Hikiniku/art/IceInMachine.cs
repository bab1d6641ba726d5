namespace Kelu.MiniGames.MG121;

/// <summary>The looks of the ice: cubes that tumble into the jar and wear away, and the snow that piles up in the dish.</summary>
static class IceInMachine
{
    const int Cubes = 4;
    const float DropSeconds = 1.8f, DropHeight = 26;

    static readonly Clip Drop = Enumerable.Range(0, Cubes).Aggregate(Clip.Once("MG121_02_00__a00", DropSeconds), WithCube);

    static readonly Clip Settle = Clip.Once("Settle", 0.4f).Scale("Drift", 0.75f, (0.4f, 1, Ease.OutBack));

    public static SceneObject Build(SceneObject parent)
    {
        var food = parent.AddChild("Ice").Hidden();
        var jar = food.AddChild("Jar").AsMover();
        var cubes = jar.AddChild(MGMulti_121_Hikiniku_Food.IceModel);
        for (int i = 0; i < Cubes; i++)
        {
            ShavedIce.Cube(cubes, $"Cube {i}").At(Rotations.Euler(0, 90 * i, 0) * new Vector3(2.6f, 1.6f, 0))
                .Turned(0, 35 * i, 0);
        }

        cubes.Animate(Drop);
        jar.Add(new func_SaveAnimID { p_Model = cubes, p_AnimName = [Drop.Name] });
        return food.Add(new MGMulti_121_Hikiniku_Food
        {
            m_objModel_FoodMain_Oya = jar,
            m_objModel_FoodBowl_Array = [.. Enumerable.Range(0, ShavedIce.Layers).Select(i => Portion(food, i))],
        }).Object;
    }

    /// <summary>Spins the cubes and lowers them onto the blade.</summary>
    public static void WearDown(SceneObject cubes, float share) => cubes.Turned(0, 360 * 9 * share, 0).At(0, -3.5f * share, 0);

    static Clip WithCube(Clip clip, int index)
    {
        float lands = 0.9f + 0.15f * index;
        return clip
            .MoveY($"Cube {index}", DropHeight, (lands, 0, Ease.InQuad), (lands + 0.2f, 1.6f, Ease.OutQuad),
                (lands + 0.4f, 0, Ease.InQuad))
            .TurnX($"Cube {index}", 200, (lands + 0.4f, 0));
    }

    static SceneObject Portion(SceneObject food, int index)
    {
        var portion = food.AddChild($"Portion {index}").Hidden();
        var drift = ShavedIce.Layer(portion, "Drift", index);
        drift.LocalPosition += new Vector3(0, 3.2f, 0);
        return portion.Animate(Settle).Object;
    }
}
