using static Kelu.Game.keluUseItem;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;

namespace Kelu.Game;

/// <summary>A small picture of Kelu's face, with the hat and the hair that she has when it appears.</summary>
public sealed class KeluFace : Component
{
    float _size;

    public static Sprite Now(float size) =>
        (GetKeluIshouHead_Type(), GetKeluIshouHead_Col(), GetKeluIshouHair_Col()) is var (hat, color, hair)
            && (hat, color, hair) == (HeadKind._ZUKIN01, 0, 0)
                ? Portraits.Kelu(size) : WearablePictures.Of(hat, color, hair, size);

    public static SpriteRenderer Place(SceneObject? parent, float size, float x = 0, float y = 0, float turn = 0)
    {
        var image = Ui.Image(parent, Portraits.Kelu(size), x, y, turn);
        image.Object.Add(new KeluFace { _size = size });
        return image;
    }

    protected override void OnCreated() => Object.Get<SpriteRenderer>()!.Sprite = Now(_size);
}
