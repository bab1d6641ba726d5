namespace Kelu.MiniGames.MG114;

/// <summary>The food on the turntable, with its places for toppings.</summary>
sealed class MG114_Ingred_Base : Component
{
    const SE c_seRoll = SE.SE_PIZZA_KIJI_NOBASU_MAWASU;
    const float c_fVol_Roll = 0.5f, SettleSeconds = 0.15f, FaceSeconds = 0.5f;

    /// <summary>The mark of a free place.</summary>
    public SceneObject m_resGuide = null!;
    public SceneObject[] m_objLinkedPutLocators = [];

    MG114_VARIANT _variant = null!;
    SceneObject?[] m_objIngreds = [];
    SceneObject[] m_objGuides = [];
    float m_fFrm_Rotate, m_fRotate, m_fSePlayCounter;
    bool _isRolling;

    public int LastFreePlace => Array.FindLastIndex(m_objIngreds, ingred => ingred is null);

    public static MG114_Ingred_Base Entry(SceneObject template, SceneObject parent, Vector3 position, int variant)
    {
        var food = template.Copy(parent).At(position).Get<MG114_Ingred_Base>()!;
        food._variant = MG114_Tbl.Variants[variant];
        return food;
    }

    public void SetProcStop()
    {
        _isRolling = false;
        SoundManager.stopSE(c_seRoll);
    }

    /// <param name="frames">Of a full turn.</param>
    /// <param name="isFirst">The free places are marked from now on.</param>
    public void SetProcRoll(float frames, bool isFirst)
    {
        if (isFirst) ShowGuides();
        else SoundManager.playSEone(c_seRoll, vol: c_fVol_Roll);
        (m_fFrm_Rotate, m_fSePlayCounter, _isRolling) = (frames, 0, true);
    }

    public void SetPutIngred(int idx, MG114_Ingred ingred)
    {
        m_objIngreds[idx] = ingred.Object;
        ingred.Object.SetParent(m_objLinkedPutLocators[idx]);
        ingred.Object.LocalPosition = Vector3.Zero;
        Tween.TurnToLocal(ingred.Object, _variant.Angles, SettleSeconds);
        m_objGuides[idx].Active = false;
    }

    /// <summary>In the end no free place is marked any more, and upright toppings look at the player.</summary>
    public void FacePlayer()
    {
        foreach (var guide in m_objGuides) guide.Active = false;
        if (!_variant.StandsUpright) return;
        foreach (var ingred in m_objIngreds.OfType<SceneObject>())
            Tween.TurnToLocal(ingred, new(0, -ingred.Parent!.Angles.Y, 0), FaceSeconds, Ease.OutBack);
    }

    /// <summary>Lets the food under a topping bounce.</summary>
    public void SetBofun(int idx) => MG114_Ingred.Bofun(Object, m_objLinkedPutLocators[idx].Parent!);

    public Vector3 GetPutPosition(int idx) => GetPutLocator(idx)?.Position ?? Vector3.Zero;

    public Vector3 GetPutRotate(int idx) => GetPutLocator(idx)?.Angles ?? Vector3.Zero;

    public int GetPutLocatorNum() => m_objLinkedPutLocators.Length;

    public int GetPutIngredNum() => m_objIngreds.Count(ingred => ingred is not null);

    public bool IsFull() => Array.TrueForAll(m_objIngreds, ingred => ingred is not null);

    /// <summary>The first free place within reach of what comes down there, or −1.</summary>
    public int FreePlaceAt(Vector3 position) => PlaceAt(position, isFree: true);

    public bool IsTakenAt(Vector3 position) => PlaceAt(position, isFree: false) >= 0;

    /// <summary>Whether the free place next to what comes down there has gone by, and isn't yet to come from the left.</summary>
    public bool HasNearestPassed(Vector3 position) => m_objLinkedPutLocators.Where((_, i) => m_objIngreds[i] == null)
        .MinBy(place => (place.Position - position).WithY(0).LengthSquared())!.Position.X < position.X;

    protected override void OnStarted()
    {
        m_objIngreds = new SceneObject?[m_objLinkedPutLocators.Length];
        m_objGuides = [.. m_objLinkedPutLocators.Select(place => m_resGuide.Copy(place).At(_variant.Guide).Hidden())];
    }

    protected override void OnUpdate()
    {
        if (!_isRolling) return;

        float frames = qzSysDef.qzCOUNT_UP();
        m_fRotate = (m_fRotate + 360 / m_fFrm_Rotate * frames) % 360;
        Object.LocalAngles = Object.LocalAngles with { Y = -m_fRotate };
        if ((m_fSePlayCounter += frames) < m_fFrm_Rotate / 2) return;

        m_fSePlayCounter = 0;
        SoundManager.playSEone(c_seRoll, vol: c_fVol_Roll);
    }

    int PlaceAt(Vector3 position, bool isFree)
    {
        for (int i = 0; i < m_objIngreds.Length; i++)
        {
            if ((m_objIngreds[i] == null) != isFree) continue;
            float squared = (m_objLinkedPutLocators[i].Position - position).WithY(0).LengthSquared();
            if (squared <= MG114_Main.c_fLen_PutOk * MG114_Main.c_fLen_PutOk) return i;
        }

        return -1;
    }

    SceneObject? GetPutLocator(int idx)
    {
        if ((uint)idx < m_objLinkedPutLocators.Length) return m_objLinkedPutLocators[idx];
        qzDebug.Warning("idx is over!!!");
        return null;
    }

    /// <summary>The marks stand still in the pose halfway through their animation.</summary>
    void ShowGuides()
    {
        foreach (var guide in m_objGuides)
        {
            guide.Active = true;
            var animator = guide.GetInTree<Animator>();
            qzModelAnim_Mecanim.SetStop(animator);
            qzModelAnim_Mecanim.ChangeAnim_NormalizeTime(animator, 0, 0, 0.5f);
        }
    }
}
