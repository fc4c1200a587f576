const COMPRESSED_QUALITY = 75;
/** Only shrinks. Android's canvas ends the app on a picture of 100 MB, which is 26 megapixels. */
const LARGEST = '4096x4096%3E';

/** False for pictures on the device or in the app, and for those that name a variant already. */
function takesImageQuery(address: string): boolean {
  return /^https?:\/\//i.test(address) && !/\?(imageView2|imageMogr2)/.test(address);
}

/** The address under which the image service delivers this variant of a picture. */
export function getCurrentImageUrl(
  uri: string,
  width?: number | null,
  compress = false,
  isPhoto = false,
): string {
  const steps = [
    isPhoto && 'auto-orient',
    width ? `thumbnail/${Math.ceil(width)}x` : isPhoto && `thumbnail/${LARGEST}`,
    compress && `quality/${COMPRESSED_QUALITY}`,
  ].filter(Boolean);
  return steps.length === 0 ? uri : withImageQuery(uri, `imageMogr2/${steps.join('/')}`);
}

/** Hands an instruction to the image service, if the address takes one. */
export function withImageQuery(uri: string, instruction: string): string {
  if (!takesImageQuery(uri)) return uri;

  // The service reads only the start of the query: one that the address has already moves behind.
  const path = uri.replace(/[?#].*/, '');
  const rest = uri.slice(path.length).replace(/^\?/, '&');
  return `${path}?${instruction}${rest}`;
}
