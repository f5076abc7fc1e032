namespace Veyrand.Game.Screens.Characters;

/// <summary>A family tree set out on a sheet: nobody stands on anybody else, and parents stand over the middle of their children.</summary>
public sealed class FamilyTree
{
    private const float SiblingGap = 0.12f;
    private const int MostGenerationsUp = 7;

    private readonly FamilyBook book;
    private readonly FamilyMember root;
    private readonly HashSet<string> seen = [];

    private FamilyTree(FamilyBook book, FamilyMember root) => (this.book, this.root) = (book, root);

    public List<TreePlace> Places { get; } = [];

    public List<TreeLine> Lines { get; } = [];

    /// <summary>The places of husband and wife, left and right.</summary>
    public List<(float Left, float Right, int Row)> Couples { get; } = [];

    /// <summary>Everybody of a house, from the oldest known ancestor on.</summary>
    public static FamilyTree OfHouse(FamilyBook book, FamilyMember member)
    {
        var root = book.FindRoot(member);
        var tree = new FamilyTree(book, root);
        tree.SetOut(tree.GrowDown(root), 0f, 0);
        return tree;
    }

    /// <summary>Father's and mother's side over somebody, and his own line below.</summary>
    public static FamilyTree OfAncestors(FamilyBook book, FamilyMember member)
    {
        var tree = new FamilyTree(book, member);
        tree.SetOut(tree.GrowDown(member), 0f, 0);
        tree.SetOutUp(tree.GrowUp(member, 0), tree.Places[0]);
        return tree;
    }

    private Branch GrowDown(FamilyMember member)
    {
        seen.Add(member.Id);
        var branch = new Branch { Member = member };

        // Children of daughters belong to another house: they are shown, and their own tree tells the rest.
        if (member == root || FamilyBook.IsSameHouse(member, root))
        {
            branch.Partners = book.GetPartners(member);
            branch.Children = book.GetChildren(member)
                .Where(child => !seen.Contains(child.Id))
                .OrderBy(child => branch.Partners.IndexOf(book.GetOtherParent(child, member)))
                .Select(child => (GrowDown(child), branch.Partners.IndexOf(book.GetOtherParent(child, member)) + 1))
                .ToList();
        }

        Spread(branch, branch.Partners.Count);
        return branch;
    }

    private Branch GrowUp(FamilyMember member, int generation)
    {
        var branch = new Branch { Member = member };
        if (member != null && generation < MostGenerationsUp)
        {
            var father = book.Find(member.Person.FatherId);
            var mother = book.Find(member.Person.MotherId);
            if (generation < 2 || father != null || mother != null)
            {
                branch.Children = [(GrowUp(father, generation + 1), 0), (GrowUp(mother, generation + 1), 0)];
            }
        }

        Spread(branch, 0);
        return branch;
    }

    /// <summary>Moves the children as close together as their own branches allow, and under the middle of their parents.</summary>
    private static void Spread(Branch branch, int partners)
    {
        var (left, right) = (new List<float>(), new List<float>());
        foreach (var (child, _) in branch.Children)
        {
            child.X = 0f;
            for (var i = 0; i < Math.Min(right.Count, child.Left.Count); i++)
            {
                child.X = Math.Max(child.X, right[i] + SiblingGap - child.Left[i]);
            }

            for (var i = 0; i < child.Left.Count; i++)
            {
                if (i < right.Count)
                {
                    right[i] = child.X + child.Right[i];
                }
                else
                {
                    left.Add(child.X + child.Left[i]);
                    right.Add(child.X + child.Right[i]);
                }
            }
        }

        var middle = branch.Children.Count == 0 ? 0f : (branch.Children[0].Branch.X + branch.Children[^1].Branch.X) / 2f;
        var shift = (partners > 0 ? 0.5f : 0f) - middle;
        foreach (var (child, _) in branch.Children)
        {
            child.X += shift;
        }

        branch.Left = [-0.5f, .. left.Select(x => x + shift)];
        branch.Right = [partners + 0.5f, .. right.Select(x => x + shift)];
    }

    private void SetOut(Branch branch, float x, int row)
    {
        var place = new TreePlace(branch.Member, x, row);
        Places.Add(place);
        for (var i = 0; i < branch.Partners.Count; i++)
        {
            Places.Add(new TreePlace(branch.Partners[i], x + i + 1, row));
            Couples.Add((x + i, x + i + 1, row));
        }

        foreach (var marriage in branch.Children.GroupBy(child => child.Partner))
        {
            var from = marriage.Key == 0 ? x : x + marriage.Key - 0.5f;
            Lines.Add(new TreeLine(place, from, marriage.Select(child => x + child.Branch.X).ToList(), row + 1, Math.Max(0, marriage.Key - 1)));
        }

        foreach (var (child, _) in branch.Children)
        {
            SetOut(child, x + child.X, row + 1);
        }
    }

    private void SetOutUp(Branch branch, TreePlace place)
    {
        if (branch.Children.Count > 0)
        {
            Lines.Add(new TreeLine(place, place.X, branch.Children.ConvertAll(parent => place.X + parent.Branch.X), place.Row - 1, 0));
        }

        foreach (var (parent, _) in branch.Children)
        {
            var above = new TreePlace(parent.Member, place.X + parent.X, place.Row - 1);
            Places.Add(above);
            SetOutUp(parent, above);
        }
    }

    private sealed class Branch
    {
        public FamilyMember Member;
        public List<FamilyMember> Partners = [];

        /// <summary>Each with the number of the marriage it comes from, 0 for none that is known.</summary>
        public List<(Branch Branch, int Partner)> Children = [];

        /// <summary>From the card of the parent.</summary>
        public float X;

        /// <summary>How far the branch reaches in each generation, from its own card.</summary>
        public List<float> Left;
        public List<float> Right;
    }
}
