namespace Kelu.Game;

/// <summary>A line of the introduction, with the poses of both cooks.</summary>
/// <param name="KeluInFlag">Kelu speaks it; else Brom does.</param>
public sealed record FIRST_PLAY_ANIM_TBL(
    eKELU_TEXT TextNo,
    eKELU_ANIM_BODY_DEF kelu_iBodyNo, eKELU_ANIM_EYE_DEF kelu_iEyeNo, eKELU_ANIM_MOUTH_DEF kelu_iMouthNo,
    eKELU_ANIM_BODY_DEF brom_iBodyNo, eKELU_ANIM_EYE_DEF brom_iEyeNo, eKELU_ANIM_MOUTH_DEF brom_iMouthNo,
    bool KeluInFlag) : IShared;
