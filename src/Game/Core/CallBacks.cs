namespace Scamper.Game.Core;

// Completion callbacks; the names say what they take.
public delegate void CallBack_Void();
public delegate int CallBack_I_Void();
public delegate void CallBack_Void_B(bool param);
public delegate void CallBack_Void_BII(bool param1, int param2, int param3);
public delegate void CallBack_Void_S(string param);
