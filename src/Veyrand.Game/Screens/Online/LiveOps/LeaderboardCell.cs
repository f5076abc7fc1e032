using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>One player of a ranking. Name and arms are a stranger's: whatever is wrong with them stays within the row.</summary>
public sealed class LeaderboardCell : OrvantaComponent
{
    private const int LongestName = 40;

    public KingdomBlazonView KingdomBlazonView;
    public RichLabel UserNameLabel;
    public RichLabel ScoreLabel;
    public Panel MyPlayerFrame;

    public void SetUser(MpLeaderboardEntry entry, bool isMe)
    {
        var avatar = ReadAvatar(entry.AvatarUrl);
        var name = avatar == null ? entry.DisplayName ?? ""
            : avatar.IsCustom ? avatar.UserName ?? ""
            : $"{GetString(avatar.IsFemale ? "titles_king_female" : "titles_king_male")} {avatar.UserName}";
        name = name.ReplaceLineEndings(" ");
        UserNameLabel.Text = $"{entry.Position}. {RichText.Escape(string.Concat(name.EnumerateRunes().Take(LongestName)))}";
        ScoreLabel.Text = $"{entry.Score:N0}";
        MyPlayerFrame.Visible = isMe;
        KingdomBlazonView.SetActive(avatar != null);
        if (avatar != null)
        {
            KingdomBlazonView.SetColors(avatar.KingdomColor, null, null, avatar.KingdomBlazonIndex, avatar.KingdomBlazonForegroundIndex);
        }
    }

    private static BackendAvatarData ReadAvatar(string json)
    {
        try
        {
            return string.IsNullOrEmpty(json) ? null : JsonConverter.FromJson<BackendAvatarData>(json);
        }
        catch (Newtonsoft.Json.JsonException)
        {
            return null;
        }
    }
}
