/*
 * Ties each listed class to a shared choreography by inheritance alone. The bodies are empty, so
 * timing, sounds and damage shares all come from the base, and a change there reaches everyone who
 * derives from it. A character with a scene of its own, such as ch9006_command0, declares its
 * class elsewhere and can't be listed here too, since the name would be declared twice.
 */
namespace Productions;

// Whose normal attack is which.

public class ch1001_command0 : commonGun1;

public class ch3001_command0 : commonSlash2;
/// <summary>
/// Shared with ch3015. Its HitEffect also serves commonArrow2, so ch6005 feels changes to it as
/// well.
/// </summary>
public class ch3002_command0 : commonArrow1;
public class ch3003_command0 : commonStab2;
/// <summary>
/// commonSlash1 has the most users here, eleven, so edits to it spread furthest.
/// </summary>
public class ch3004_command0 : commonSlash1;
public class ch3005_command0 : commonStab3;
public class ch3006_command0 : commonSlash2;
public class ch3007_command0 : commonMagic1;
public class ch3008_command0 : commonStrike1;
public class ch3009_command0 : commonSlash1;
/// <summary>
/// Shared with ch5005; a change to its recoil or rhythm shows in both.
/// </summary>
public class ch3010_command0 : commonGun2;
public class ch3011_command0 : commonMagic5;
public class ch3012_command0 : commonSlash1;
public class ch3013_command0 : commonStrike6;
public class ch3014_command0 : commonStab2;
public class ch3015_command0 : commonArrow1;

/// <summary>
/// commonMagic2 has no other user in this list, so it can be tuned for this one alone.
/// </summary>
public class ch4001_command0 : commonMagic2;
public class ch4002_command0 : commonSlash3;
public class ch4003_command0 : commonSlash3;
public class ch4004_command0 : commonMagic1;
public class ch4005_command0 : commonStab1;
public class ch4006_command0 : commonMagic3;
public class ch4007_command0 : commonMagic3;
public class ch4008_command0 : commonGun3;
public class ch4009_command0 : commonMagic4;
public class ch4010_command0 : commonSlash4;
public class ch4011_command0 : commonStrike4;

public class ch5001_command0 : commonSlash1;
public class ch5002_command0 : commonStab2;
public class ch5003_command0 : commonMagic1;
public class ch5004_command0 : commonStrike6;
public class ch5005_command0 : commonGun2;
public class ch5006_command0 : commonStrike6;
public class ch5007_command0 : commonSlash1;
public class ch5008_command0 : commonSlash1;
public class ch5009_command0 : commonStrike1;
public class ch5010_command0 : commonSlash1;
public class ch5011_command0 : commonStrike1;
public class ch5012_command0 : commonMagic1;
public class ch5013_command0 : commonStrike6;
public class ch5014_command0 : commonGun1;
public class ch5015_command0 : commonStrike2;
public class ch5016_command0 : commonSlash5;

public class ch6001_command0 : commonSlash1;
public class ch6002_command0 : commonMagic1;
public class ch6003_command0 : commonMagic1;
public class ch6004_command0 : commonGun5;
/// <summary>
/// Overrides Action and Aim of commonArrow1 and keeps the rest.
/// </summary>
public class ch6005_command0 : commonArrow2;
public class ch6006_command0 : commonGun4;
public class ch6007_command0 : commonSlash1;
public class ch6008_command0 : commonStrike3;
public class ch6009_command0 : commonSlash1;
public class ch6010_command0 : commonSlash1;
public class ch6011_command0 : commonSlash6;
public class ch6012_command0 : commonStrike5;
public class ch6013_command0 : commonStab4;
public class ch6014_command0 : commonSlash7;
public class ch6015_command0 : commonMagic5;
