namespace Kelu.MiniGames.MG304;

/// <summary>A stone that drops out of the pitter.</summary>
sealed class MG304_CherrySeed_Seed : Component
{
    const float CHERRY_SEED_TAKE_SEED_FALL_CNT = 45, CHERRY_SEED_TAKE_SEED_SIZE_CHANGE_CNT = 10;
    const float CHERRY_SEED_TAKE_SEED_BASE_SIZE = 1, CHERRY_SEED_TAKE_SEED_SMALL_SIZE = 0.5f;

    /// <summary>So far below the pitter's middle is the stones' bucket.</summary>
    const float ToBucket = 3.4f;

    float s_Cnt, s_StartY;
    Gathering? _bucket;

    public static void SetInit(SceneObject template, SceneObject parent, Vector3 place, Gathering? bucket)
    {
        var seed = template.Copy(parent).At(place).Scaled(CHERRY_SEED_TAKE_SEED_SMALL_SIZE);
        seed.Add(new MG304_CherrySeed_Seed { s_StartY = place.Y, _bucket = bucket });
    }

    protected override void OnUpdate()
    {
        s_Cnt += qzSysDef.qzCOUNT_UP();
        Object.LocalScale = new(float.Lerp(CHERRY_SEED_TAKE_SEED_SMALL_SIZE, CHERRY_SEED_TAKE_SEED_BASE_SIZE,
            Math.Min(s_Cnt / CHERRY_SEED_TAKE_SEED_SIZE_CHANGE_CNT, 1)));
        Object.LocalPosition = Object.LocalPosition.WithY(s_StartY * (1 - s_Cnt / CHERRY_SEED_TAKE_SEED_FALL_CNT));
        if (_bucket != null && Object.LocalPosition.Y < s_StartY - ToBucket)
        {
            _bucket.Add();
            _bucket = null;
            foreach (var part in Object.Children) part.Active = false;
        }

        if (s_Cnt >= CHERRY_SEED_TAKE_SEED_FALL_CNT) Object.Destroy();
    }
}
