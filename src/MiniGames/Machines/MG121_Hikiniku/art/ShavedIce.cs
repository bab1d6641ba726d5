/*
 * Builds the ice as a hidden object: a jar of tumbling cubes, ten hidden layers of snow, and the
 * food component that runs them. The cubes play their fall once; after that the food component
 * calls WearDown with the share that is ground. The layers are made in the order in which they
 * land, the widest ones low in the pile and the narrowest at the top.
 */
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG121;

/// <summary>The looks of the ice: cubes that tumble into the jar and wear away, and the snow that piles up in the dish.</summary>
static class ShavedIce
{
    const int Cubes = 4, Drifts = 10;
    /// <summary>
    /// The clip has to outlast the last cube: cube 3 lands at 0.9 + 0.15 * 3 = 1.35 s and comes to
    /// rest 0.4 s later, at 1.75 s.
    /// </summary>
    const float DropSeconds = 1.8f, DropHeight = 26;

    /// <summary>Glows a little, or its shady side would be lilac.</summary>
    static readonly Material Snow = new("Snow") { Gloss = 0.3f, Glow = 0.3f };

    static readonly Clip Drop = Enumerable.Range(0, Cubes).Aggregate(Clip.Once("MG121_02_00__a00", DropSeconds), WithCube);

    static readonly Clip Settle = Clip.Once("Settle", 0.4f).Scale("Drift", 0.75f, (0.4f, 1, Ease.OutBack));

    public static SceneObject Build(SceneObject parent)
    {
        var food = parent.AddChild("Ice").Hidden();
        var jar = food.AddChild("Jar").AsMover();
        var cubes = jar.AddChild(MGMulti_121_Hikiniku_Food.IceModel);
        for (int i = 0; i < Cubes; i++)
        {
            cubes.Part($"Cube {i}", Materials.Wet, Cube).At(Rotations.Euler(0, 90 * i, 0) * new Vector3(2.6f, 1.6f, 0))
                .Turned(0, 35 * i, 0).NeverShaded();
        }

        cubes.Animate(Drop);
        // It sits on the jar, because the food component looks there for the animator whose end
        // tells that the ice has fallen in.
        jar.Add(new func_SaveAnimID { p_Model = cubes, p_AnimName = [Drop.Name] });
        return food.Add(new MGMulti_121_Hikiniku_Food
        {
            m_objModel_FoodMain_Oya = jar,
            m_objModel_FoodBowl_Array = [.. Enumerable.Range(0, Drifts).Select(i => Portion(food, i))],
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

    static Shape Cube() => Shape.Box(3.3f, 3.3f, 3.3f, 0.7f)
        .Paint(point => Color.Lerp(Sky, Glass, Maths.InverseLerp(-1.8f, 1.4f, point.Y)));

    static SceneObject Portion(SceneObject food, int index)
    {
        var portion = food.AddChild($"Portion {index}").Hidden();
        portion.Part("Drift", Snow, Meshes.Of(index, layer => Drift(layer))).At(0, 3.2f + 0.62f * index, 0)
            .WithoutShadow().NeverShaded();
        return portion.Animate(Settle).Object;
    }

    /// <summary>One layer of the mountain: a soft cap with a fluffy edge.</summary>
    static Shape Drift(int layer)
    {
        // The layers widen from 4 to 4.8 at layer 2 and then narrow by 0.45 each, down to 1.65 at
        // layer 9. Layer 13 would be below zero, which sets a limit to Drifts.
        float radius = layer < 3 ? 4 + 0.4f * layer : 4.8f - 0.45f * (layer - 2);
        int tufts = (int)(3.4f * radius);
        return Shape.Ball(radius, 1.5f, radius, segments: 14).Add(Shape.Many(tufts, Tuft))
            .Paint(point => Color.Lerp(Glass, Color.White, Maths.InverseLerp(-0.6f, 0.6f, point.Y)));

        Shape Tuft(int i) => Shape.Ball(1, 0.8f, 1, segments: 8).Scale(0.6f + 0.45f * Shape.Jitter(i, layer))
            .Move(radius - 0.5f, 0.2f + 0.5f * Shape.Jitter(i, layer + 20), 0).Turn(0, 360f * i / tufts + 40 * layer, 0);
    }
}
