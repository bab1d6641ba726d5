namespace Kelu.Game;

/// <summary>
/// The scene that every mini-game starts through. If the game's template was fetched from a bundle, this scene becomes
/// the game's; otherwise it loads the game's own scene.
/// </summary>
public sealed class qzSceneLoad_Bundle : Component
{
    public const string SceneName = "qzSceneLoad_Bundle";

    /// <summary>The mini-game scene to start.</summary>
    public static string s_strFileName = "";

    /// <summary>It is kept after use, so that a retry needs no second download.</summary>
    public static SceneObject? s_objPrefab_MG;

    /// <summary>What a bundled game finds around it; switched off until it is needed.</summary>
    public SceneObject? m_objMainSystem, m_objGameSystem, m_objKitchen;

    public static void SetFileName(string strFileName) => s_strFileName = strFileName;

    public static void LoadMG(SceneObject? objPrefab_MG) => s_objPrefab_MG = objPrefab_MG;

    public static void ReleaseMG() => s_objPrefab_MG = null;

    protected override void OnStarted()
    {
        if (s_strFileName == "")
        {
            Log.Warning("qzSceneLoad_Bundle:ファイル名が設定されていません。");
            return;
        }

        if (s_objPrefab_MG != null) BecomeTheGame(s_objPrefab_MG);
        else _MenuSystem.GoOnTo(qzSceneManager.LoadSceneAsync(s_strFileName));
        Object.Destroy();
    }

    void BecomeTheGame(SceneObject template)
    {
        qzModelUtil.SetActive(m_objMainSystem, true);
        // Two game systems would both end the game.
        qzModelUtil.SetActive(m_objGameSystem, template.GetInTree<_GameSystem>() == null);
        qzModelUtil.SetActive(m_objKitchen, true);
        template.Copy();
    }

    sealed class Content : IContent
    {
        public void Register(Catalogue catalogue) => catalogue.Scene(SceneName, () =>
            new SceneObject(SceneName).Add(new qzSceneLoad_Bundle
            {
                m_objGameSystem = Waiting(_GameSystem.TemplatePath),
                m_objKitchen = Waiting(keluKitchen.TemplatePath),
            }));

        static SceneObject? Waiting(string path) =>
            s_objPrefab_MG == null ? null : Resources.Template(path)?.Copy(setUp: copy => copy.Active = false);
    }
}
