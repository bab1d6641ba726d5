namespace Kelu.Game;

/// <summary>A steamer lined with cloths that are folded over the food one by one, and taken off again from the top.</summary>
public sealed class tool_mushiki_00 : Component
{
    const int Fold = 0, Unfold = 1;

    /// <summary>How much higher each cloth lies on those below.</summary>
    const float DIV_Y_CLOTH = 0.1f;

    public SceneObject[] p_ClothObjTbl = [];

    /// <summary>Where each cloth is swiped.</summary>
    public SceneObject[] p_CommandPosTbl = [];

    /// <summary>Each cloth's animations: fold and unfold.</summary>
    public func_SaveAnimID[] p_AnimTaskTbl = [];

    readonly List<int> s_CloseNoList = [];
    bool s_OpenAnimFlag;
    bool s_OpenAnimStartFlag;

    public SceneObject GetClothObj(int n) => p_ClothObjTbl[n];

    public SceneObject GetCommandPosObj(int n) => p_CommandPosTbl[n];

    public int GetClothNum() => p_ClothObjTbl.Length;

    /// <summary>Folds a cloth over the others.</summary>
    public void SetCloseAnim(int n)
    {
        if (s_CloseNoList.Contains(n)) return;
        p_ClothObjTbl[n].LocalPosition = new(0, DIV_Y_CLOTH * s_CloseNoList.Count, 0);
        Play(n, Fold, SE.SE_KYOTSU_UCHIWA_AOGU);
        s_CloseNoList.Add(n);
    }

    public void SetOpenAnimAll()
    {
        SetOpenAnimOne();
        (s_OpenAnimFlag, s_OpenAnimStartFlag) = (s_CloseNoList.Count > 0, false);
    }

    public void SetOpenAnimOne()
    {
        if (s_CloseNoList.Count > 0) Play(s_CloseNoList[^1], Unfold, SE.SE_KATA_OTOSU_OTOSU);
    }

    /// <summary>Whether no cloth moves.</summary>
    public bool CheckWait() => !s_OpenAnimFlag && Array.TrueForAll(p_AnimTaskTbl, HasPlayed);

    public bool CheckCloseAll() => s_CloseNoList.Count >= p_ClothObjTbl.Length;

    protected override void OnUpdate()
    {
        if (!s_OpenAnimFlag) return;
        if (!s_OpenAnimStartFlag)
        {
            s_OpenAnimStartFlag = true;
            return;
        }
        if (!HasPlayed(p_AnimTaskTbl[s_CloseNoList[^1]])) return;
        s_CloseNoList.RemoveAt(s_CloseNoList.Count - 1);
        SetOpenAnimAll();
    }

    static bool HasPlayed(func_SaveAnimID cloth) => qzModelAnim_Mecanim.IsEnd(cloth.GetModelAnimator(), 0);

    void Play(int cloth, int animation, SE sound)
    {
        qzModelAnim_Mecanim.SetResume(p_AnimTaskTbl[cloth].GetModelAnimator());
        p_AnimTaskTbl[cloth].Play(animation);
        SoundManager.playSEone(sound);
    }
}
