global using Game.Data;
global using Game.Data.Model;
global using Game.Framework;
global using MemberAccount = Game.Data.MemberAccount;
