namespace Kelu.Game;

public sealed partial class keluControl
{
    public enum TOOL_TYPE { _SPOON, _FORK, MAX }

    /// <summary>In place of a number of frames: move the lips until told to stop.</summary>
    public const int KELU_MOUTH_FRAME_NO_END = -1;

    /// <summary>In place of a number of frames: move the lips while a voice plays.</summary>
    public const int KELU_MOUTH_FRAME_VOICE = -2;

    internal const string SpoonPath = _Morvane_Folder.COM_TOOL_PROP + "tool_spoon_10Kelu";
    internal const string ForkPath = _Morvane_Folder.COM_TOOL_PROP + "tool_fork_10Kelu";

    static readonly SceneObject?[] s_clsFileDataToolMdl_Arry = new SceneObject?[(int)TOOL_TYPE.MAX];

    /// <summary>Whether the next body that is assembled holds spoon and fork.</summary>
    public bool m_bUseTool;

    keluControl_Hand? m_compControl_Hand;

    public static void loadTool() => LoadInto(s_clsFileDataToolMdl_Arry, SpoonPath, ForkPath);

    public void SetUseTool(bool bUseTool) => m_bUseTool = bUseTool;

    public void SetParent_HandRight(SceneObject obj) => qzModelUtil.SetParent(obj, m_objRHand);

    public bool SetTask_KeluControl_Mouth(int iFrameMax)
    {
        m_compKeluControl_Mouth?.SetTask_KeluControl_Mouth(iFrameMax);
        return true;
    }

    public void DelTask_KeluControl_Mouth() => m_compKeluControl_Mouth?.DelTask_KeluControl_Mouth();

    /// <summary>Has no effect.</summary>
    public bool SetTask_KeluControl_Mouth_Absolute(int iFrameMax) => true;

    public eKELU_ANIM_MOUTH_DEF GetTask_KeluControl_MouthNoAgo(eKELU_ANIM_MOUTH_DEF eAnim_Mouth) => eKELU_ANIM_MOUTH_DEF.NONE;

    // Brom's own body has its cutlery built in; he needs the props only when he wears Kelu's.
    void entryTool()
    {
        if (!m_bUseTool || (IsBrom && LoadedHead != eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE._MOTHERS_DAY)) return;
        Attach(s_clsFileDataToolMdl_Arry[(int)TOOL_TYPE._SPOON]?.Copy(), m_objRHand);
        Attach(s_clsFileDataToolMdl_Arry[(int)TOOL_TYPE._FORK]?.Copy(), m_objLHand);
    }
}
