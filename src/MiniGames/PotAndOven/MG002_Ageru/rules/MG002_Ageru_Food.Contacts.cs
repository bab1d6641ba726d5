namespace Kelu.MiniGames.MG002;

// Where it has landed, by the names of what it touches: the last touch counts.
sealed partial class MG002_Ageru_Food : IContactListener, ITriggerListener
{
    public const string PotBottom = "Colider_NabeSoko", PotRim = "Colider_Abura";
    public const string Floor = "Collider_Yuka", StoveTop = "Collider_Yuka2";
    public const string Tray = "Collider_Success", RawTray = "Collider_Base";

    bool m_bHitYuka, m_bHitNabeSoko, m_bHitAburaOut, m_bHitSuccess;

    public void OnTriggerEnter(Collider other)
    {
        m_bHitNabeSoko = other.Object.Name == PotBottom;
        m_bHitAburaOut |= other.Object.Name == PotRim;
    }

    public void OnTriggerExit(Collider other) => m_bHitAburaOut &= other.Object.Name != PotRim;

    public void OnContactEnter(in Contact contact)
    {
        m_bHitYuka = contact.Other.Object.Name is Floor or StoveTop;
        m_bHitSuccess = contact.Other.Object.Name == Tray;
    }
}
