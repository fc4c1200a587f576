import { encode } from 'uqr';
import { ownAddress } from '../core/ownAddress';
import type { Sheet } from './Sheet';

/** The address of a code that can be scanned. A text that starts with "/" is a page of the service. */
export const qrCode = (text: string) =>
  ownAddress(`/pictures/codes/code.webp?text=${encodeURIComponent(text)}`);

export function drawQrCode(text: string): Sheet {
  const { size, data } = encode(text, { ecc: 'M', border: 2 });
  const squares = data.flatMap((row, y) =>
    row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')),
  );
  return {
    width: size,
    height: size,
    content: `<path d="M0 0H${size}V${size}H0z" fill="#fff"/><path d="${squares.join('')}" fill="#242424"/>`,
  };
}
