/*
 * Turns the forms of one method into a single Lua function, which HostObject puts into the table
 * of its class. On a call, Fit converts the script's arguments for one form after another until
 * one takes them; that form is invoked by reflection, and Return converts its result for the
 * script.
 */
using System.Reflection;
using Lua;

namespace Game.Production;

/// <summary>One operation as scripts call it: arguments at the end may be left out, and the first form that fits them is taken.</summary>
sealed class HostOperation(MethodInfo[] forms)
{
    public LuaFunction AsFunction(string name) => new(name, (context, _) =>
    {
        // HostObject keeps its tables per class, not per box, so the target and its box must come
        // from argument 0, which the colon fills in.
        if (!context.GetArgument(0).TryRead<HostObject>(out var host))
            throw new LuaRuntimeException(context.State, $"{name} is called with a colon: scr:{name}(…)", 1);
        var arguments = context.Arguments[1..].ToArray();
        foreach (var form in forms)
            if (Fit(form.GetParameters(), arguments) is { } fitting)
                return new(Return(context, host.Box, form, form.Invoke(host.Value, BindingFlags.DoNotWrapExceptions, null, fitting, null)));
        throw new LuaRuntimeException(context.State, $"{name} doesn't take ({string.Join(", ", arguments)})", 1);
    });

    static int Return(LuaFunctionExecutionContext context, LuaBox box, MethodInfo form, object? result) =>
        form.ReturnType == typeof(void) ? context.Return() : context.Return(ScriptValues.ToScript(box, result));

    /// <summary>Null when the arguments are of other kinds, or too few or too many.</summary>
    static object?[]? Fit(ParameterInfo[] parameters, LuaValue[] arguments)
    {
        var fitting = new object?[parameters.Length];
        for (var i = 0; i < parameters.Length; i++)
        {
            var isRest = parameters[i].IsDefined(typeof(ParamArrayAttribute));
            // Loose values at the end are gathered into one: for (string, params int[]) the call
            // ("a", 1, 2) becomes ("a", {1, 2}), which also satisfies the length check below. A
            // table here is taken as the list itself.
            if (isRest && arguments.Length > i && arguments[i].Type != LuaValueType.Table)
                arguments = [.. arguments[..i], ScriptValues.ToList(arguments[i..])];
            // A nil counts as left out, so a script can skip an argument in the middle.
            if (i >= arguments.Length || arguments[i].Type == LuaValueType.Nil)
            {
                if (!parameters[i].HasDefaultValue && !isRest)
                    return null;
                fitting[i] = isRest ? Array.CreateInstance(parameters[i].ParameterType.GetElementType()!, 0) : DefaultOf(parameters[i]);
            }
            else if (!ScriptValues.TryRead(arguments[i], parameters[i].ParameterType, out fitting[i]))
                return null;
        }
        return arguments.Length > parameters.Length ? null : fitting;
    }

    /// <summary>A structure's default is told as none.</summary>
    static object? DefaultOf(ParameterInfo parameter) =>
        parameter.DefaultValue ?? (parameter.ParameterType.IsValueType ? Activator.CreateInstance(parameter.ParameterType) : null);
}
