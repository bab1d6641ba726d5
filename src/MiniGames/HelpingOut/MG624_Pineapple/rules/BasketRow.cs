namespace Kelu.MiniGames.MG624;

/// <summary>Four baskets that glide from left to right, also before and after play.</summary>
sealed class BasketRow : Component
{
    const int BASKET_NUM = 4;
    const float BASKET_CHANGE_SPD = 0.0005f, Width = 150;

    static readonly Vector3 BASKET_FIRST = new(-75, 12, 20), BASKET_START = new(-60, 12, 20);

    BasketCart[] m_oBasket = [];

    public ReadOnlySpan<BasketCart> Baskets => m_oBasket;

    public float m_fBasketSpd { get; private set; }

    /// <summary>The speed that they slowly change to.</summary>
    public float m_fBasketPurposeSpd { get; set; }

    public static BasketRow Build(SceneObject parent, float speed)
    {
        var root = parent.AddChild("Baskets");
        return root.Add(new BasketRow
        {
            m_fBasketSpd = speed, m_fBasketPurposeSpd = speed,
            m_oBasket = [.. Enumerable.Range(0, BASKET_NUM)
                .Select(i => BasketCart.Build(root, BASKET_START - new Vector3(i * Width / BASKET_NUM, 0, 0), i))],
        });
    }

    /// <summary>The basket that is nearest to a place from left to right.</summary>
    public BasketCart NearestTo(float x) => m_oBasket.MinBy(basket => MathF.Abs(basket.Place.X - x))!;

    protected override void OnUpdate()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        m_fBasketSpd = Maths.MoveTowards(m_fBasketSpd, m_fBasketPurposeSpd, BASKET_CHANGE_SPD * frames);
        foreach (var basket in m_oBasket)
        {
            basket.Roll(m_fBasketSpd * frames);
            if (basket.Place.X >= -BASKET_FIRST.X) basket.Return(BASKET_FIRST);
        }
    }
}
