/*
 * Writes pages of pictures on which each row is a motion and each column a moment of it. The
 * public Draw picks the characters; the private one draws a character's parts once into a shrunken
 * image, reads a skeleton plan from the same character and splits its motions into pages. For each
 * moment DrawFigure poses a new skeleton and fills its triangles from that image. Image and
 * texture places must both be scaled by Detail, or the triangles would show the wrong parts.
 */
using Builder.Characters;
using Engine;

namespace Builder.Skeletons;

/// <summary>Draws every motion of a character as a row of moments, with the very code that the game moves it by.</summary>
static class MotionStrips
{
    const int Moments = 8, Rows = 6, Width = 196, Height = 200, Label = 20;

    /// <summary>Picture pixels an authored one for whoever fits into a field, and pixels of the shrunken drawing a unit.</summary>
    const float Scale = 0.72f, Detail = 0.5f;

    /// <summary>Draws one character, or "all", into a folder, some motions a page.</summary>
    public static void Draw(Folders folders, string who, string target, string? only = null)
    {
        Directory.CreateDirectory(target);
        foreach (var id in who == "all" ? Figures.Cast.Select(member => member.Id) : [who])
            Draw(new CharacterSkeleton(id, new Library(folders)), Path.Combine(target, id), only);
    }

    static void Draw(CharacterSkeleton character, string file, string? only)
    {
        using var drawing = SKImage.FromEncodedData(Png.Draw((int)(character.Size.Width * Detail) + 1, (int)(character.Size.Height * Detail) + 1, canvas =>
        {
            canvas.Scale(Detail);
            character.Draw(canvas);
        }));
        var plan = SkeletonPlan.Read(MakeAtlas(character), character.WriteSkeleton(), unitsPerPixel: 1);
        var motions = character.Motions.Where(name => only is null || name.Contains(only)).ToArray();
        using var texture = drawing.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
        // Whoever is taller than 1.1 times SmallHeight is shrunk to that height: at twice
        // SmallHeight the scale is 0.72 * 0.55 = 0.396.
        var scale = Scale * Math.Min(1, Figures.SmallHeight * 1.1f / character.Height);
        using var letters = new SKFont(SKTypeface.Default, 15);
        using var ink = new SKPaint { Color = Palette.Ink, IsAntialias = true };
        using var ground = new SKPaint { Color = Palette.Ink.WithAlpha(60) };
        // 14 motions give pages of 6, 6 and 2 rows, the last one only 440 pixels high; without a
        // matching motion no picture is written.
        foreach (var (page, motionsOnIt) in motions.Chunk(Rows).Index())
            File.WriteAllBytes($"{file}-{page + 1}.png", Png.Draw(Width * Moments, (Height + Label) * motionsOnIt.Length, canvas =>
            {
                canvas.Clear(SKColor.Parse("#d5e0d2"));
                for (var row = 0; row < motionsOnIt.Length; row++)
                {
                    var (top, length) = (row * (Height + Label), plan.LengthOf(motionsOnIt[row]));
                    canvas.DrawText($"{motionsOnIt[row]}  {length * 60:0}", 6, top + 14, SKTextAlign.Left, letters, ink);
                    var feet = top + Label + Height - 22;
                    canvas.DrawRect(0, feet, Width * Moments, 1, ground);
                    // The end itself is left out: a motion of 2 seconds is shown at 0, 0.25 and so
                    // on up to 1.75.
                    for (var moment = 0; moment < Moments; moment++)
                        DrawFigure(canvas, plan, motionsOnIt[row], length * moment / Moments, new(Width * (moment + 0.5f), feet), scale, texture);
                }
            }));
    }

    static Engine.Atlas MakeAtlas(CharacterSkeleton character)
    {
        // Only the size of this texture is used for the picture; the colours come from the shader.
        var texture = new Texture(character.Size.Width, character.Size.Height);
        return new([.. character.Regions.Select(region => new Sprite(texture, new(region.Place.Left, region.Place.Top), new(region.Place.Width, region.Place.Height))
        {
            Name = region.Name,
            Density = 1 / CharacterSkeleton.PixelsPerUnit,
        })], 0);
    }

    static void DrawFigure(SKCanvas canvas, SkeletonPlan plan, string motion, float time, SKPoint feet, float scale, SKShader texture)
    {
        var tracks = new MotionTracks(new Skeleton(plan));
        // What only adds to other motions is shown over one of them.
        tracks.Set(0, "base-idling", loops: true);
        tracks.Set(motion.StartsWith("blend") ? 1 : 0, motion, loops: true).Time = time;
        // Track 0 was given base-idling a moment ago, so a fade would blend it into the motion
        // that is to be shown.
        tracks.Current(0)!.MixSeconds = 0;
        tracks.Advance(0);
        var mesh = tracks.Skeleton.Mesh;
        mesh.Refresh(System.Numerics.Matrix4x4.Identity, 1);
        // Units count upwards and pixels downwards, so y is subtracted from the line of the feet.
        var points = mesh.Vertices.ToArray().Select(vertex => new SKPoint(feet.X + vertex.Position.X * scale, feet.Y - vertex.Position.Y * scale)).ToArray();
        var places = mesh.Vertices.ToArray().Select(vertex => new SKPoint(vertex.Uv.X * plan.Texture.Width * Detail, (1 - vertex.Uv.Y) * plan.Texture.Height * Detail)).ToArray();
        using var vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, points, places, null, mesh.Indices.ToArray());
        using var paint = new SKPaint { Shader = texture, IsAntialias = true };
        canvas.DrawVertices(vertices, SKBlendMode.Modulate, paint);
    }
}
