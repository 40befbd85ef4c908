using System.Numerics;

namespace Qx;

/// <summary>Rotations in the framework's angles. Entries are told by row and column; a matrix stands left of the column it turns.</summary>
public static class Matrix
{
    public static Matrix4x4 GetRotX(int r) => Turn(r, 2, 1);

    public static Matrix4x4 GetRotY(int r) => Turn(r, 0, 2);

    public static Matrix4x4 GetRotZ(int r) => Turn(r, 1, 0);

    public static void SetScale(ref Matrix4x4 matrix, float a) => matrix = Matrix4x4.CreateScale(a);

    public static Quaternion ToQuaternion(Matrix4x4 matrix) => Quaternion.CreateFromRotationMatrix(Matrix4x4.Transpose(matrix));

    private static Matrix4x4 Turn(int r, int row, int column)
    {
        var matrix = Matrix4x4.Identity;
        matrix[row, row] = matrix[column, column] = Math.Cos(r);
        matrix[row, column] = Math.Sin(r);
        matrix[column, row] = -Math.Sin(r);
        return matrix;
    }
}

public static class Quat
{
    public static Matrix4x4 ToMatrix4x4(Quaternion q) => Matrix4x4.Transpose(Matrix4x4.CreateFromQuaternion(q));
}
