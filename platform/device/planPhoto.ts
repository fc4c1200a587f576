/**
 * The widest phones show 1440 pixels, and some more once she zooms in. No side has a limit of its own: it
 * would make a long screenshot too narrow to read.
 */
const MOST_PIXELS = 2560 * 1920;
const QUALITY = 0.8;
const LIGHT_BYTES = 1024 * 1024;

interface Original {
  width: number;
  height: number;
  mimeType?: string;
  bytes?: number;
}

/**
 * How a picked photo is encoded before it leaves her device. All of them are, also small ones: the
 * original may tell where it was taken.
 */
export function planPhoto({ width, height, mimeType, bytes = Number.POSITIVE_INFINITY }: Original) {
  const scale = Math.min(1, Math.sqrt(MOST_PIXELS / (width * height)));
  return {
    width: Math.round(width * scale),
    height: Math.round(height * scale),
    /** Else a JPEG, which every customer's device can show, but which knows no transparency. */
    isPng: mimeType === 'image/png' && bytes < LIGHT_BYTES,
    quality: QUALITY,
  };
}
