/*
 * Runs one particle system at 1/60 s a frame and checks its count, its movement and the vertices
 * it draws. The constructor sets up a camera and a system with one sprite, and each test then sets
 * rate, burst, speed and life before the first step. Draw refills the shared list from the current
 * state, and Middle draws and reads a particle's place back from the vertices.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class ParticleTests : IDisposable
{
    readonly TestStage stage = new();
    readonly DrawList list = new();
    readonly Camera camera;
    readonly ParticleSystem system;

    public ParticleTests()
    {
        camera = new SceneNode("camera").AddComponent<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        system = new SceneNode("sparks").AddComponent<ParticleSystem>();
        system.Frames = [new Sprite(new Texture(8, 8))];
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Particles_are_emitted_at_their_rate_and_live_on_after_the_end()
    {
        (system.Rate, system.Burst, system.Life, system.Seconds) = (60, 10, 0.5f, 1);

        // The burst of 10 and one particle a frame make 30, and none has reached its life of 30
        // frames. After Stop the youngest are 20 frames old at the next check, and 12 more frames
        // outlast them too.
        stage.Step(frames: 20);
        Assert.Equal(30, system.Count);
        system.Stop();
        stage.Step(frames: 20);
        Assert.InRange(system.Count, 1, 10);
        Assert.True(system.IsAlive);
        stage.Step(frames: 12);

        Assert.False(system.IsAlive);
        system.Play();
        stage.Step();
        // Playing again repeats the burst: 10 and the first frame's one.
        Assert.Equal(11, system.Count);
    }

    [Fact]
    public void Free_particles_stay_behind_and_bound_ones_come_along()
    {
        (system.Burst, system.Speed) = (1, 0);
        stage.Step();
        system.Transform.Position = new Vector3(5, 0, 0);
        Assert.Equal(0, Middle().X, 0.001f);

        // No step lies between the two readings, so the binding takes effect when the particles
        // are drawn.
        system.IsBound = true;
        Assert.Equal(5, Middle().X, 0.001f);
    }

    [Fact]
    public void Advanced_by_hand_it_stands_still_between_calls_until_it_is_played()
    {
        (system.Burst, system.Speed) = (1, 3);
        system.Restart();
        // At speed 3, 0.2 s gives at most 0.6. The 30 frames that follow must add nothing; after
        // Play the same number adds 1.5, which leads to about 2.
        system.Advance(0.2f);

        stage.Step(frames: 30);
        Assert.Equal(0.5f, Middle().Y, 0.1f);
        system.Play();
        stage.Step(frames: 30);

        Assert.Equal(2, Middle().Y, 0.1f);
    }

    [Fact]
    public void Colours_and_sizes_follow_the_life_and_trails_the_way()
    {
        (system.Burst, system.Speed, system.Trail) = (1, 4, 0.2f);
        system.Sizes = KeyedValue.Parse("0: 1 linear, 1: 3 linear");
        system.Colors = KeyedValue.Parse("#f00");
        system.StartColor = new Color(1, 1, 1, 0.5f);

        stage.Step(frames: 31);
        Draw();

        // The particle's own quad comes last, behind the 8 quads of its trail. Halfway from 1 to 3
        // its size is 2, and its colour is the start colour times the red, which keeps the alpha
        // of 0.5.
        var picture = list.Vertices[^4..];
        Assert.Equal(2, picture[1].Position.Y - picture[0].Position.Y, 0.05f);
        Assert.Equal(Vertex.Pack(new Color(1, 0, 0, 0.5f)), picture[0].Color);
        Assert.Equal(4 * 9, list.Vertices.Length);
        // At speed 4 a trail of 0.2 s is up to 0.8 long, so the quad before the picture lies near
        // its far end.
        Assert.True(list.Vertices[^8].Position.Y < Middle().Y - 0.6f);
    }

    [Fact]
    public void Steady_emission_takes_no_memory()
    {
        (system.Rate, system.Loops, system.Life) = (600, true, 0.5f);
        // Twice the life of a particle, so births and deaths balance at about 300 and the buffers
        // have grown before memory is counted.
        stage.Step(frames: 60);
        Draw();
        var before = GC.GetAllocatedBytesForCurrentThread();

        for (var i = 0; i < 50; i++)
        {
            stage.Step();
            Draw();
        }

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    void Draw()
    {
        list.Clear();
        system.Draw(list, camera);
        list.Finish();
    }

    Vector3 Middle()
    {
        Draw();
        // These are opposite corners of the last quad, so their mean is its centre. With a burst
        // of 1 that is the one particle there is.
        return (list.Vertices[^4].Position + list.Vertices[^2].Position) / 2;
    }
}
