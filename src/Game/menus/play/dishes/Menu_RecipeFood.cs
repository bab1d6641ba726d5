/*
 * Switches a placed dish between its variants and keeps hold of the food, utensil and locator of
 * the one shown. OnCreated collects the variants by name, Entry_RecipeFood notes pattern and role,
 * and Set_RecipeFood makes the choice. OnStarted then prepares the collider, notes the size of the
 * food and adds the effect, so the choice and SetEffectOff belong before it.
 */
namespace Kelu.Game;

/// <summary>
/// A finished dish. Its children are variants, of which one is shown: "Base_NN" on its own utensil, or "Up_NN" as the
/// upper dish of a combination. A variant holds the food, the utensil and the locator on which a second dish stands.
/// </summary>
public sealed partial class Menu_RecipeFood : Component, ITriggerListener
{
    public enum RECIPE_FOOD_EFF { NONE, SMOKE, MAX }

    internal const string FoodName = "Re_food", UtensilName = "Re_tool", LocatorName = "Pos_Sub_01";
    const string KitchenVolume = "TouchCollider_Kitchen";

    public _ePPT_SMOKE_00_TYPE_DEF SMOKE_TYPE;
    public SceneObject? m_prefab_Effect;
    public Vector3 m_vec3Pos_Eff, m_vec3Rot_Eff, m_vec3Sca_Eff = Vector3.One;

    /// <summary>It is the lower dish, or the only one.</summary>
    bool m_bFoodDown;

    /// <summary>
    /// m_bUp_Base00 makes an upper dish show Base_00 whatever its pattern; a lower dish ignores it.
    /// </summary>
    bool m_bUp_Base00, m_bEffectOff, m_bHit_Kitchen;
    int m_iFoodPatNo;
    List<SceneObject> m_listObjBase = [], m_listObjUp = [];
    SceneObject? m_objPos, m_objFood, m_objTool, m_objEffect;
    RECIPE_FOOD_EFF m_eEffect_Type;

    /// <summary>The size of the food before the first bite.</summary>
    Vector3 m_vec3Sca = Vector3.One;

    public SceneObject? GetObj_Food() => m_objFood;

    public SceneObject? GetObj_Tool() => m_objTool;

    public SceneObject? GetObj_Effect() => m_objEffect;

    public SceneObject? GetObj_Pos() => m_objPos;

    public bool IsHit_Kitchen() => m_bHit_Kitchen;

    public void SetEffectOff() => m_bEffectOff = true;

    public void Set_RecipeFood(int iFoodPatNo, bool bUp_Base00)
    {
        (m_iFoodPatNo, m_bUp_Base00) = (iFoodPatNo, bUp_Base00);
        Set_RecipeFood();
    }

    public void Set_RecipeFood()
    {
        // SubstituteVariant relies on at least one Base variant, so without any the dish stays as
        // it is.
        if (m_listObjBase.Count == 0) return;
        // Hiding them all first leaves exactly one variant active, also when the pattern is
        // changed later.
        foreach (var variant in m_listObjBase.Concat(m_listObjUp)) variant.Active = false;
        var chosen = AskedVariant() ?? SubstituteVariant();
        chosen.Active = true;
        (m_objFood, m_objPos) = (chosen.Descendant(FoodName), chosen.Descendant(LocatorName));
        TakeUtensilFrom(chosen);
    }

    public void SetObj_Oya(SceneObject? objOya)
    {
        if (objOya == null) return;
        Object.SetParent(objOya);
        Object.At(Vector3.Zero).Turned(0, 0, 0).Scaled(1);
    }

    /// <summary>Shrinks the food to the share that is not eaten yet.</summary>
    public void SetObj_FoodEatPer(float fPer) => m_objFood?.LocalScale = m_vec3Sca * fPer;

    /// <summary>
    /// With 30 of 120 left, the smoke gets a share of 0.25. An effect of another kind is left
    /// alone.
    /// </summary>
    public void SetObj_FoodEatPer_Effect(float fPerNow, float fPerMax)
    {
        if (m_eEffect_Type == RECIPE_FOOD_EFF.SMOKE)
            m_objEffect?.Get<eff_PT_Smoke_00>()?.SetMaxParticles(SMOKE_TYPE, fPerNow / fPerMax);
    }

