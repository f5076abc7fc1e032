/*
 * Holds two changeable values; equality is by reference, so pairs with equal items still differ.
 */
namespace Veyrand.Core.Foundation;

/// <summary>Two values that belong together.</summary>
[Stored]
public class Pair<T1, T2>
{
    public T1 Item1;
    public T2 Item2;

    public Pair()
    {
    }

    public Pair(T1 item1, T2 item2)
    {
        Item1 = item1;
        Item2 = item2;
    }
}
