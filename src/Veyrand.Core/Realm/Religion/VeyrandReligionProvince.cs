namespace Veyrand.Core.Realm;

/// <summary>How many people of a province follow which religion.</summary>
public class VeyrandReligionProvince
{
    /// <summary>One religion's following in a province, from 0 to 100 points.</summary>
    public class VeyrandReligionProvinceShare
    {
        public string ReligionMetadataId { get; set; }

        public int AdoptionPoints { get; set; }

        public VeyrandReligionProvinceShare()
        {
        }

        public VeyrandReligionProvinceShare(string religionMetadataId, int adoptionPoints)
        {
            ReligionMetadataId = religionMetadataId;
            ChangeSacredPoints(adoptionPoints);
        }

        public void ChangeSacredPoints(int delta) => AdoptionPoints = Math.Clamp(AdoptionPoints + delta, 0, 100);

        public override string ToString() =>
            string.Format("ReligionProvinceShare {{ ReligionMetadataId={0}, AdoptionPoints={1} }}", ReligionMetadataId, AdoptionPoints);
    }

    public string ProvinceId { get; set; }

    public List<VeyrandReligionProvinceShare> listReligionShares;

    public VeyrandReligionProvince()
    {
        listReligionShares = [];
    }

    public VeyrandReligionProvince(string provinceId, VeyrandReligionMetadata foundingReligion)
        : this()
    {
        ProvinceId = provinceId;
        if (foundingReligion != null)
        {
            listReligionShares.Add(new VeyrandReligionProvinceShare(foundingReligion.Id, foundingReligion.NewAdoptionPointsBonus));
        }
    }

    /// <summary>The religion with the most followers, the earlier one on a tie; null where nobody believes.</summary>
    public VeyrandReligionProvinceShare GetMainReligionProvinceShare()
    {
        VeyrandReligionProvinceShare main = null;
        foreach (var share in listReligionShares)
        {
            if (share.AdoptionPoints > (main?.AdoptionPoints ?? 0))
            {
                main = share;
            }
        }

        return main;
    }

    public int GetTotalReligionShares() => listReligionShares.Sum(share => share.AdoptionPoints);

    public List<VeyrandReligionProvinceShare> GetReligionShares() => [.. listReligionShares.OrderByDescending(share => share.AdoptionPoints)];

    public VeyrandReligionProvinceShare GetShareByReligionId(string religionId)
    {
        foreach (var share in listReligionShares)
        {
            if (share.ReligionMetadataId == religionId)
            {
                return share;
            }
        }

        return null;
    }

    public void AddAdoptionPoints(string religionId, int points) => ChangeAdoptionPoints(religionId, Math.Abs(points));

    public void RemoveAdoptionPoints(string religionId, int points) => ChangeAdoptionPoints(religionId, -Math.Abs(points));

    /// <summary>A gain is taken from the other religions, except for what fits into a province with few believers.</summary>
    public void ChangeAdoptionPoints(string religionId, int delta)
    {
        if (religionId == null || delta == 0)
        {
            return;
        }

        var share = GetShareByReligionId(religionId);
        if (share == null)
        {
            share = new VeyrandReligionProvinceShare(religionId, 0);
            listReligionShares.Add(share);
        }

        if (delta < 0)
        {
            share.ChangeSacredPoints(delta);
            return;
        }

        delta = Math.Min(delta, 100 - share.AdoptionPoints);
        if (delta == 0)
        {
            return;
        }

        var total = GetTotalReligionShares();
        var excess = total + delta <= 100 ? delta : total + delta - 100;
        foreach (var other in listReligionShares)
        {
            if (excess < 1)
            {
                break;
            }

            if (other != share)
            {
                var loss = Math.Min(excess, other.AdoptionPoints);
                other.ChangeSacredPoints(-loss);
                excess -= loss;
            }
        }

        share.ChangeSacredPoints(delta);
    }
}
