global using System.Collections;
global using System.Numerics;
global using Engine;
global using Game.Production;
global using static Game.Production.CustomCurveSet;
global using static Game.Production.ObjectListID;
global using static Productions.Shorthands;
