namespace Qx;

/// <summary>Where the nine parts of a surface meet: as parts of its area, and as coordinates of its texture.</summary>
internal sealed class SurfaceCuts
{
    /// <summary>Nothing is in the middle: a frame.</summary>
    public bool IsHollow { get; init; }

    public required float[] X { get; init; }

    public required float[] Y { get; init; }

    public required float[] U { get; init; }

    public required float[] V { get; init; }

    /// <summary>A part of the area that the corners span.</summary>
    public Position4 Place(in Position4 area, int column, int row)
    {
        float x0 = X[column], x1 = X[column + 1], y0 = Y[row], y1 = Y[row + 1];
        float across_x = area.X1 - area.X0, across_y = area.Y1 - area.Y0, up_x = area.X3 - area.X0, up_y = area.Y3 - area.Y0;
        return new Position4(
            area.X0 + across_x * x0 + up_x * y0, area.Y0 + across_y * x0 + up_y * y0,
            area.X0 + across_x * x1 + up_x * y0, area.Y0 + across_y * x1 + up_y * y0,
            area.X0 + across_x * x1 + up_x * y1, area.Y0 + across_y * x1 + up_y * y1,
            area.X0 + across_x * x0 + up_x * y1, area.Y0 + across_y * x0 + up_y * y1);
    }

    public Position4 Uv(int column, int row) => new(U[column], V[row], U[column + 1] - U[column], V[row + 1] - V[row]);
}
