namespace Scamper.Game.UIKit;

/// <summary>Rows of images whose first one is the template of the others.</summary>
static class ImageRow
{
    /// <summary>Activates the first images, copying as many as are missing, and deactivates the rest.</summary>
    public static void ShowFirst(this List<Image> row, int count)
    {
        while (row.Count < count) row.Add(row[0].Owner.Copy(row[0].Owner.Parent).Get<Image>()!);
        for (var i = 0; i < row.Count; i++) row[i].Owner.Active = i < count;
    }
}
