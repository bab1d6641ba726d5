namespace Kelu.Game;

public static partial class keluFoodon
{
    /// <summary>A kind of ingredient item.</summary>
    public enum eFOODON_TYPE
    {
        NONE,
        KOKUMOTU, // grain
        KAJITU, // fruit
        KONA, // flour
        NIKU, // meat
        MEN, // noodles
        YASAI, // vegetables
        GYOKAI, // seafood
        SATOU, // sugar
        EGG,
        MILK,
        MAX,
    }

    /// <summary>The occasion on which ingredient items are awarded.</summary>
    public enum eFOODON_GET_MODE
    {
        NONE,
        RESULT, // a recipe cooked in full
        RESULT_LITTLE, // a short play
        MGRESULT,
        AD,
        UPDATE, // the present for a new version
        REST_AD, // an advert in the restaurant
        REST_AD_MOVIE,
        FB_LOGIN,
        MAX,
    }
}
