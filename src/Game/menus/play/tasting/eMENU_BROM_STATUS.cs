namespace Kelu.Game;

/// <summary>
/// What the eater of an order is doing. Odoroki: surprised. Cloche bikkuri: startled by the lid. Shishoku: tasting. Hirameki: an
/// idea. Kakikomu: wolfing down. Gokkun: a gulp. Furufuru: trembling. Hikituri: a stiff grimace.
/// </summary>
public enum eMENU_BROM_STATUS
{
    NONE, TOUJYOU, ODOROKI, CLOCHE_BIKKURI, FREEZE, SHISHOKU_WAIT, SHISHOKU_WAIT_DIRECT, SHISHOKU_HIRAMEKI, KAKIKOMU_LOOP, JUMP,
    GOOD, GOKKUN, GOKKUN2, R_GOOD, FURUFURU, HIKITURI, RESULTGOOD, RESULTNORMAL, RESULTBAD, RESULTBADZERO,

    /// <summary>Eats the dish until all bites are taken, and then has.</summary>
    STAY_KANSEI_EAT, STAY_KANSEI_EAT_WAIT,

    STAY_ANIMOUT, MAX,
}
