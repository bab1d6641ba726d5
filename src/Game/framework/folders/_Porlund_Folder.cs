/*
 * Supplies the path prefixes for Porlund's resources: a few common folders first, then one for
 * each listed mini-game, then the MGMulti variants.
 */
namespace Kelu.Game;

/// <summary>The resource folders of the area "Porlund". A resource's path is one of these followed by its name.</summary>
public static class _Porlund_Folder
{
    public const string TEST = "Porlund/Test/Props/";
    public const string COMMON = "Porlund/Common/Prefabs/";
    public const string COMMON_TEX = "Porlund/Common/Textures/";
    /// <summary>
    /// _Morvane_Folder.COM_IN_INGRED_PROP repeats this text, so a change here has to be made there
    /// too.
    /// </summary>
    public const string PUT_INGRED = "Porlund/_putIngred/Props/";
    public const string MG006 = "Porlund/MG/MG006_PutInBowl/Props/";
    public const string MG012 = "Porlund/MG/MG012_Knead/Props/";
    public const string MG014 = "Porlund/MG/MG014_DivideCut/Props/";
    public const string MG015 = "Porlund/MG/MG015_TakeLettuce/Props/";
    /// <summary>
    /// The spelling "SupereChop" is part of the path and recurs in MGMulti_025; it has to agree
    /// with the folder's name letter for letter.
    /// </summary>
    public const string MG025 = "Porlund/MG/MG025_SupereChop/Props/";
    public const string MG026 = "Porlund/MG/MG026_Peeler/Props/";
    public const string MG039 = "Porlund/MG/MG039_Slicer/Props/";
    public const string MG042 = "Porlund/MG/MG042_CutSinew/Props/";
    public const string MG043 = "Porlund/MG/MG043_Slap/Props/";
    public const string MG044 = "Porlund/MG/MG044_CanOpen/Props/";
    public const string MG058 = "Porlund/MG/MG058_PickBud/Props/";
    public const string MG202 = "Porlund/MG/MG202_TearLeaf/Props/";
    public const string MG233 = "Porlund/MG/MG233_MakeCabbageRoll/Props/";
    public const string MG267 = "Porlund/MG/MG267_PotatoCutter/Props/";
    /// <summary>
    /// From here on, each prefix has a counterpart above with the same number and ending:
    /// MGMulti_012_Knead pairs with MG012_Knead. They are different folders, so choosing the wrong
    /// constant still compiles but looks elsewhere.
    /// </summary>
    public const string MGMulti_012 = "Porlund/MG/MGMulti_012_Knead/Props/";
    public const string MGMulti_014 = "Porlund/MG/MGMulti_014_DivideCut/Props/";
    public const string MGMulti_015 = "Porlund/MG/MGMulti_015_TakeLettuce/Props/";
    public const string MGMulti_025 = "Porlund/MG/MGMulti_025_SupereChop/Props/";
    public const string MGMulti_026 = "Porlund/MG/MGMulti_026_Peeler/Props/";
    public const string MGMulti_043 = "Porlund/MG/MGMulti_043_Slap/Props/";
    public const string MGMulti_044 = "Porlund/MG/MGMulti_044_CanOpen/Props/";
    public const string MGMulti_267 = "Porlund/MG/MGMulti_267_PotatoCutter/Props/";
}
