namespace Veyrand.Core.Foundation;

/// <summary>The byte before each value of a file. It tells the value's length, so that a value nobody knows any more can be passed over.</summary>
internal enum StoredTag : byte
{
    Null = 0,
    False = 1,
    True = 2,

    /// <summary>A whole number, a letter or a member of an enumeration.</summary>
    Integer = 3,
    Float = 4,
    Double = 5,

    /// <summary>The next of the file's texts.</summary>
    Text = 6,

    /// <summary>The number of its type, how many values it holds, and these values.</summary>
    Object = 7,

    /// <summary>The number of an object that stood earlier in the file.</summary>
    Reference = 8,

    /// <summary>An array of bytes; it counts as an object.</summary>
    Bytes = 9,
}
