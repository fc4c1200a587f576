const KEPT_BYTES = 64_000_000;

/**
 * Keeps the pictures that were asked for last, up to a number of bytes. Requests that arrive while
 * a picture is being rendered share that rendering.
 */
export function renderedPictures(keptBytes = KEPT_BYTES) {
  // A map keeps its order, so the picture unused for longest comes first.
  const finished = new Map<string, Buffer>();
  const underWay = new Map<string, Promise<Buffer>>();
  let bytes = 0;

  function keep(key: string, picture: Buffer) {
    finished.set(key, picture);
    bytes += picture.length;
    for (const [oldKey, old] of finished) {
      if (bytes <= keptBytes) break;
      finished.delete(oldKey);
      bytes -= old.length;
    }
    return picture;
  }

  return async (key: string, render: () => Promise<Buffer>): Promise<Buffer> => {
    const known = finished.get(key);
    if (known) {
      finished.delete(key);
      finished.set(key, known);
      return known;
    }
    const rendering =
      underWay.get(key) ??
      render()
        .then((picture) => keep(key, picture))
        .finally(() => underWay.delete(key));
    underWay.set(key, rendering);
    return rendering;
  };
}
