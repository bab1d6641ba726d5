namespace Kelu.Game;

/// <summary>The face of a bonus card.</summary>
public enum CARD_TYPE { BAD, COIN, COIN_GOOD }

/// <summary>One of the cards among which the player chooses a bonus. Turned by half a circle it shows its face.</summary>
sealed class task_ContestBonus_Card : Component
{
    const float ANIM_GOOD_SCALE = 0.35f, HopHeight = 14, HalfTurn = 180;

    SceneObject _front = null!, _back = null!;

    public PP_CBONUS_TYPE Bonus { get; private set; }

    public CARD_TYPE Face { get; private set; }

    public task_SpriteButton Button { get; private set; } = null!;

    public static task_ContestBonus_Card Entry(SceneObject table, int number, PP_CBONUS_TYPE bonus, CARD_TYPE face)
    {
        var button = Buttons.Of(table, $"Card{number}", ContestCardArt.Back, size: ContestCardArt.Size).Shown();
        var reason = task_PopUp_ChallengeBonus.GetCoinEnum(bonus);
        int coins = reason == eKELUCOIN.NONE ? 0 : task_DispCoinTbl.GetCoin(reason);
        var front = Ui.Image(button.Content, ContestCardArt.Front(face, coins), name: "Front").Object;
        front.LocalAngles = new(0, HalfTurn, 0);
        front.Active = false;
        return button.Object.Add(new task_ContestBonus_Card
        {
            Button = button, Bonus = bonus, Face = face,
            _front = front, _back = button.m_objSprite.Get<ButtonLook>()!.Face.Object,
        });
    }

    /// <summary>Turns over in so many frames. The best card swells as it shows itself.</summary>
    public Wait RotCard(bool showsFace, float frames, bool isSpecial = false)
    {
        float scale = Object.LocalScale.X;
        return FrameCounter.Over(frames, share =>
        {
            SetAngle(HalfTurn * (showsFace ? share : 1 - share));
            if (isSpecial && Face == CARD_TYPE.COIN_GOOD) SetScale(scale * (1 + ANIM_GOOD_SCALE * Maths.Sin(HalfTurn * share)));
        });
    }

    /// <summary>Two hops, by which a card asks to be chosen.</summary>
    public Wait Hop(float frames)
    {
        var place = Object.LocalPosition;
        return FrameCounter.Over(frames, share =>
            Object.LocalPosition = place + new Vector3(0, HopHeight * MathF.Abs(Maths.Sin(2 * HalfTurn * share)), 0));
    }

    /// <summary>Turns a little to and fro, as if it could hardly keep its secret.</summary>
    public Wait ShakeCard(int sways, float frames, float angle) =>
        FrameCounter.Over(frames, share => SetAngle(angle * (1 - Maths.Cos(360 * sways * share)) / 2));

    public void SetScale(float scale) => Object.LocalScale = new(scale, scale, 1);

    void SetAngle(float degrees)
    {
        Object.LocalAngles = new(0, degrees, 0);
        _front.Active = degrees > HalfTurn / 2;
        _back.Active = !_front.Active;
    }
}
