/*
 * Builds an impact from two children of the template, a burst and a star. SetInit copies the
 * template and stores the type, angle and star settings, which OnStarted reads to show or hide the
 * burst and to copy the star into a fan. OnUpdate destroys the whole object once the burst and the
 * first star have played.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

public enum EFF_EF_SHOCH_00_TYPE { SHOCK, STAR, SHOCK_STAR }

/// <summary>An impact: a burst, a fan of little stars, or both. It points along its x axis and removes itself.</summary>
public sealed class eff_EF_Shock_00 : Component
{
    public const string c_sParticleName_Shock = "EFS_shock_00_00", c_sAnimName_Shock = "EFS_shock_00_00__a00";
    public const string c_sParticleName_Star = "EFS_shock_01_00", c_sAnimName_Star = "EFS_shock_01_00__a00";

    const float BurstSpeed = 0.75f;

    public float DIV_STAR_CENTER = 4;
    public EFF_EF_SHOCH_00_TYPE p_ShockType;
    public float p_Rot;
    public float p_StarRDiv = 60;
    public int p_StarNum = 3;

    /// <summary>
    /// Stays null when the type shows no burst.
    /// </summary>
    Animator? _burst;
    /// <summary>
    /// Stands for the whole fan; the other stars are not watched.
    /// </summary>
    Animator? _firstStar;

    /// <param name="StarRDiv">The angle of the stars' fan.</param>
    [return: NotNullIfNotNull(nameof(ShockData))]
    public static SceneObject? SetInit(
        SceneObject? ShockData, Vector3 Pos, EFF_EF_SHOCH_00_TYPE ShockType, float Rot, float StarRDiv, int StarNum)
    {
        if (!Given.Template(ShockData)) return null;
        var shock = EffectSpawn.CopyAt(ShockData, Pos, new(0, 0, Rot)).Get<eff_EF_Shock_00>()!;
        (shock.p_ShockType, shock.p_Rot, shock.p_StarRDiv, shock.p_StarNum) = (ShockType, Rot, StarRDiv, StarNum);
        return shock.Object;
    }

    [return: NotNullIfNotNull(nameof(ShockData))]
    public static SceneObject? SetInit_NotStar(SceneObject? ShockData, Vector3 Pos, float Rot = 0) =>
        SetInit(ShockData, Pos, EFF_EF_SHOCH_00_TYPE.SHOCK, Rot, 0, 0);

    public void SetDIV_STAR_CENTER(float in_DIV_STAR_CENTER) => DIV_STAR_CENTER = in_DIV_STAR_CENTER;

    protected override void OnStarted()
    {
        // Sets the z angle again from the field, so an object placed without SetInit is turned by
        // p_Rot too.
        Object.Angles = Object.Angles.WithZ(p_Rot);
        var burst = Object.Child(c_sParticleName_Shock)!;
        burst.Active = p_ShockType != EFF_EF_SHOCH_00_TYPE.STAR;
        _burst = burst.Active ? burst.GetInTree<Animator>() : null;
        _burst?.Speed = BurstSpeed;

        var star = Object.Child(c_sParticleName_Star)!;
        // STAR shows at least one star, even for a count of 0, because it has no burst; SHOCK_STAR
        // takes the count as given.
        if (p_ShockType == EFF_EF_SHOCH_00_TYPE.STAR) FanOut(star, Math.Max(p_StarNum, 1));
        else if (p_ShockType == EFF_EF_SHOCH_00_TYPE.SHOCK_STAR) FanOut(star, p_StarNum);
        // The child is only the pattern for the copies, so it is hidden after they are made, and
        // for SHOCK as well.
        star.Active = false;
    }

    protected override void OnUpdate()
    {
        if (EffectSpawn.HasPlayed(_burst) && EffectSpawn.HasPlayed(_firstStar)) Object.Destroy();
    }

    void FanOut(SceneObject star, int count)
    {
        for (int i = 0; i < count; i++)
        {
            // Spreads the stars evenly around the x axis: 3 stars over 60 degrees stand at -30, 0
            // and 30. A single star goes to 0, which also avoids dividing by zero.
            float angle = count < 2 ? 0 : p_StarRDiv * (i / (count - 1f) - 0.5f);
            // With a distance of 4, the star at 30 degrees stands at about (3.46, 2, -1).
            var place = new Vector3(DIV_STAR_CENTER * Maths.Cos(angle), DIV_STAR_CENTER * Maths.Sin(angle), -1);
            var copy = EffectSpawn.CopyUnder(star, Object, place, new(0, 0, angle));
            _firstStar ??= copy.GetInTree<Animator>();
        }
    }
}
