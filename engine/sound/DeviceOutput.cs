/*
 * Feeds the mix to SDL's default playback device. Open starts the audio subsystem and the stream,
 * which stays paused until Start. From then on SDL calls Fill whenever it wants data, and Fill
 * finds its object through the GCHandle passed as user pointer and has Sound mix into the block.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The system's sound device, which asks for samples on a thread of its own.</summary>
sealed unsafe class DeviceOutput : ISoundOutput
{
    readonly float[] block = new float[2 * 512];
    readonly SDL_AudioStream* stream;
    GCHandle self;
    Sound? sound;

    DeviceOutput()
    {
        self = GCHandle.Alloc(this);
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Sound.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Fill, GCHandle.ToIntPtr(self));
    }

    /// <summary>Null, with one log line, where there is no device.</summary>
    public static DeviceOutput? Open()
    {
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var output = new DeviceOutput();
            if (output.stream is not null)
                return output;
            output.Dispose();
        }
        Log.Warn($"The game is silent: no sound device ({SDL_GetError()}).");
        return null;
    }

    public void Start(Sound sound)
    {
        // Set before the device resumes, because Fill uses it at once.
        this.sound = sound;
        SDL_ResumeAudioStreamDevice(stream);
    }

    public void Advance(double seconds) { }

    public void Dispose()
    {
        // The stream goes before the handle, which Fill needs as long as it can be called.
        SDL_DestroyAudioStream(stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(nint user, SDL_AudioStream* stream, int wanted, int total)
    {
        var output = (DeviceOutput)GCHandle.FromIntPtr(user).Target!;
        // The wish is in bytes and is met in whole blocks of 4096: 5000 bytes get two blocks, and
        // the surplus waits in the stream.
        fixed (float* start = output.block)
            for (; wanted > 0; wanted -= output.block.Length * sizeof(float))
            {
                output.sound!.Mix(output.block);
                SDL_PutAudioStreamData(stream, (nint)start, output.block.Length * sizeof(float));
            }
    }
}
