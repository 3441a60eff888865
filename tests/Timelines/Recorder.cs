/*
 * Runs a production but catches its calls, so that its timeline becomes lines of text. Play makes
 * a Castle proxy of the class, puts this recorder in as its interceptor and steps the stage until
 * the production is finished. Intercept sorts the calls: Action and sub-coroutines are wrapped in
 * Watch, questions get a ready answer, and Note logs the rest, mostly without running it. Watch
 * keeps current on the routine being stepped, and Log puts that on each line.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using System.Reflection;
using Castle.DynamicProxy;
using Game.Data;
using Game.Production;

namespace Timelines;

/// <summary>
/// Plays a production on an empty stage and writes down what it asks for, a line each: class, element, number of targets,
/// frame, routine, operation and its arguments, parted by tabs.
/// </summary>
public sealed class Recorder(int element, int targets, TextWriter log) : IInterceptor
{
    const int MostFrames = 5000;
    const string Preparation = "Preparation";

    /// <summary>One for each timeline: a builder gets slower with each type that it has built.</summary>
    static readonly Dictionary<Type, DefaultProxyBuilder> Builders = [];

    /// <summary>
    /// Castle overrides only virtual methods: a call to one that isn't virtual doesn't reach
    /// Intercept.
    /// </summary>
    static readonly ProxyGenerationOptions Watched = new(new OwnMethods());

    /// <summary>
    /// Write throws for a curve that is no public static field of CustomCurveSet.
    /// </summary>
    static readonly Dictionary<Ease, string> CurveNames = typeof(CustomCurveSet).GetFields(BindingFlags.Public | BindingFlags.Static)
        .ToDictionary(field => (Ease)field.GetValue(null)!, field => field.Name);

    readonly Dictionary<Routine, string> routines = [];
    string name = "";
    string current = Preparation;
    int firstFrame;
    int started;

    /// <summary>Plays the whole timeline; false when it didn't end.</summary>
    /// <param name="script">The file, if the production is a script.</param>
    public bool Play(Type production, Engine.Stage stage, string? script = null)
    {
        name = script ?? production.Name;
        firstFrame = stage.Clock.FrameCount;
        var manager = ProductionObjectManager.Create(null);
        if (!Builders.TryGetValue(production, out var builder))
            Builders[production] = builder = new DefaultProxyBuilder();
        // The manager gets a type and makes the object itself, so the recorder can take its slot
        // only afterwards: what the constructor calls isn't written down.
        var played = manager.Create(builder.CreateClassProxyType(production, null, Watched), name);
        ((IProxyTargetAccessor)played).GetInterceptors()[0] = this;
        if (script is not null)
            ((ScriptedProduction)played).SetLuaFilename(script);
        manager.PlayProduction(played);
        // One frame at the target rate per step; a production that still runs after 5000 gets an
        // Unfinished line.
        for (var i = 0; i < MostFrames && !played.IsFinished(); i++)
            stage.Step(1.0 / stage.Clock.TargetRate);
        if (!played.IsFinished())
            Log("Unfinished");
        manager.Node.DestroyNow();
        return played.IsFinished();
    }

    /// <summary>
    /// The order of the cases matters. Answer comes before Note, and null from it means that the
    /// call is no question and has to be logged; a boxed 0 or false is an answer.
    /// </summary>
    public void Intercept(IInvocation call)
    {
        var method = call.Method;
        if (method.Name == "Action")
        {
            NotePlaces(call.Proxy);
            call.Proceed();
            call.ReturnValue = Watch("Action", (IEnumerator)call.ReturnValue!);
        }
        else if (!method.IsPublic || method.DeclaringType == typeof(ScriptedProduction))
            call.Proceed();
        else if (method.Name == nameof(SkillProductionBase.StartSubCoroutine))
            Start(call, (IEnumerator)call.Arguments[0]!);
        else if (Answer(method, call.Arguments) is { } answer)
            call.ReturnValue = answer;
        else
            Note(call);
    }

    /// <summary>Nothing happens on an empty stage, except that time passes and ends.</summary>
    void Note(IInvocation call)
    {
        if (call.Method.Name == nameof(SkillProductionBase.LoadSE))
            foreach (var id in (int[])call.Arguments[0]!)
                Log(call.Method.Name, id);
        else
            Log(call.Method.Name, Expand(call.Method.GetParameters(), call.Arguments));
        // These steer the timeline itself, so they run after being logged; the other calls end
        // here.
        if (call.Method.Name is nameof(SkillProductionBase.WaitFrame) or nameof(SkillProductionBase.StopSubCoroutine) or nameof(SkillProductionBase.Exit))
            call.Proceed();
    }

    void NotePlaces(object production)
    {
        // Starts at the class above the proxy and climbs to the assembly of SkillProductionBase.
        // DeclaredOnly gives each field once, at the class that declares it, with private ones of
        // base classes.
        for (var type = production.GetType().BaseType!; type.Assembly != typeof(SkillProductionBase).Assembly; type = type.BaseType!)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public | BindingFlags.DeclaredOnly))
                if (field.FieldType == typeof(ObjectListID))
                    Log("Field", field.Name, (int)(ObjectListID)field.GetValue(production)!);
    }

    void Start(IInvocation call, IEnumerator steps)
    {
        var title = $"{steps.GetType().Name}#{++started}";
        Log("StartSubCoroutine", steps.GetType().Name);
        // The steps have to be exchanged before Proceed, while the Routine is there only after it;
        // its title then names it in WaitFor lines.
        call.SetArgumentValue(0, Watch(title, steps));
        call.Proceed();
        routines[(Routine)call.ReturnValue!] = title;
    }

    /// <summary>Runs steps as they are and notes what they wait for.</summary>
    IEnumerator Watch(string title, IEnumerator steps)
    {
        while (true)
        {
            // MoveNext can lead to another watched routine being stepped, so the former title is
            // put back afterwards.
            var before = current;
            current = title;
            var goesOn = steps.MoveNext();
            if (goesOn && steps.Current is null)
                Log("NextFrame");
            if (goesOn && steps.Current is Routine other)
                Log("WaitFor", routines.GetValueOrDefault(other));
            current = before;
            if (!goesOn)
                yield break;
            // Nested steps keep the outer title; unwatched, their waits would be missing from the
            // log.
            yield return steps.Current is IEnumerator inner ? Watch(title, inner) : steps.Current;
        }
    }

    /// <summary>What the production asks of its stage. Questions are not written down.</summary>
    object? Answer(MethodInfo question, object?[] arguments) => question.Name switch
    {
        nameof(SkillProductionBase.GetTargetCount) => targets,
        nameof(SkillProductionBase.GetCharacterElementType) => (ElementAttribute.Type)element,
        nameof(SkillProductionBase.ObjectIsExist) => Exists((ObjectListID)arguments[0]!),
        nameof(SkillProductionBase.GetTargetsCenterPos) or nameof(SkillProductionBase.GetToTargetRelativePos) => new Vector3(-3, 0, 0),
        nameof(SkillProductionBase.waitLoadEffect) => OneFrame(),
        _ when question.ReturnType.IsValueType && question.ReturnType != typeof(void) => Activator.CreateInstance(question.ReturnType),
        _ => null,
    };

    /// <summary>
    /// A production that yields this waits a single frame, which Watch logs as NextFrame.
    /// </summary>
    static IEnumerator OneFrame()
    {
        yield return null;
    }

    /// <summary>
    /// Only ids from TARGET up to EFFECT depend on the number of targets: with 3, TARGET + 2 exists
    /// and TARGET + 3 doesn't.
    /// </summary>
    bool Exists(ObjectListID id) => id is < ObjectListID.TARGET or >= ObjectListID.EFFECT || id - ObjectListID.TARGET < targets;

    /// <summary>
    /// A null of these types is logged as the value named here, and an array of 3 and 5 as "3 5" in
    /// one column.
    /// </summary>
    static IEnumerable<object?> Expand(ParameterInfo[] parameters, object?[] arguments) => arguments.Select((argument, i) => argument switch
    {
        null when parameters[i].ParameterType == typeof(Vector3?) => Vector3.One,
        null when parameters[i].ParameterType == typeof(Color?) => Color.White,
        null when parameters[i].ParameterType == typeof(Ease) => CustomCurveSet.LINEAR,
        Array many => string.Join(' ', many.Cast<object>()),
        _ => argument,
    });

    /// <summary>
    /// Frames count from the start of Play, whatever the clock showed then.
    /// </summary>
    void Log(string operation, params IEnumerable<object?> arguments) =>
        log.WriteLine(string.Join('\t', new object?[] { name, element, targets, Live.Clock.FrameCount - firstFrame, current, operation }.Concat(arguments).Select(Write)));

    /// <summary>
    /// Parts of vectors and colours are cut to five decimals, 0.3333333 to 0.33333; plain numbers
    /// are not.
    /// </summary>
    static string? Write(object? value) => value switch
    {
        Vector3 v => FormattableString.Invariant($"({v.X:0.#####}, {v.Y:0.#####}, {v.Z:0.#####})"),
        Color c => FormattableString.Invariant($"({c.R:0.#####}, {c.G:0.#####}, {c.B:0.#####}, {c.A:0.#####})"),
        Ease curve => CurveNames[curve],
        _ => Convert.ToString(value, CultureInfo.InvariantCulture),
    };

    /// <summary>Leaves alone what productions have from the engine.</summary>
    sealed class OwnMethods : AllMethodsHook
    {
        public override bool ShouldInterceptMethod(Type type, MethodInfo method) => method.DeclaringType!.IsAssignableTo(typeof(SkillProductionBase));
    }
}
