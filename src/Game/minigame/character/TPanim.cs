namespace Kelu.Game;

/// <summary>
/// Animates a face that is drawn with textures. Clips animate the numbers of the drivers, which carry one of the three
/// m_bAnimOn flags; the base, which carries none, turns the whole part of those numbers into textures of its target's material.
/// </summary>
public sealed class TPanim : Component
{
    public bool m_bAnimOn_Mouth;
    public bool m_bAnimOn_Eye;
    public bool m_bAnimOn_Face;
    public SceneObject? m_objTarget;
    public TPanim? m_compTPanim_Base;

    // The face
    public bool UseMainAnim;
    public Texture?[] MainTex = [];
    public float MainAnim;

    // The right eye
    public bool UseDecalAnim;
    public Texture?[] DecalTex = [];
    public float DecalAnim;

    // The mouth
    public bool UseDecal2Anim;
    public Texture?[] DecalTex2 = [];
    public float DecalAnim2;

    // The left eye
    public bool UseDecal3Anim;
    public Texture?[] DecalTex3 = [];
    public float DecalAnim3;

    // The index asked for, and the index shown
    int m_iFace, m_iFace_bk = -1;
    int m_iMouth, m_iMouth_bk = -1;
    int m_iEye_R, m_iEye_R_bk = -1;
    int m_iEye_L, m_iEye_L_bk = -1;

    int FittingMouth => (int)((MouthLook)m_iMouth).Under((EyeLook)m_iEye_R);

    public void SetAnimFace(int iFace) => m_iFace = iFace;

    public void SetAnimEyeRight(int iEye_R) => m_iEye_R = iEye_R;

    public void SetAnimMouth(int iMouth) => m_iMouth = iMouth;

    public void SetAnimEyeLeft(int iEye_L) => m_iEye_L = iEye_L;

    protected override void OnUpdate()
    {
        if (m_bAnimOn_Face || m_bAnimOn_Eye || m_bAnimOn_Mouth) Drive();
        else ShowAsked();
    }

    void Drive()
    {
        if (m_compTPanim_Base == null) return;
        if (UseMainAnim && m_bAnimOn_Face) m_compTPanim_Base.SetAnimFace((int)MainAnim);
        if (UseDecalAnim && m_bAnimOn_Eye) m_compTPanim_Base.SetAnimEyeRight((int)DecalAnim);
        if (UseDecal2Anim && m_bAnimOn_Mouth) m_compTPanim_Base.SetAnimMouth((int)DecalAnim2);
        if (UseDecal3Anim && m_bAnimOn_Eye) m_compTPanim_Base.SetAnimEyeLeft((int)DecalAnim3);
    }

    void ShowAsked()
    {
        if (UseMainAnim) Show(Material.TextureName, MainTex, m_iFace, ref m_iFace_bk);
        if (UseDecalAnim) Show(FaceSurface.RightEyeName, DecalTex, m_iEye_R, ref m_iEye_R_bk);
        if (UseDecal2Anim) Show(FaceSurface.MouthName, DecalTex2, FittingMouth, ref m_iMouth_bk);
        if (UseDecal3Anim) Show(FaceSurface.LeftEyeName, DecalTex3, m_iEye_L, ref m_iEye_L_bk);
    }

    void Show(string property, Texture?[] textures, int asked, ref int shown)
    {
        if (asked == shown) return;
        qzModel_Material.SetTexture(m_objTarget, property, textures[asked]);
        shown = asked;
    }
}
