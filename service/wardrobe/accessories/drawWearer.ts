/*
 * Draws a figure and lays her accessories over it. The whole list goes to drawFigure, while the
 * accessories are also picked out by slot, shrunk from their sketches and placed at points taken
 * from FIGURE. They are stacked in the order of SPOTS, not in the order of `wearing`.
 */
import type { Design } from '../Design';
import { drawFigure, FIGURE } from '../drawFigure';
import { isAccessory, SLOTS } from './Accessory';
import { at, outlined } from './pen';

const { head, eyes, ears, neck, waist, wrists, hands } = FIGURE;

type Spot = [x: number, y: number, scale: number, turn?: number];

/** Where each kind goes on her, from the skin outwards. Rings and gloves are too small to show. */
const SPOTS: [slotId: number, ...spots: Spot[]][] = [
  [SLOTS.necklace, [neck.x, neck.y + 7, 0.145]],
  [SLOTS.belt, [waist.x, waist.y - 3.5, 0.205]],
  [SLOTS.brooch, [neck.x + 11, neck.y + 17, 0.085]],
  [SLOTS.scarf, [neck.x, neck.y + 17, 0.32]],
  [
    SLOTS.earrings,
    [ears.left.x - 0.2, ears.left.y, 0.095],
    [ears.right.x + 0.2, ears.right.y, 0.095],
  ],
  [SLOTS.glasses, [eyes.x, eyes.y, 0.135]],
  [SLOTS.hat, [head.x, head.y - 7.8, 0.265, -3]],
  [SLOTS.bracelet, [wrists.right.x - 0.4, wrists.right.y - 2, 0.05, -10]],
  [SLOTS.bag, [hands.right.x, hands.right.y + 22, 0.29]],
];

const HAIRSTYLES = 7;
const PINNED_HIGH = [1, 5];

/** A woman in these clothes and accessories, on the sheet of 200 × 300 and without a ground. */
export function drawWearer(wearing: Design[], look: number) {
  const accessories = wearing.filter(isAccessory);
  const hasHat = accessories.some(({ slotId }) => slotId === SLOTS.hat);
  // Under a hat, a look that leaves 1 or 5 modulo 7 moves on by one: 8 becomes 9, which leaves 2.
  // One step is enough only while no two numbers in PINNED_HIGH are neighbours.
  const wouldPokeThrough = hasHat && PINNED_HIGH.includes(look % HAIRSTYLES);

  const worn = SPOTS.flatMap(([slotId, ...spots]) => {
    // A second accessory in the same slot is not placed, because find stops at the first; an empty
    // slot adds nothing.
    const sketch = accessories.find((accessory) => accessory.slotId === slotId)?.sketch();
    if (!sketch) return [];
    const drawing = sketch.worn ?? sketch.alone;
    return spots.map(([x, y, scale, turn]) => at(x, y, outlined(1.3, drawing), scale, turn));
  });
  return drawFigure({ wearing, look: wouldPokeThrough ? look + 1 : look }) + worn.join('');
}
