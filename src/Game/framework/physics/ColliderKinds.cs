namespace Kelu.Game;

/// <summary>Kinds of collider; on flat things a box, a circle, nothing and a polygon stand for them.</summary>
public enum eCOLIDER_TYPE_DEF { eBOX, eSPHERE, eCAPSULE, eMESH, eMAX }

/// <summary>Kinds of solid collider for the parts of a model.</summary>
public enum eColliderType { BOX, SPHERE, CAPSULE, MESH }
