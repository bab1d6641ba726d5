/*
 * Pours the dish's containers by itself once every slot has been filled. CheckIntoInIngred runs
 * once a frame and handles one container at a time: it brings it, shows its puddle, waits for its
 * end and only then counts it in m_iIntoInIngred. HasContainersLeft holds back the end of the dish
 * until that count is complete.
 */
namespace Kelu.MiniGames.MG003;

// Salt, pepper, soy sauce and water add themselves, one after the other, once all ingredients are in.
sealed partial class MG003_Saute_Main
{
    const float c_fFrm_PreInIngred = 2 * qzSysDef._FPS_UPDATE;
    const float PourSpeed = 2, PuddleScale = 7, PuddleFrames = 30;
    static readonly Vector3 c_vec3Pos_InIngred = new(67.5f, 20, 0), PuddlePlace = new(0, 0.8f, -10);

    SceneObject?[] m_resInIngreds = [];
    SceneObject? m_resInIngredAfter;
    MG_InIngredAnim? m_cmpInIngred;
    float m_fInIngredWaitCounter;

    /// <summary>How many containers have been poured, and how many puddles shown.</summary>
    int m_iIntoInIngred, m_iIntoInAfter;

    bool HasContainersLeft => m_iIntoInIngred < m_resInIngreds.Length;

    static SceneObject? LoadPouring(string name) => qzFileIO.LoadObjectOne(new(_Porlund_Folder.PUT_INGRED + name));

    void LoadContainers()
    {
        m_resInIngreds = Array.ConvertAll(Dish.Containers, LoadPouring);
        if (Dish.Puddles.Length > 0) m_resInIngredAfter = LoadPouring(s_sInIngredAfter_01);
    }

    void CheckIntoInIngred()
    {
        if (!HasContainersLeft || m_iIntoNum < Slots.Length) return;

        m_fInIngredWaitCounter += qzSysDef.qzCOUNT_UP();
        // The counter is not set back, so only the first container waits; the next follows in the
        // frame after the last one ends.
        if (m_fInIngredWaitCounter <= c_fFrm_PreInIngred) return;

        m_cmpInIngred ??= BringNextContainer();
        // The two counts are equal only until this container's puddle is shown, so each leaves
        // one. A dish with puddles needs a colour for each container.
        if (m_cmpInIngred.m_bWaterIn && m_resInIngredAfter != null && m_iIntoInAfter == m_iIntoInIngred)
        {
            MG_InIngredAnim.Entry_AfterWater(
                m_resInIngredAfter, m_objPan, PuddlePlace, Dish.Puddles[m_iIntoInAfter++], PuddleScale, PuddleFrames);
        }

        if (!m_cmpInIngred.IsEnd()) return;

        m_cmpInIngred.Release();
        m_cmpInIngred = null;
        m_iIntoInIngred++;
    }

    MG_InIngredAnim BringNextContainer()
    {
        var container = MG_InIngredAnim.Entry(m_resInIngreds[m_iIntoInIngred], c_vec3Pos_InIngred)!;
        container.Set_Speed(PourSpeed);
        ShowName(Slots.Length + m_iIntoInIngred);
        return container;
    }
}