    /// <summary>
    /// Only the kitchen volume changes the flag. Touching or leaving other colliders meanwhile does
    /// not clear it.
    /// </summary>
    void ITriggerListener.OnTriggerEnter(Collider other) => m_bHit_Kitchen |= other.Object.Name == KitchenVolume;

    void ITriggerListener.OnTriggerExit(Collider other) => m_bHit_Kitchen &= other.Object.Name != KitchenVolume;

    protected override void OnCreated() => (m_listObjBase, m_listObjUp) = (VariantsOf("Base"), VariantsOf("Up"));

    protected override void OnStarted()
    {
        Object.Add(new RigidBody { IsKinematic = true, UseGravity = false });
        Object.Get<Collider>()?.IsTrigger = true;
        // The bites scale from this size: food placed at 0.72 shrinks to 0.36 when half is left.
        // If no variant has been chosen by now, the base stays at one.
        if (m_objFood != null) m_vec3Sca = m_objFood.LocalScale;
        // An upper dish gets no effect of its own.
        if (m_bFoodDown && !m_bEffectOff) AddEffect();
    }

    /// <summary>
    /// The part after the underscore is compared as a number, so 1 finds "Base_01". VariantsOf
    /// admits only names with an underscore, which keeps the index valid.
    /// </summary>
    static SceneObject? Pattern(List<SceneObject> variants, int number) =>
        variants.Find(variant => qzSystem.GetStringToNo(variant.Name.Split('_')[1]) == number);

    List<SceneObject> VariantsOf(string group) =>
        [.. Object.Children.ToArray().Where(child => child.Name.StartsWith($"{group}_", StringComparison.Ordinal))];

    /// <summary>
    /// An upper dish with pattern 1 shows Up_01; with pattern 0 it shows Base_01, or Base_00 if
    /// there is none. Null means that the pattern is missing, and the caller takes a substitute.
    /// </summary>
    SceneObject? AskedVariant() =>
        m_bFoodDown ? Pattern(m_listObjBase, m_iFoodPatNo)
        : m_bUp_Base00 ? Pattern(m_listObjBase, 0)
        : m_iFoodPatNo <= 0 ? Pattern(m_listObjBase, 1) ?? Pattern(m_listObjBase, 0)
        : Pattern(m_listObjUp, m_iFoodPatNo);

    /// <summary>
    /// A lower dish that lacks pattern 3 tries Base_01, then Base_00, then its first Base variant.
    /// An upper dish skips the first of these steps.
    /// </summary>
    SceneObject SubstituteVariant()
    {
        qzDebug.Warning($"選択されたパターンデータがありません。{Object.Name}:{m_iFoodPatNo}");
        return (m_bFoodDown ? Pattern(m_listObjBase, 1) : null) ?? Pattern(m_listObjBase, 0) ?? m_listObjBase[0];
    }

    void TakeUtensilFrom(SceneObject variant)
    {
        m_objTool = variant.Descendant(UtensilName);
        if (m_objTool == null) return;
        // An upper dish hides its utensil even when it shows a Base variant.
        m_objTool.Active = m_bFoodDown;
        qzModel_Material.SetOutline_Active(m_objTool, false);
    }

    void AddEffect()
    {
        if (m_prefab_Effect == null) return;
        m_objEffect = m_prefab_Effect.Copy(Object).At(m_vec3Pos_Eff);
        (m_objEffect.LocalAngles, m_objEffect.LocalScale) = (m_vec3Rot_Eff, m_vec3Sca_Eff);
        // An effect without this component stays visible, but its type remains NONE, so eating
        // does not thin it out.
        if (m_objEffect.Get<eff_PT_Smoke_00>() is not { } smoke) return;
        smoke.SetStrength(SMOKE_TYPE, _ePPT_SMOKE_00_STRENGTH_DEF._MIN);
        smoke.SetSimulationSpace(_ePT_SIMULATE_SPACE._WORLD);
        m_objEffect.SetLayerOfTree((int)eSYS_LAYER_DEF.eL_3D_01);
        m_eEffect_Type = RECIPE_FOOD_EFF.SMOKE;
    }
}
