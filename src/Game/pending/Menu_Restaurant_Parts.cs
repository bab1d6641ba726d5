namespace Kelu.Game;

/// <summary>Stand-in for a piece of the restaurant's furniture. It has only the types that the save speaks in.</summary>
public sealed class Menu_Restaurant_Parts : Component
{
    public enum _CATEGORY { NONE, FLOOR, WALL, TABLE, CHAIR, F_ITEM, W_ITEM, ENTRANCE, COUNTER, MAX, ENTDOOR }

    public sealed class _LOCAL_DATA
    {
        public const byte ATTR_BIT_ROT = 3;
        public const byte ATTR_BIT_ONE_KIND = 4;

        public byte category;
        public byte indexNo;
        public byte x;
        public byte y;
        public byte rot;
        public byte attr;
    }
}
