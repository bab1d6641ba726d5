namespace Kelu.Game;

// The animation states, in the order of their enumerations. They are the same for both characters.
public sealed partial class keluControl
{
    const int BodyLayer = 0;
    const int EyeLayer = 0;
    const int MouthLayer = 1;
    const int FaceLayer = 2;

    internal static readonly string[] s_strAnimBodyName =
    [
        "body_99_00__a100_00", // WAIT
        "body_99_00__a100_01", // WAIT_MG
        "body_99_00__a101_00", // RESULT_VERYGOOD
        "body_99_00__a103_00", // RESULT_BAD
        "body_99_00__a104_00", // RECOVRY_SUCCESS
        "body_99_00__a106_00", // SHOCK
        "body_99_00__a110_00", // SINGLE_GOOD
        "body_99_00__a114_00", // GATTU_SMALL
        "body_99_00__a117_00", // GATTU
        "body_99_00__a121_00", // SMISS1
        "body_99_00__a123_00", // YAREYARE
        "body_99_00__a124_00", // UDEKUMI_WAIT
        "body_99_00__a125_00", // TAIKO
        "body_99_00__a204_00", // SHISHOKU_OISHII
        "body_99_00__a300_00", // BROM_SHISHOKU
        "body_99_00__a300_02", // BROM_SHISHOKU_WAIT
        "body_99_00__a300_03", // BROM_CLOCHE_OPEN
        "body_99_00__a300_04", // BROM_GOKKUN
        "body_99_00__a300_05", // BROM_R_GOOD
        "body_99_00__a300_07", // BROM_FREEZE_LOOP
        "body_99_00__a300_08", // BROM_KIRAKIRA_LOOP
        "body_99_00__a300_09", // BROM_KAKIKOMU_LOOP
        "body_99_00__a300_10", // BROM_JUMP
        "body_99_00__a300_12", // BROM_FURUFURU
        "body_99_00__a300_14", // BROM_HIKITURI
        "body_99_00__a300_16", // BROM_KYOROKYORO_LOOP
        "body_99_00__a300_18", // BROM_GOOD
        "body_99_00__a310_00", // GOCHISOU_BAD
        "body_99_00__a311_00", // GOCHISOU_NORMAL
        "body_99_00__a312_00", // GOCHISOU_GOOD
        "",
    ];

    internal static readonly string[] s_strAnimEyeName =
    [
        "head_00_00__eye_a000_00", // NORMAL
        "head_00_00__eye_a001_00", // BECHA
        "head_00_00__eye_a003_00", // RESULT_VERYGOOD
        "head_00_00__eye_a004_00", // RESULT_GOOD
        "head_00_00__eye_a005_01", // HEART
        "head_00_00__eye_a007_00", // RECOVRY_SUCCESS
        "head_00_00__eye_a008_00", // MG_FAIL
        "head_00_00__eye_a010_00", // BIKKURI
        "head_00_00__eye_a105_00", // SMISS2_FUSHIME
        "head_00_00__eye_a106_00", // TENME
        "head_00_00__eye_a300_00", // BROM_SHISHOKU
        "head_00_00__eye_a300_07", // BROM_FREEZE_LOOP
        "head_00_00__eye_a300_08", // BROM_KIRAKIRA_LOOP
        "head_00_00__eye_a300_10", // BROM_JUMP
        "head_00_00__eye_a300_14", // BROM_HIKITURI
        "head_00_00__eye_a300_16", // BROM_KYOROKYORO_LOOP
        "",
    ];

    internal static readonly string[] s_strAnimFaceName =
        ["head_00_00__face_Default", "head_00_00__face_a000_00", "head_00_00__face_a000_01", ""];

    internal static readonly KELU_CTRL_MOUTH_TABLE[] s_clsMouthTbl =
    [
        new("head_00_00__mouth_a000_00", true), // NORMAL
        new("head_00_00__mouth_a000_01", true), // NORMAL_NO_AGO
        new("head_00_00__mouth_a002_00", true), // RESULT_VERYGOOD
        new("head_00_00__mouth_a003_00", true), // RESULT_GOOD
        new("head_00_00__mouth_a003_01", true), // RESULT_GOOD_NO_AGO
        new("head_00_00__mouth_a004_00", true), // RESULT_BAD
        new("head_00_00__mouth_a004_01", true), // RESULT_BAD_NO_AGO
        new("head_00_00__mouth_a005_00", false), // SHOCK
        new("head_00_00__mouth_a300_00", false), // BROM_SHISHOKU
        new("head_00_00__mouth_a300_02", false), // BROM_SHISHOKU_WAIT
        new("head_00_00__mouth_a300_03", false), // BROM_CLOCHE_OPEN
        new("head_00_00__mouth_a300_04", false), // BROM_GOKKUN
        new("head_00_00__mouth_a300_05", false), // BROM_R_GOOD
        new("head_00_00__mouth_a300_07", false), // BROM_FREEZE_LOOP
        new("head_00_00__mouth_a300_08", false), // BROM_KIRAKIRA_LOOP
        new("head_00_00__mouth_a300_09", false), // BROM_KAKIKOMU_LOOP
        new("head_00_00__mouth_a300_10", false), // BROM_JUMP
        new("head_00_00__mouth_a300_12", false), // BROM_FURUFURU
        new("head_00_00__mouth_a300_14", false), // BROM_HIKITURI
        new("head_00_00__mouth_a300_16", false), // BROM_KYOROKYORO_LOOP
        new("", false),
    ];

    /// <param name="m_bAnimStop">Whether the mouth stands still on its first frame unless the character speaks.</param>
    public sealed record KELU_CTRL_MOUTH_TABLE(string m_strAnimMouthName, bool m_bAnimStop) : IShared;
}
