namespace Kelu.Game;

/// <summary>Writes the save whenever the player signs in to the game service or out of it. It lives with its scene.</summary>
public sealed class qzGCConnectCheck : Component
{
    static qzGCConnectCheck? instance;

    bool m_bIsConnect;

    public static SceneObject Template => SceneObject.Template(ServicesContent.Build<qzGCConnectCheck>);

    public static qzGCConnectCheck Init(SceneObject template)
    {
        if (instance == null) instance = template.Copy().Get<qzGCConnectCheck>()!;
        return instance;
    }

    public static qzGCConnectCheck Init(SceneObject? parent, SceneObject template)
    {
        var watcher = Init(template);
        if (parent != null) watcher.Object.SetParent(parent);
        return watcher;
    }

    protected override void OnCreated() => m_bIsConnect = qzAchieve.isConnect();

    protected override void OnUpdate()
    {
        if (m_bIsConnect == qzAchieve.isConnect()) return;
        m_bIsConnect = qzAchieve.isConnect();
        qzSaveData.SET_SAVE_GOOGLE_LOGIN(m_bIsConnect);
        keluSaveData.memCardChkWrite();
    }
}
