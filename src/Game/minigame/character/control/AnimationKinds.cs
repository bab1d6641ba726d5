namespace Kelu.Game;

/// <summary>The five animation controllers of a character.</summary>
public enum eKELU_ANIM_TYPE_DEF { BODY, HAND, EYE, MOUTH, FACE, MAX }

/// <summary>
/// Gattu: clenched fists of joy. Smiss: hands on the cheeks. Yareyare: a shrug. Udekumi: folded arms. Taiko: drumming.
/// Shishoku: tasting. Gokkun: a gulp. Kirakira: sparkling. Kakikomu: wolfing down. Furufuru: shaking. Hikituri: a stiff grimace.
/// Kyorokyoro: looking about. Gochisou: after a feast. In a request, NONE leaves the layer as it is.
/// </summary>
public enum eKELU_ANIM_BODY_DEF
{
    WAIT, WAIT_MG, RESULT_VERYGOOD, RESULT_BAD, RECOVRY_SUCCESS, SHOCK, SINGLE_GOOD, GATTU_SMALL, GATTU, SMISS1, YAREYARE,
    UDEKUMI_WAIT, TAIKO, SHISHOKU_OISHII, BROM_SHISHOKU, BROM_SHISHOKU_WAIT, BROM_CLOCHE_OPEN, BROM_GOKKUN, BROM_R_GOOD,
    BROM_FREEZE_LOOP, BROM_KIRAKIRA_LOOP, BROM_KAKIKOMU_LOOP, BROM_JUMP, BROM_FURUFURU, BROM_HIKITURI, BROM_KYOROKYORO_LOOP,
    BROM_GOOD, GOCHISOU_BAD, GOCHISOU_NORMAL, GOCHISOU_GOOD, MAX, NONE,
}

/// <summary>Becha: tearful. Bikkuri: startled. Fushime: downcast. Tenme: mere dots.</summary>
public enum eKELU_ANIM_EYE_DEF
{
    NORMAL, BECHA, RESULT_VERYGOOD, RESULT_GOOD, HEART, RECOVRY_SUCCESS, MG_FAIL, BIKKURI, SMISS2_FUSHIME, TENME, BROM_SHISHOKU,
    BROM_FREEZE_LOOP, BROM_KIRAKIRA_LOOP, BROM_JUMP, BROM_HIKITURI, BROM_KYOROKYORO_LOOP, MAX, NONE,
}

/// <summary>The NO_AGO mouths are those that show on a sooty face.</summary>
public enum eKELU_ANIM_MOUTH_DEF
{
    NORMAL, NORMAL_NO_AGO, RESULT_VERYGOOD, RESULT_GOOD, RESULT_GOOD_NO_AGO, RESULT_BAD, RESULT_BAD_NO_AGO, SHOCK, BROM_SHISHOKU,
    BROM_SHISHOKU_WAIT, BROM_CLOCHE_OPEN, BROM_GOKKUN, BROM_R_GOOD, BROM_FREEZE_LOOP, BROM_KIRAKIRA_LOOP, BROM_KAKIKOMU_LOOP,
    BROM_JUMP, BROM_FURUFURU, BROM_HIKITURI, BROM_KYOROKYORO_LOOP, NONE, MAX,
}

/// <summary>Koge: soot, coming and going.</summary>
public enum eKELU_ANIM_FACE_DEF { NORMAL, KOGE_IN00, KOGE_OUT00, MAX, NONE }

public enum eKELU_ANIM_HAND_DEF
{
    NORMAL, DOUBLE_GOOD, SINGLE_GOOD, BROM_R_GOOD, BROM_GOOD, BROM_FURUFURU, BROM_HIKITURI, MAX, NONE,
}

/// <summary>The slide that is under way.</summary>
public enum eKELU_ANIM_PROC_DEF { NONE, IN, OUT, MAX }

public enum eKELU_LAYER_BODY_DEF { BASE, MAX }

public enum eKELU_LAYER_HEAD_DEF { EYE, MOUTH, FACE, MAX }

public enum eKELU_EFFECT_DEF { HEART, NONE, MAX }

/// <summary>The kinds of reaction. RR: the grades of a recipe. BROM_COM: Brom while he tastes.</summary>
public enum eCHARA_POSE_CATEGORY_DEF
{
    WAIT, VERYGOOD, GOOD, BAD, RR_PERFECT, RR_GOOD, RR_NORMAL, RR_BAD, REACTION, BROM_COM, BROM_GOOD, BROM_NORMAL, BROM_BAD,
    MAX, NONE,
}

/// <summary>The variant within a kind of reaction.</summary>
public enum eCHARA_POSE_TYPE_DEF { NO1, NO2, NO3, NO4, NO5, NO6, NONE, MAX }
