/*
 * Builds and runs the GLSL program for one shader pass: the constructor joins a fixed vertex
 * shader with a fragment shader generated around the pass's own code, links them and records the
 * active uniforms. Graphics makes one on demand per pass and texture count (1, 2, 4 or 8) and
 * keeps it, then calls Use before each batch is drawn. Both need the GL context that Graphics.Init
 * stored. Textures are bound by Graphics, to the units the constructor assigns here.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The compiled form of a pass for a number of textures bound at once.</summary>
internal sealed class Program
{
    /// <summary>
    /// Colours are 0xRRGGBBAA integers, so on a little-endian machine their bytes arrive as A, B,
    /// G, R and the swizzle turns them round. Locations 0 to 3 match the attribute pointers set in
    /// Graphics.Init.
    /// </summary>
    private const string VERTEX = """
        #version 330 core
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec4 packed_color;
        layout(location = 2) in vec2 coordinate;
        layout(location = 3) in uint texture_slot;
        uniform mat4 camera;
        out vec4 tint;
        out vec2 uv;
        flat out uint slot;
        void main()
        {
            tint = packed_color.abgr;
            uv = coordinate;
            slot = texture_slot;
            gl_Position = camera * vec4(position, 1.0);
        }
        """;

    private readonly uint handle_;
    private readonly int camera_;
    /// <summary>
    /// Filled from the linked program, so the declared type decides in Use how many components are
    /// sent.
    /// </summary>
    private readonly Dictionary<string, (int Location, GLEnum Type)> uniforms_ = [];

    public Program(ShaderPass pass, int texture_count)
    {
        var gl = Graphics.Gl;
        handle_ = gl.CreateProgram();
        var vertex = Compile(ShaderType.VertexShader, VERTEX);
        var fragment = Compile(ShaderType.FragmentShader, Fragment(pass, texture_count));
        gl.AttachShader(handle_, vertex);
        gl.AttachShader(handle_, fragment);
        gl.LinkProgram(handle_);
        if (gl.GetProgram(handle_, ProgramPropertyARB.LinkStatus) == 0)
        {
            throw new InvalidOperationException(gl.GetProgramInfoLog(handle_));
        }
        // Attached shaders are only marked here; the driver frees them along with the program.
        gl.DeleteShader(vertex);
        gl.DeleteShader(fragment);

        // Uniform1 writes to the program in use, so this must precede the sampler assignments.
        gl.UseProgram(handle_);
        camera_ = gl.GetUniformLocation(handle_, "camera");
        for (var i = 0; i < texture_count; i++)
        {
            gl.Uniform1(gl.GetUniformLocation(handle_, $"texture{i}"), i);
        }
        // If the pass has no alpha map, the location is -1 and GL ignores the call.
        gl.Uniform1(gl.GetUniformLocation(handle_, "alpha_map"), Graphics.ALPHA_UNIT);
        var count = gl.GetProgram(handle_, ProgramPropertyARB.ActiveUniforms);
        for (uint i = 0; i < count; i++)
        {
            var name = gl.GetActiveUniform(handle_, i, out _, out UniformType type);
            uniforms_[name] = (gl.GetUniformLocation(handle_, name), (GLEnum)type);
        }
    }

    public unsafe void Use(in Matrix4x4 camera, Material? material)
    {
        var gl = Graphics.Gl;
        gl.UseProgram(handle_);
        fixed (Matrix4x4* matrix = &camera)
        {
            // Row-major memory read untransposed as columns gives the transpose, which suits the
            // shader's camera * position.
            gl.UniformMatrix4(camera_, 1, false, (float*)matrix);
        }
        if (material == null)
        {
            return;
        }
        // Materials with equal passes share this program, so the values are sent again on each
        // use.
        foreach (var (name, value) in material.Values)
        {
            // A name the shader lacks, or that the linker dropped as unused, is skipped.
            if (!uniforms_.TryGetValue(name, out var uniform))
            {
                continue;
            }
            switch (uniform.Type)
            {
                case GLEnum.Float:
                    gl.Uniform1(uniform.Location, value.X);
                    break;
                case GLEnum.FloatVec2:
                    gl.Uniform2(uniform.Location, value.X, value.Y);
                    break;
                case GLEnum.FloatVec3:
                    gl.Uniform3(uniform.Location, value.X, value.Y, value.Z);
                    break;
                case GLEnum.FloatVec4:
                    gl.Uniform4(uniform.Location, value);
                    break;
            }
        }
    }

    private static string Fragment(ShaderPass pass, int texture_count)
    {
        var samplers = string.Concat(Enumerable.Range(0, texture_count).Select(i => $"uniform sampler2D texture{i};\n"));
        // For two textures this gives "slot == 0u ? texture(texture0, uv) : texture(texture1,
        // uv)"; the last needs no test. GLSL 3.30 can't index samplers by a varying slot, hence
        // the chain.
        var pick = texture_count == 1
            ? "texture(texture0, uv)"
            : string.Concat(Enumerable.Range(0, texture_count - 1).Select(i => $"slot == {i}u ? texture(texture{i}, uv) : "))
                + $"texture(texture{texture_count - 1}, uv)";
        // The pass's fragment text becomes the body of shade, so it has to return a vec4.
        return $$"""
            #version 330 core
            in vec4 tint;
            in vec2 uv;
            flat in uint slot;
            out vec4 result;
            {{samplers}}
            uniform sampler2D alpha_map;
            {{pass.Uniforms}}
            vec4 shade(vec4 texel, vec4 color, vec2 uv)
            {
                {{pass.Fragment}}
            }
            void main()
            {
                vec4 texel = {{pick}};
                {{(pass.AlphaMap ? "texel.a = texture(alpha_map, uv).r;" : "")}}
                result = shade(texel, tint, uv);
            }
            """;
    }

    private static uint Compile(ShaderType type, string source)
    {
        var gl = Graphics.Gl;
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, source);
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
        {
            throw new InvalidOperationException(gl.GetShaderInfoLog(shader) + source);
        }
        return shader;
    }
}
