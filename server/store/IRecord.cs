namespace Server.Store;

/// <summary>One record of a player. Its public fields are the JSON that the client reads.</summary>
interface IRecord
{
    string GetKey();
}
