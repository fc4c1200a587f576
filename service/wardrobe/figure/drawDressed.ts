/*
 * Builds the SVG markup of a dressed figure. `drawDressed` completes the outfit, derives one pose
 * from it and hands that pose to the body and the garments alike, so both work from the same
 * limbs. The joined order is the stacking order, because SVG paints later elements over earlier
 * ones.
 */
import { nth } from '../../core/nth';
import { drawPiece, type Garment } from '../drawPiece';
import { completeOutfit } from './completeOutfit';
import { drawBody } from './drawBody';
import { drawHead } from './drawHead';
import { ARMS, LEGS, type Pose } from './proportions';

const SKINS = ['#f8dfcd', '#f1d0b5', '#fae5d6', '#e6bb98', '#f4d6c0', '#cf9d78'];
const SHOES = ['#37323a', '#d8b08c', '#a5473f', '#f4ebdd'];
const FREE_LEGS = [LEGS.forward, LEGS.aside, LEGS.standing];

/**
 * The first limb of a pair is the left one. Look 3 without a pale bodice puts that hand on the
 * hip, while look 2 lets both arms hang.
 */
function poseOf(outfit: Garment[], look: number): Pose {
  // Sleeves as wide as a hanfu's only hang well from a straight arm.
  const onHip = look % 2 === 1 && !outfit.some(({ cut }) => cut.paleBodice);
  const roomy = outfit.some(({ cut }) => cut.trousers);
  return {
    arms: [onHip ? ARMS.onHip : ARMS.hanging, ARMS.hanging],
    legs: roomy ? [LEGS.spread, LEGS.aside] : [nth(FREE_LEGS, look), LEGS.standing],
  };
}

/** The woman in these garments, in the space of the clothes. */
export function drawDressed(garments: Garment[], look: number) {
  // Pose and drawing use this completed list, not `garments`.
  const outfit = completeOutfit(garments, look);
  const pose = poseOf(outfit, look);
  const skin = nth(SKINS, look);
  const body = drawBody(skin, nth(SHOES, look), pose);
  const head = drawHead(skin, look);
  const pieces = outfit.map((garment) => drawPiece(garment, pose));
  return [
    ...pieces.map(({ defs }) => defs),
    '<ellipse cy="283" rx="34" ry="3.2" fill="#4a3530" opacity=".09"/>',
    head.back,
    ...pieces.map(({ back }) => back),
    body.legs,
    body.torso,
    ...pieces.map((piece) => piece.lower + piece.body),
    body.forearms,
    pieces.filter(({ sleeves }) => sleeves).at(-1)?.sleeves,
    head.front,
  ].join('');
}
