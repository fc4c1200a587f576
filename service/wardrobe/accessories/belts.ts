/** Every belt passes the sides of the waist at (±70, 0). */

import { times } from '../cloth/shapes';
import type { Accessory } from './Accessory';
import {
  at,
  box,
  cord,
  darker,
  GOLD,
  lighter,
  oval,
  patterned,
  shape,
  shine,
  stitches,
  stroke,
} from './pen';

/**
 * A closed band that sags: its ends run from y = -10 to 10 but its middle from y = 8 to 28, so the
 * buckles are centred near y = 18.
 */
const FRONT = 'M-70-10C-66 14 66 14 70-10V10C66 34-66 34-70 10Z';

function belt(hide: string, ...front: string[]): Accessory {
  // The far side of the loop, arching up from the same ends as FRONT. With radius 70 and y = 0 its
  // middle spans y = -41.5 to -21.5. It is painted under the front, and `worn` leaves it out.
  const coil = (radius: number, y: number) =>
    shape(
      `M${-radius} ${y - 10}C${-radius} ${y - 52} ${radius} ${y - 52} ${radius} ${y - 10}v20C${radius} ${y - 32} ${-radius} ${y - 32} ${-radius} ${y + 10}Z`,
      lighter(darker(hide), 0.3),
    );
  const worn = front.join('');
  return { alone: at(0, 4, coil(70, 0) + worn, 1.12, -12), worn, focus: [12, 16] };
}

export const leatherBelt = (hide: string) =>
  belt(
    hide,
    shape(FRONT, hide),
    stitches('M-68 0C-56 16 56 16 68 0M-68 11C-56 30 56 30 68 11', hide),
    shape('M0 8Q30 8 50 4L62 12L52 24Q30 28 0 28Z', lighter(hide, 0.1)),
    stroke('M32 17L52 14', lighter(hide, 0.6), 2, '.1 8'),
    box(19, 6, 7, 23, hide, 2),
    cord('M-12 4H8Q12 4 12 8V28Q12 32 8 32H-12Q-16 32-16 28V8Q-16 4-12 4Z', GOLD, 4),
    cord('M-14 18H4', GOLD, 2.2),
    shine('M-16 14V8Q-16 4-10 4', 1.2),
  );

/**
 * The 21 zigzags are 22 high and follow the sag, centred on y = 18 in the middle (index 10) and y
 * = 1 at the left end (index 0). Clipping to FRONT trims what sticks out.
 */
export const plaitedBelt = (hide: string) =>
  belt(
    hide,
    patterned(
      FRONT,
      hide,
      stroke(
        times(
          21,
          (index) =>
            `M${-74 + index * 7} ${18 - ((index - 10) / 10) ** 4 * 8 - ((index - 10) / 10) ** 2 * 9}m6-11l-6 7l6 8l-6 7`,
        ),
        darker(hide, 0.5),
        0.9,
      ),
    ),
    shape('M12 10Q40 14 42 58L35 68L26 60Q26 30 8 26Z', lighter(hide, 0.1)),
    stitches('M18 17Q34 24 35 60', hide),
    cord(oval(0, 18, 17, 17), GOLD, 5),
    cord('M-16 18H6', GOLD, 2.2),
    shine('M-15 10Q-11 3-4 1.5', 1.4),
  );
