namespace Kelu.MiniGames.MG502;

/// <summary>The squid's controller: its parts, the places where they are worked, and their animations.</summary>
sealed class MG502_00 : PartedModel
{
    // By number.
    public const int Landing = 0, LegsOut = 1, SacStuck = 2, SacOut = 3, FinOff = 4, SkinOff = 6, InkBurst = 7;
    public const int Opened = 8, Halved = 9;

    static readonly string[] anmName =
    [
        "MG502_00_00__a00", "MG502_00_01__a00", "MG502_00_01__a01", "MG502_00_01__a02", "MG502_00_02__a00", "MG502_00_02__a01",
        "MG502_00_02__a02", "MG502_00_10__a00", "MG502_00_20__a00", "MG502_00_21__a00",
    ];
    static readonly int[] anmObj = [0, 1, 1, 1, 2, 2, 2, 3, 4, 5];

    public RawSquid Squid = null!;
    public SceneObject[] anm = [];
    public SceneObject obj = null!, body = null!, body2 = null!, legs = null!, sumi = null!;

    /// <summary>In the order in which they are cut off.</summary>
    public SceneObject[] Fins = [];

    /// <summary>The rings, in the order in which they are cut off.</summary>
    public SceneObject[] wagiri = [];

    /// <summary>What is left of the body after so many.</summary>
    public SceneObject[] Rests = [];

    /// <summary>Where the legs are pulled, and the ink sac.</summary>
    public SceneObject[] Locator1 = [];

    /// <summary>Where the fins are cut, and where the skin is taken hold of.</summary>
    public SceneObject[] Locator2 = [];

    /// <summary>Where each ring is cut off, or else the one place where the body is cut.</summary>
    public SceneObject[] Locator3 = [];

    protected override IReadOnlyList<(SceneObject Model, string State)> Animations =>
        field ??=
        [.. anmName.Zip(anmObj).Where(it => it.Second < anm.Length).Select(it => (anm[it.Second], it.First))];

    public static string StateOf(int animation) => anmName[animation];

    /// <summary>From the squid that lands to the one that is taken apart.</summary>
    public void changeObj()
    {
        anm[0].Active = anm[3].Active = false;
        obj.Active = anm[1].Active = anm[2].Active = body2.Active = true;
    }
}
