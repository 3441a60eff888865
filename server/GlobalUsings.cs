global using System.Text.Json.Nodes;
global using Server.Http;
global using Server.Master;
global using Server.Records;
global using Server.Store;
