/*
 * Shows the finished dish and takes bites out of it. Entry stores what to serve and where, and
 * OnStarted puts the food on the tray but keeps it hidden until Set_ClocheFuta_Open sends the lid
 * away and lets it pop up. SetRecipeFood_Eat then adds one numbered hole at a time under
 * m_objMoguOya, a group placed on the screen over the dish. SetFoodActive destroys this group, and
 * from then on bites are ignored.
 */
namespace Kelu.Game;

/// <summary>The finished dish on the table: under its cloche at first, and then with more and more bites gone.</summary>
public sealed class Menu_OrderResult_Kannseizu : Component
{
    const float FRAME_CLOCHE_MOVE = 15, FUTA_MOVE_JUMP_Y = 10, F_SCALE_FOOD_MOGU = 1.8f, PopSeconds = 1;
    /// <summary>
    /// Place of the lid in m_objCloche_Array, which therefore needs at least three entries.
    /// OrderResultScene leaves the middle one null.
    /// </summary>
    const int Lid = 2;

    /// <summary>The last bites also clear away what stands between the first ones.</summary>
    const int FirstBites = 5;
    const float ClearingShare = 1.1f;

    static readonly Vector3 VEC_POS_FUTA_OUT = new(-20, 20, 0), VEC_ROT_FUTA_OUT = new(0, 0, 120);

    /// <summary>Where the bites go, from the far side of the dish to the near one: x, y and turn on the screen.</summary>
    static readonly Vector3[] s_clsTblFoodMoguTbl_Array =
    [
        new(0, 200, 348.42f), new(-160, 200, 351.1f), new(160, 200, 28.45f), new(160, 150, 341.5f), new(0, 150, 0),
        new(-160, 150, 344.55f), new(-160, 50, 20.05f), new(0, 50, 13.96f), new(160, 50, 311.89f), new(0, 0, 0), new(0, 0, 0),
    ];

    public SceneObject m_objIcon_Oya = null!, m_objCloche_FoodPos = null!, m_objMask_Prefab = null!;

    /// <summary>The tray, what lies on it, and the lid.</summary>
    public SceneObject?[] m_objCloche_Array = [];

    Menu_RecipeFood_Combi m_compCombi = null!;
    SceneObject? m_objMoguOya;
    COMBI_LOAD_DATA m_clsCombiLoad = null!;
    Vector3 m_vec3Pos_Food, m_vec3Rot_Food, m_vec3Sca_Food;

    public static Menu_OrderResult_Kannseizu Entry(
        SceneObject objPrefab, SceneObject objOya, COMBI_LOAD_DATA clsCombiLoad, Vector3 vec3Pos_Food, Vector3 vec3Rot_Food,
        Vector3 vec3Sca_Food)
    {
        var dish = Placing.Copy<Menu_OrderResult_Kannseizu>(objPrefab, objOya);
        dish.m_clsCombiLoad = clsCombiLoad;
        (dish.m_vec3Pos_Food, dish.m_vec3Rot_Food, dish.m_vec3Sca_Food) = (vec3Pos_Food, vec3Rot_Food, vec3Sca_Food);
        return dish;
    }

    public void Set_ClocheFuta_Open()
    {
        if (m_objCloche_Array[Lid] is { } lid)
        {
            lid.FadeOnce(eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, FRAME_CLOCHE_MOVE);
            task_ModelCircleJump.Entry(lid, VEC_POS_FUTA_OUT, FUTA_MOVE_JUMP_Y, FRAME_CLOCHE_MOVE,
                in_bAutoRelease: true)?.SetRotate(VEC_ROT_FUTA_OUT);
        }
        SoundManager.playSE(SE.SE_KYOTSU_NABE_FUTAWOTORU);
        SoundManager.playSE(SE.KELU4_MGCOM_GETTIME);
        m_compCombi.Object.Active = true;
        // Starts with no width or height but with a depth of 1, so the tween to One stretches x
        // and y only.
        m_compCombi.Object.LocalScale = Vector3.UnitZ;
        Tween.ScaleTo(m_compCombi.Object, Vector3.One, PopSeconds, Ease.OutElastic);
        // After counts in seconds, so the 15 frames of the lid's flight are divided by the frame
        // rate to let this sound fall at its end.
        After(FRAME_CLOCHE_MOVE / qzSysDef._FPS_UPDATE, static () => SoundManager.playSE(SE.CLOSE_MONEY_MOVE));
    }

    /// <summary>Shows or hides the food, and closes all bites for good.</summary>
    public void SetFoodActive(bool bOnOff)
    {
        m_compCombi.SetActive_Food(bOnOff);
        m_objMoguOya?.Destroy();
        m_objMoguOya = null;
    }

    public void Set_FoodRot(Vector3 vec3Rot) => m_objCloche_FoodPos.LocalAngles = vec3Rot;

    public void SetRecipeFood_EatPer(float fPerNow, float fPerMax) => m_compCombi.SetObj_FoodEatPer_Effect(fPerNow, fPerMax);

    public void SetRecipeFood_Eat(bool bSeOn, int iFoodMoguCnt)
    {
        // The table has 11 entries, so the numbers 0 to 10 bite, and 11 or more do nothing.
        if (m_objMoguOya == null || iFoodMoguCnt >= s_clsTblFoodMoguTbl_Array.Length) return;
        // Placed anew for each bite, since where the dish appears on the screen depends on the
        // camera. The earlier holes move along with the group.
        m_objMoguOya.Position = qzModel_Matrix.Get_ScreenTranse(m_objIcon_Oya);
        var bite = s_clsTblFoodMoguTbl_Array[iFoodMoguCnt];
        // From the sixth bite on, the older holes grow before the new one is added, which so keeps
        // its own size: number 5 widens 0 to 4, number 6 widens 0 to 5.
        if (iFoodMoguCnt >= FirstBites)
            foreach (var hole in m_objMoguOya.GetAllInTree<FoodHole>()) hole.Widen(ClearingShare);
        // The third table value is a turn and not a depth, so it goes into the angles and the
        // position gets a z of 0.
        Menu_RResult_Mask.EntryMask_Se(m_objMask_Prefab, m_objMoguOya, bite.WithZ(0), new(0, 0, bite.Z),
            new(F_SCALE_FOOD_MOGU, F_SCALE_FOOD_MOGU, 1), bSeOn);
    }

    protected override void OnStarted()
    {
        // This size is for the dish alone. The bites hang under Object instead and bring their own
        // scale of 1.8.
        m_objIcon_Oya.At(m_vec3Pos_Food).LocalScale = m_vec3Sca_Food;
        m_compCombi = Menu_RecipeFood_Combi.Serve(m_clsCombiLoad, m_objCloche_FoodPos);
        // Comes on top of the 10 degrees that the scene gives the icon, so the 10 from
        // Menu_OrderResult make 20 in all.
        Set_FoodRot(m_vec3Rot_Food);
        m_compCombi.Object.Active = false;
        m_objMoguOya = Ui.Group(Object, "Mogu_Oya");
    }
}
