namespace Veyrand.Sports.Press;

/// <summary>The template of a refused contract offer, with the situation that it fits.</summary>
public class PostmanRefusalMessage : PostmanMessage
{
    public bool isPreferringAnotherOffer;
    public bool isNegociating;
}
