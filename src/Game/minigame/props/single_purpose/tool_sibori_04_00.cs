/*
 * Swaps the picture of a piping bag's filling, remembering the current index so that the old
 * texture can be named and a repeated choice skipped.
 */
namespace Kelu.Game;

/// <summary>A piping bag with a choice of fillings.</summary>
public sealed class tool_sibori_04_00 : Component
{
    const int Mash = 3;

    public Texture[] m_texArray = [];

    int m_iTexNo;

    public void SetTexture(int n)
    {
        if (n != m_iTexNo)
        {
            qzModel_Material.SetTextureAuto(Object, m_texArray[n], m_texArray[m_iTexNo].Name, true);
            m_iTexNo = n;
        }
    }

    public void SetTextureMash() => SetTexture(Mash);
}
