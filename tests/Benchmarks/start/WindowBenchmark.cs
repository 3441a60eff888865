using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Benchmarks;

/// <summary>Opens a window, clears it, and says so: the least that a program with pictures does. <see cref="StartBenchmark"/> runs it.</summary>
public sealed unsafe class WindowBenchmark : Benchmark
{
    public override string Name => "window";

    public override void Run()
    {
        SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        var window = SDL_CreateWindow("Window", 480, 800, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        SDL_GL_CreateContext(window);
        var gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        gl.ClearColor(0, 0, 1, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        SDL_GL_SwapWindow(window);
        gl.Finish();
        Console.Error.WriteLine("The window is open.");
    }
}
