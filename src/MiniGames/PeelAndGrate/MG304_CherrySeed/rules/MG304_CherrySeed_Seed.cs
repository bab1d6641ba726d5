namespace Kelu.MiniGames.MG304;

/// <summary>A stone that drops out of the pitter.</summary>
sealed class MG304_CherrySeed_Seed : Component
{
    const float CHERRY_SEED_TAKE_SEED_FALL_CNT = 45, CHERRY_SEED_TAKE_SEED_SIZE_CHANGE_CNT = 10;
    const float CHERRY_SEED_TAKE_SEED_BASE_SIZE = 1, CHERRY_SEED_TAKE_SEED_SMALL_SIZE = 0.5f;

    float s_Cnt, s_StartY;

    public static void SetInit(SceneObject template, SceneObject parent, Vector3 place)
    {
        var seed = template.Copy(parent).At(place).Scaled(CHERRY_SEED_TAKE_SEED_SMALL_SIZE);
        seed.Add(new MG304_CherrySeed_Seed { s_StartY = place.Y });
    }

    protected override void OnUpdate()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        Object.LocalScale = new(float.Lerp(CHERRY_SEED_TAKE_SEED_SMALL_SIZE, CHERRY_SEED_TAKE_SEED_BASE_SIZE,
            Math.Min(s_Cnt / CHERRY_SEED_TAKE_SEED_SIZE_CHANGE_CNT, 1)));
        Object.LocalPosition = Object.LocalPosition.WithY(s_StartY * (1 - s_Cnt / CHERRY_SEED_TAKE_SEED_FALL_CNT));
        if (s_Cnt >= CHERRY_SEED_TAKE_SEED_FALL_CNT) Object.Destroy();
    }
}
