/*
 * Keeps the help articles and finds one by its exact ReferenceId, giving the first match or null.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The articles of the help.</summary>
[Catalogue("help", "recipes")]
public class HelpMessages
{
    public List<HelpMessage> ListMessages = [];

    public HelpMessage GetMessageById(string id) => ListMessages.Find(message => message.ReferenceId == id);
}
