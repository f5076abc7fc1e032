using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>An online event of one week.</summary>
public class MpWeeklyEventData
{
    public string Id;
    public int Week;
    public string EventTitle;
    public List<Translation> ListTitleTranslations = [];
    public string EventDescription;
    public List<Translation> ListDescriptionTranslations = [];
    public string ScoringAction;
    public LiveOpsManager.EventTaskTypes ScoringActionType;
    public string ImageUrl;
    public List<MpLegendsContestData.MpLegendsContestStep> ListSteps = [];

    public string GetTitle() => Translation.GetTranslationFromListOrDefault(EventTitle, ListTitleTranslations);

    public string GetDescription() => Translation.GetTranslationFromListOrDefault(EventDescription, ListDescriptionTranslations);
}
