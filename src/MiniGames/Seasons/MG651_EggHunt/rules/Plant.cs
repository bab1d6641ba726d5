/*
 * Builds a plant in one lane of a hill row, with a shadow and a randomly chosen picture; the
 * inherited Run then makes it grow.
 */
namespace Kelu.MiniGames.MG651;

/// <summary>A plant that hides the egg behind it.</summary>
sealed class Plant : MG651_EggHunt_task_Obj
{
    const float F_SCA_RAND_PLANT_MIN = 1, F_SCA_RAND_PLANT_MAX = 1.5f, F_ROT_RAND_ALL_PLANT = 10;

    static readonly Vector3 VEC_POS_PLANT_ADJUST = new(0, 0.14f, 0);

    public static Plant Entry(SceneObject row, int lane)
    {
        var plant = Place(row, lane, "Plant");
        HillArt.Shadow(plant, 1.5f);
        // Random height goes on the picture, since Run sets the scale of the whole plant anew.
        HillArt.Plant(plant, qzRand.qzGetRand(HillArt.PlantKinds)).At(VEC_POS_PLANT_ADJUST)
            .Scaled(1, qzRand.qzGetRandF(F_SCA_RAND_PLANT_MIN, F_SCA_RAND_PLANT_MAX), 1)
            .Turned(0, qzRand.qzGetRandF(-F_ROT_RAND_ALL_PLANT, F_ROT_RAND_ALL_PLANT), 0);
        return plant.Add(new Plant());
    }
}
