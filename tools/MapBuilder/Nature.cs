using Newtonsoft.Json;

namespace Veyrand.MapBuilder;

/// <summary>Rivers, lakes, straits, unclaimed lands and climate as written in nature.json.</summary>
public sealed class Nature
{
    public List<Feature> Rivers = [];
    public List<Feature> Lakes = [];
    public List<Feature> Channels = [];
    public List<Feature> Wilds = [];

    /// <summary>Names of seas and unclaimed lands: the beginning, middle and end of their line.</summary>
    public List<Feature> Lettering = [];

    /// <summary>Longitude, latitude, how dry it is there and how wooded, from 0 to 1.</summary>
    public List<double[]> Climate = [];

    public static Nature Load(string path) => JsonConvert.DeserializeObject<Nature>(File.ReadAllText(path));

    /// <summary>A named line, ring or set of points in longitude and latitude.</summary>
    public sealed class Feature
    {
        public string Name;
        public int Size = 1;
        public bool IsSea;
        public double[][] Line;
        public double[][] Ring;
        public double[][] At;
    }
}
