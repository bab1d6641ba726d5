namespace Kelu.MiniGames.MG651;

/// <summary>
/// A plant at the edge of the hill. Each time that it comes over the top it shows or hides by chance, and has another size, so
/// that the hill doesn't look the same after a turn.
/// </summary>
sealed class FencePlant : Component
{
    const float F_START_HEIGHT = 60, F_LIMIT_HEIGHT = 40, F_ROT_RAND_ALL_PLANT = 10;
    const float F_SCA_PLANT_MIN_X = 0.75f, F_SCA_PLANT_MAX_X = 1, F_SCA_PLANT_MIN_Y = 1, F_SCA_PLANT_MAX_Y = 1.8f;

    static readonly Vector3 VEC_POS_PLANT = new(0, 0.2f, 0);

    SceneObject m_objModel = null!;
    bool m_bIsActiveHalf;

    public static FencePlant Entry(SceneObject floor, Vector3 place, float angle)
    {
        var plant = floor.AddChild("Fence", place).Turned(angle, 0, 0).Scaled(
            qzRand.qzGetRandF(F_SCA_PLANT_MIN_X, F_SCA_PLANT_MAX_X), qzRand.qzGetRandF(F_SCA_PLANT_MIN_Y, F_SCA_PLANT_MAX_Y), 1);
        var model = HillArt.FencePlant(plant, qzRand.qzGetRand(HillArt.FenceKinds)).At(VEC_POS_PLANT);
        model.Active = IsLucky;
        return plant.Add(new FencePlant { m_objModel = model });
    }

    public void Run()
    {
        float height = Object.Position.Y;
        if (height < F_LIMIT_HEIGHT) m_objModel.Active = m_bIsActiveHalf = false;
        if (m_bIsActiveHalf || height <= F_START_HEIGHT) return;
        m_bIsActiveHalf = true;
        if (!(m_objModel.Active = IsLucky)) return;
        Object.LocalScale = Object.LocalScale with { Y = qzRand.qzGetRandF(F_SCA_PLANT_MIN_Y, F_SCA_PLANT_MAX_Y) };
        m_objModel.LocalAngles = new(0, qzRand.qzGetRandF(-F_ROT_RAND_ALL_PLANT, F_ROT_RAND_ALL_PLANT), 0);
    }

    static bool IsLucky => qzRand.IsGetRandPer(50);
}
