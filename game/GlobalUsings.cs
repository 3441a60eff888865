global using System.Collections;
global using System.Numerics;
global using Engine;
global using Game.Data;
global using Game.Network.Http;
global using Game.Sound;
