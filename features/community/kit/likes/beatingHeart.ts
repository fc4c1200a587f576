import { fixed, moving, scaling, stage, stroke } from '@/common/ui/motion/animationShapes';

const FRAMES = 96;

// A new one for each layer: the browser's player rewrites an outline as often as it meets it.
// biome-ignore format: the corners, and the handles into and out of each
const heart = () => ({ ty: 'sh', ks: fixed({
  c: true,
  v: [[0, 24], [-26, -8], [-12.5, -22], [0, -15], [12.5, -22], [26, -8]],
  i: [[11, -6], [0, 14], [-8, 0], [-2.5, -4.5], [-5.5, 0], [0, -8]],
  o: [[-11, -6], [0, -8], [5.5, 0], [2.5, -4.5], [8, 0], [0, 14]],
}) });

const { layer, animation } = stage(100, FRAMES);

/** The grey of every heart that she can still give. */
const outline = () => stroke([0.6, 0.6, 0.6, 1], fixed(4.5));

/** Two beats and a rest, with an echo that spreads: it invites a like. */
export const beatingHeart = animation([
  layer([heart(), outline()], {
    s: scaling([0, 100], [10, 122], [20, 100], [30, 114], [44, 100]),
  }),
  layer([heart(), outline()], { s: scaling([6, 100], [56, 180]), o: moving([6, 35], [56, 0]) }),
]);
