namespace Kelu.Game;

/// <summary>The player number of multi-play, which is never switched on. MAX stands for any player.</summary>
public enum MGMULTI_NO_DEF
{
    NONE, _01, _02, _03, _04, _05, _06, _07, _08, _09, _10, _11, _12, _13, _14, _15, _16, _17, _18, _19, _20, _21, _22, _23,
    MAX,
}
