/*
 * Collects path prefixes for Qv's resources, together with the text and sound folders, which lie
 * outside the Qv tree.
 */
namespace Kelu.Game;

/// <summary>The resource folders of the area "Qv". A resource's path is one of these followed by its name.</summary>
public static class _Qv_Folder
{
    public const string NATIVE = "Qv/Common/Native/Props/";
    public const string _DEBUG = "Qv/_Debug/";
    public const string _TEST = "Qv/_Test/";
    public const string MESS = "Qv/Common/kelu_mess/Props/";
    public const string METER = "Qv/MG/_common/Props/Meter/";
    public const string Timer = "Qv/MG/_common/Props/Timer/";
    /// <summary>
    /// Holds to the name "yaji", which GuidedRecogniser uses for its guide arrow.
    /// </summary>
    public const string YAJI = "Qv/MG/_common/Props/Yaji/";
    /// <summary>
    /// TEXT and SOUND do not begin with Qv/, so they do not move with that tree.
    /// </summary>
    public const string TEXT = "Languages/";
    public const string SOUND = "_Sound/";
    /// <summary>
    /// Three literals share the folder MG056_morituke; renaming it means changing all three.
    /// </summary>
    public const string MG056_Icon = "Qv/MG/MG056_morituke/Prefabs/";
    public const string MG056_Sub = "Qv/MG/MG056_morituke/Sub/";
    public const string MG056_Main = "Qv/MG/MG056_morituke/Main/";
    public const string MG078 = "Qv/MG/MG078_Oven/Props/";
    public const string MG096 = "Qv/MG/MG096_Ajitsuke/Props/";
    public const string MG510 = "Qv/MG/MG510_Crab/Props/";
    public const string MG262 = "Qv/MG/MG262_Piece2/Props/";
    public const string MG120 = "Qv/MG/MG120_koneru/Props/";
    public const string TEX_CLOCK = "Qv/MG/_common/_Clock/Col/";
}
