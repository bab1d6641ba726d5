/*
 * Keeps up to 16 icons in a static table and passes calls by slot number on to the icon found
 * there. InSlot is the common way in: it looks up the wanted component and gives null for an empty
 * slot, so the forwarded calls then do nothing. Judge icons are reached through the same table.
 * The touch checks here are a second route to Accept, beside the one that asks an icon directly.
 */
namespace Kelu.Game;

// Icons that a game keeps by number instead of by reference. The slot of a destroyed icon reads as empty.
public sealed partial class MG_Icon
{
    public const int sc_iIconMax = 16;

    static SceneObject?[] s_objIntoIcons = new SceneObject?[sc_iIconMax];

    /// <summary>
    /// Starts with an empty table but destroys nothing; Finalize_MGIcon is the call that destroys
    /// the icons still held.
    /// </summary>
    public static void Initialize() => s_objIntoIcons = new SceneObject?[sc_iIconMax];

    public static void Finalize_MGIcon()
    {
        foreach (var icon in s_objIntoIcons)
            icon?.Destroy();
        Array.Clear(s_objIntoIcons);
    }

    /// <summary>An icon that is already in the slot closes by itself.</summary>
    public static void Entry(int slot, SceneObject template, Vector3 position, float frames = 0)
    {
        // Must come before the slot is overwritten, since the old icon can no longer be reached by
        // number afterwards. It shrinks by its own updates while the new one opens.
        CloseIntoIcon(slot);
        s_objIntoIcons[slot] = Entry(template, position, frames);
    }

    public static void CloseIntoIcon(int slot) => InSlot<MG_Icon>(slot, warn: false)?.BeginClosing();

    public static bool IsIntoIconBufferFree(int slot) => s_objIntoIcons[slot] == null;

    public static void ChangeBaseIcon(int slot, SceneObject? template) => InSlot<MG_Icon>(slot)?.ChangeBaseIcon(template);

    public static void SetIntoIcon(int slot, SceneObject? template) => InSlot<MG_Icon>(slot)?.SetIntoIcon(template);

    public static void SetIntoIconBodyScale(int slot, float scale) => InSlot<MG_Icon>(slot)?.SetIntoIconBodyScale(scale);

    public static void SetJustTouch(int slot) => InSlot<MG_Icon>(slot)?.SetJustTouch();

    public static void SetType(int slot, _MG_ICON_TYPE_DEF type, bool restart = false) =>
        InSlot<MG_Icon>(slot)?.SetType(type, restart);

    /// <summary>
    /// An empty slot gives _MG_ICON_TYPE_MAX, which no working icon should carry as its type.
    /// </summary>
    public static _MG_ICON_TYPE_DEF GetIconType(int slot) =>
        InSlot<MG_Icon>(slot)?.m_eType ?? _MG_ICON_TYPE_DEF._MG_ICON_TYPE_MAX;

    public static void SetTimerTime(int slot, float frames) => InSlot<MG_Icon>(slot)?.SetTimerTime(frames);

    public static void SetIntoIconWaitExpandFrame(int slot, float frames) =>
        InSlot<MG_Icon>(slot, warn: false)?.SetIntoIconWaitExpandFrame(frames);

    public static void SetIntoIconExpandEnable(int slot, bool on) =>
        InSlot<MG_Icon>(slot, warn: false)?.SetIntoIconExpandEnable(on);

    public static void SetIntoIconScale(int slot, float x, float y) => InSlot<MG_Icon>(slot, warn: false)?.SetIntoIconScale(x, y);

    public static bool CheckIntoIcon(int slot = 0) => CheckIntoIcon_FingerNo(slot, 0);

    /// <summary>The first slot whose icon accepts the touch, or -1.</summary>
    public static int CheckIntoIcon_Finger(int finger = 0)
    {
        // The lowest slot wins where icons overlap, and the search ends there, so one call accepts
        // at most one icon.
        for (int slot = 0; slot < sc_iIconMax; slot++)
        {
            if (CheckIntoIcon_FingerNo(slot, finger))
                return slot;
        }
        return -1;
    }

    /// <summary>Unlike <see cref="pCheckIntoIcon"/>, this never waits for the finger to be lifted.</summary>
    public static bool CheckIntoIcon_FingerNo(int slot, int finger)
    {
        // The pattern turns away an empty slot and an icon that takes no touches in one test.
        if (InSlot<MG_Icon>(slot, warn: false) is not { TakesTouches: true } icon)
            return false;
        bool isDown = icon.m_bTpJustOnly ? qzInput.IsTpDatJust(finger) : qzInput.IsTpDat(finger);
        if (!isDown || !qzCommon.chkTPcell_Camera(icon.Object, View))
            return false;
        icon.Accept();
        return true;
    }

    internal static T? InSlot<T>(int slot, bool warn = true) where T : Component
    {
        // A filled slot whose object lacks a T also gives null, but without the warning.
        if (!IsIntoIconBufferFree(slot))
            return s_objIntoIcons[slot]!.Get<T>();
        if (warn)
            qzDebug.Warning($"MG_Icon: slot {slot} is empty");
        return null;
    }
}
