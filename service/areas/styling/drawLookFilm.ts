import { drawBackdrop } from '../../pictures/backdrops';
import { drawWearer } from '../../wardrobe/accessories/drawWearer';
import { at } from '../../wardrobe/accessories/pen';
import type { Outfit } from './sampleOutfits';

const SECONDS = 5;

function moving(type: string, values: string[], content: string) {
  const splines = values.slice(1).map(() => '.45 0 .55 1');
  return `<g><animateTransform attributeName="transform" type="${type}" values="${values.join(';')}" dur="${SECONDS}s" calcMode="spline" keySplines="${splines.join(';')}"/>${content}</g>`;
}

/** She sways from foot to foot, while the camera comes closer and draws back. */
export function drawLookFilm({ pieces, variant }: Outfit): string {
  const designs = pieces.map(({ design }) => design);
  const standing = at(-100, -284, drawWearer(designs, variant));
  const swaying = moving('skewX', ['0', '2.4', '-2.4', '2', '-1.4', '0'], standing);
  const stepping = moving('translate', ['0 0', '9 0', '-9 0', '0 0'], swaying);
  const stage = at(0, -40, drawBackdrop(variant, false) + at(0, 284, stepping));
  const shot = moving('scale', ['0.94', '1.02', '1.6', '0.94'], stage);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="720" viewBox="0 0 200 300" data-seconds="${SECONDS}">${at(100, 46, shot)}</svg>`;
}
