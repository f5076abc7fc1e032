namespace Veyrand.Sports.Press;

/// <summary>The nicknames that suit one personality, or everybody when the id is 0.</summary>
public class PersonaNicknameCategory
{
    public int id;
    public string text;
    public List<PersonaNickname> listNicknames = [];
}
