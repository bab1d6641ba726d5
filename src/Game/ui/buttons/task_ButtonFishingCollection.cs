using static Kelu.Game.BUTTON_MODE_DEF;

namespace Kelu.Game;

/// <summary>On the button of the fishing collection: the "new" mark while a fish in it has not been looked at.</summary>
public sealed class task_ButtonFishingCollection : Component
{
    const int Fish = 28;

    static readonly Vector3 VEC_POS_NEW = new(-30, 40, -1);

    public SceneObject m_prefabNewDisp = null!;

    SceneObject? m_objNewDisp;

    protected override void OnUpdate()
    {
        var mode = Object.Get<task_SpriteButton>()?.GetButtonMode();
        if (mode is not (IN or OUT or WAIT)) return;
        bool isNew = mode != OUT && IsAnyFishNew();
        if (isNew == (m_objNewDisp != null)) return;
        if (isNew) m_objNewDisp = task_NewDisp.Entry(m_prefabNewDisp, Object, VEC_POS_NEW, Vector3.Zero, Vector3.One);
        else
        {
            m_objNewDisp!.Destroy();
            m_objNewDisp = null;
        }
    }

    static bool IsAnyFishNew()
    {
        for (int fish = 0; fish < Fish; fish++)
            if (keluSaveData.GET_SAVE_FISHING_COLLECTION_OPEN(fish) == qzSaveData.OPEN_FLG.NEW) return true;
        return false;
    }
}
