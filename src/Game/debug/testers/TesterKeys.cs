namespace Kelu.Game;

/// <summary>The keys of the testers act when they are let go, and step through values in a circle.</summary>
static class TesterKeys
{
    public static bool Struck(Key key) => Input.WasReleased(key);

    public static int Next(int value, int most) => value >= most ? 0 : value + 1;

    public static int Previous(int value, int most) => value < 1 ? most : value - 1;

    /// <summary>Steps on with one key and back with the other; false if neither was struck.</summary>
    public static bool Step<T>(ref T value, int most, Key next, Key previous) where T : struct, Enum
    {
        int number = Convert.ToInt32(value);
        if (Struck(next)) number = Next(number, most);
        else if (Struck(previous)) number = Previous(number, most);
        else return false;
        value = (T)Enum.ToObject(typeof(T), number);
        return true;
    }
}
