namespace Kelu.Game;

/// <summary>The models of the player's hands, named like their templates.</summary>
public enum eKELU_HAND_FILE_NO
{
    Hand_01, Hand_02, Hand_07, Hand_12, Hand_13, Hand_15, Hand_16, Hand_21, Hand_24, Hand_31, Hand_34, Hand_56, Hand_67,
}

/// <summary>
/// The holders of the hands' animation controllers, each named after the hand that it fits and the game that it serves.
/// </summary>
public enum eKELU_HAND_ANIM_NO
{
    hand_01_MG010, hand_01_MG012, hand_01_MG045_00, hand_01_MG045_01, hand_01_MG060, hand_01_MG120, hand_01_MG125,
    hand_01_MG126_01, hand_01_MG184, hand_01_MG206, hand_01_MG328_00, hand_02_MG010, hand_02_MG012, hand_02_MG045_01,
    hand_02_MG120, hand_02_MG125, hand_02_MG126_01, hand_02_MG146, hand_02_MG206, hand_02_MG304, Hand_15, NONE,
}

/// <summary>
/// Loads the player's hands and fits them with a game's animations. On a hand, it ties each collider to its locator.
/// </summary>
public sealed class Hand_Common : Component
{
    public static readonly IReadOnlyList<string> HAND_FILE_NAME = Enum.GetNames<eKELU_HAND_FILE_NO>();
    public static readonly IReadOnlyList<string> HAND_ANIM_FILE_NAME = Enum.GetNames<eKELU_HAND_ANIM_NO>()[..^1];

    public SceneObject[] p_Hand_Locator = [];
    public SceneObject[] p_Hand_Collider = [];

    public static SceneObject? Load(eKELU_HAND_FILE_NO in_HandNo) =>
        qzFileIO.LoadObjectOne(new QZ_FILE_PARA(_heslip_Folder.HAND + HAND_FILE_NAME[(int)in_HandNo]));

    public static SceneObject? LoadAnim(eKELU_HAND_ANIM_NO in_AnimNo) => in_AnimNo == eKELU_HAND_ANIM_NO.NONE
        ? null
        : qzFileIO.LoadObjectOne(new QZ_FILE_PARA(_heslip_Folder.HAND_ANIM + HAND_ANIM_FILE_NAME[(int)in_AnimNo]));

    /// <summary>
    /// A new hand under a parent, with the holder's controller and table of animations if the holder is made for it.
    /// </summary>
    public static SceneObject SetInit(SceneObject in_HandData, SceneObject? in_HandAnimControllerObj, SceneObject? in_OyaObj)
    {
        var hand = in_HandData.Copy();
        hand.SetParent(in_OyaObj, keepWorldPose: true);
        if (in_HandAnimControllerObj == null)
        {
            return hand;
        }

        if (!in_HandAnimControllerObj.Name.Contains(in_HandData.Name, StringComparison.OrdinalIgnoreCase))
        {
            qzDebug.Warning($"{in_HandAnimControllerObj.Name}Not Anim {in_HandData.Name}");
            return hand;
        }

        hand.GetInTree<Animator>(includeInactive: true)?.Controller = Hand_AnimData.GetAnimController(in_HandAnimControllerObj);
        if (Hand_AnimData.GetAnimIDTask(in_HandAnimControllerObj) is { } table)
        {
            func_SaveAnimID.AddComp(hand, table);
        }

        return hand;
    }

    public SceneObject? GetLocator(int in_LocatorNo) => Prop.Locator(p_Hand_Locator, in_LocatorNo);

    protected override void OnCreated()
    {
        if (p_Hand_Locator.Length != p_Hand_Collider.Length)
        {
            qzDebug.Warning("LocatorNum != ColliderNum NG!!!");
            return;
        }

        // Colliders are modelled in the space of the whole hand; from here on they follow their locators.
        foreach (var (locator, collider) in p_Hand_Locator.Zip(p_Hand_Collider))
        {
            collider.SetParent(locator);
            collider.Position = Object.Position;
            collider.Rotation = Object.Rotation;
            collider.Active = true;
        }

        qzModel_Material.SetOutline_Active(Object, false);
    }
}
