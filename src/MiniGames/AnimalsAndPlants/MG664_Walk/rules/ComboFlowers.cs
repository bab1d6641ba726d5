namespace Kelu.MiniGames.MG664;

/// <summary>Flowers that bloom around the pair, one more at once for every ten successes in a row.</summary>
sealed class ComboFlowers
{
    const int I_FLOWER_MAX = 5, SuccessesAFlower = 10;
    const float F_TIME_FLOWER_MAKE = 10, F_TIME_FLOWER_KILL = 30, Size = 0.8f;

    static readonly Vector2[] VEC_POS_FLOWER_ARRAY = [new(0, 310), new(110, 290), new(-110, 250), new(-30, 235), new(140, 180)];

    static readonly AnimationController Blooming = new(Clip.Once("Bloom", 2 * F_TIME_FLOWER_KILL / qzSysDef._FPS_UPDATE)
        .Scale("", 0, Size, 0).TurnZ("", 0, (2 * F_TIME_FLOWER_KILL / qzSysDef._FPS_UPDATE, 200, Ease.Linear)));

    readonly Flower[] m_clsFlowerArray = new Flower[I_FLOWER_MAX];
    int m_iFlowerType;
    float m_fFlowerTime;

    public ComboFlowers(SceneObject parent)
    {
        for (int i = 0; i < I_FLOWER_MAX; i++)
        {
            var looks = Ui.Image(parent, Blossom(0));
            m_clsFlowerArray[i] = new(looks, looks.Object.Animate(Blooming));
            looks.Object.Active = false;
        }
    }

    public void Run(bool growsNew)
    {
        foreach (var flower in m_clsFlowerArray) flower.Wither();
        int wanted = Math.Min(task_ChallengeCombo.GetNowCombo() / SuccessesAFlower, I_FLOWER_MAX);
        if (!growsNew || wanted == 0 || !FrameCounter.Reaches(ref m_fFlowerTime, F_TIME_FLOWER_MAKE)) return;
        for (int i = 0; i < wanted; i++)
        {
            if (m_clsFlowerArray[i].IsBlooming) continue;
            m_clsFlowerArray[i].Bloom(Blossom(m_iFlowerType), FreePlace());
            m_iFlowerType = (m_iFlowerType + 1) % LivingFlower.Kinds;
        }
    }

    int FreePlace()
    {
        int place = qzRand.qzGetRand(I_FLOWER_MAX);
        while (Array.Exists(m_clsFlowerArray, flower => flower.IsBlooming && flower.Place == place))
            place = (place + 1) % I_FLOWER_MAX;
        return place;
    }

    static Sprite Blossom(int kind) => Painter.Sprite("ComboFlower", 100, 100, p => LivingFlower.Paint(p, kind), kind);

    sealed class Flower(SpriteRenderer looks, Animator motion)
    {
        public int Place { get; private set; }

        public bool IsBlooming => looks.Object.Active;

        public void Bloom(Sprite sprite, int place)
        {
            (looks.Sprite, Place) = (sprite, place);
            looks.Object.LocalPosition = new(VEC_POS_FLOWER_ARRAY[place], 0);
            looks.Object.Active = true;
        }

        public void Wither()
        {
            if (IsBlooming && motion.State().NormalizedTime >= 1) looks.Object.Active = false;
        }
    }
}
