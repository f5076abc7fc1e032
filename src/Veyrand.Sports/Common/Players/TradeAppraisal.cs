namespace Veyrand.Sports.Common;

/// <summary>How a computer team of one sport looks at the coach's proposal.</summary>
public sealed record TradeAppraisal<T>(int UntouchableRating, Func<T, int> ValueOfWanted, Func<T, int> ValueOfOffered, Predicate<List<T>> IsAccepted);
