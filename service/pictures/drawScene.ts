/*
 * Composes a banner, poster or icon from a list of designs. The proportions decide which heights
 * of a stage are shown, and from these follow the sheet's size, the room for figures and the place
 * of the caption. Garments are worn by figures; without any, the accessories become a still life.
 * Text and marks are returned apart from the content, so that the caller can treat drawing and
 * lettering differently.
 */
import { nth } from '../core/nth';
import { isAccessory } from '../wardrobe/accessories/Accessory';
import { drawWearer } from '../wardrobe/accessories/drawWearer';
import { at, box, dot } from '../wardrobe/accessories/pen';
import type { Design } from '../wardrobe/Design';
import { lighten, mix } from '../wardrobe/palette';
import { drawBackdrop, tintsOf } from './backdrops';
import type { Sheet } from './Sheet';
import { drawCaption, drawCloseMark, drawDusk, drawRulesTab } from './sceneOverlays';

/** In points, on the screen. */
const SMALLEST_LETTERS = 10;

interface SceneRecipe {
  /** Width to height. */
  ratio: number;
  /** How wide it is shown, in points. */
  points: number;
  /** Shown so small that there is room for one piece only. */
  isIcon: boolean;
  title: string;
  subtitle: string;
  /**
   * Picks the tints and the backdrop, and also varies the figures.
   */
  variant: number;
  closeMark: boolean;
  /**
   * Besides the shading, this moves the figures aside on a wide sheet, even without a title.
   */
  dusk: boolean;
  /**
   * Moves figures and caption to the right, so that roughly the left third of a wide sheet stays
   * free.
   */
  priceRoom: boolean;
  rulesTab: boolean;
}

const FIGURES_APART = 80;

/** The heights of the stage that a sheet shows: the flatter it is, the closer it comes. */
function cropOf({ ratio, title, dusk }: SceneRecipe): [top: number, bottom: number] {
  // The first match wins, so the limits must fall from line to line. A ratio of 2 gives the
  // heights from -26 to 204, thus a sheet of 460 × 230.
  if (ratio >= 5) return [4, 104];
  if (ratio >= 2.6) return [-2, 138];
  if (ratio >= 1.6) return [-26, 204];
  if (ratio > 1.15) return [-24, 304];
  // A title adds 106 units above the figures.
  return [title ? -140 : -34, dusk ? 344 : 310];
}

/** One woman a garment, the first in front; the accessories are handed round among them. */
function drawModels(garments: Design[], accessories: Design[], variant: number) {
  // Two figures stand evenly about the middle; otherwise the first has the middle to itself.
  const places = garments.length === 2 ? [-0.5, 0.5] : [0, -1, 1];
  return garments
    .map((garment, index) => {
      // With two garments, accessories 0 and 2 go to the first figure, 1 and 3 to the second.
      const own = accessories.filter((_, turn) => turn % garments.length === index);
      // Three numbers are set aside for each variant, enough for the most figures a scene has.
      const figure = drawWearer([garment, ...own], variant * 3 + index);
      const scale = index === 0 ? 1 : 0.96;
      return at(
        nth(places, index) * FIGURES_APART - 100 * scale,
        index === 0 ? 0 : 5,
        figure,
        scale,
      );
    })
    .reverse()
    .join('');
}

const inDisc = (design: Design, color: string) =>
  dot(0, 0, 112, color) + at(-100, -150, design.draw('cutout'));

/** Up to three pieces on discs, within a box around (0, 0). */
function drawStillLife(pieces: Design[], width: number, height: number, disc: string) {
  const isFlat = width > height * 1.7;
  // biome-ignore format: a table
  const spots: [x: number, y: number, radius: number][] = pieces.length === 1 ? [[0, 0, 0.42]]
    : isFlat ? [[0, 0, 0.42], [0.74, 0.06, 0.3], [-0.74, 0.06, 0.3]]
    : [[-0.17, -0.1, 0.31], [0.24, 0.25, 0.22], [0.31, -0.24, 0.17]];
  // The outer discs of a flat row reach 0.74 + 0.3 = 1.04 units to each side, hence the division
  // by 2.1.
  const unit = isFlat ? Math.min(height, width / 2.1) : Math.min(width, height);
  return pieces
    .slice(0, spots.length)
    .map((piece, index) => {
      const [x, y, radius] = nth(spots, index);
      // A disc is drawn with radius 112, so dividing by that gives the scale for the wanted
      // radius.
      return at(x * unit, y * unit, inDisc(piece, disc), (radius * unit) / 112);
    })
    .join('');
}

/**
 * Uses the first design only; an empty list leaves the bare ground.
 */
function drawIcon([design]: Design[], variant: number): Sheet {
  const { wall, deep } = tintsOf(variant);
  const piece = design ? at(-100, -150, design.draw('cutout')) : '';
  const scale = design && isAccessory(design) ? 1.25 : 0.92;
  const content = box(0, 0, 300, 300, mix(wall, deep, 0.4)) + at(150, 150, piece, scale);
  return { width: 300, height: 300, content };
}

/** A title stands left of the figures on a wide sheet, and above them on any other. */
export function drawScene(designs: Design[], recipe: SceneRecipe): Sheet {
  const { ratio, title, subtitle, variant } = recipe;
  if (recipe.isIcon) return drawIcon(designs, variant);

  const { wall, ink } = tintsOf(variant);
  const [top, bottom] = cropOf(recipe);
  const height = bottom - top;
  const width = height * ratio;
  const isBeside = ratio > 1.15 && (Boolean(title) || recipe.dusk);
  const middle = width * (recipe.priceRoom ? 0.84 : isBeside ? 0.73 : 0.5);
  const room = width * (recipe.priceRoom ? 0.3 : isBeside ? 0.5 : 0.94);

  const accessories = designs.filter(isAccessory);
  // At least one figure, even where the room is too narrow. A room of 230 holds floor(230 / 86) =
  // 2.
  const mostFigures = Math.min(3, Math.max(1, Math.floor(room / (FIGURES_APART + 6))));
  const garments = designs.filter((design) => !isAccessory(design)).slice(0, mostFigures);
  // Keeps a still life out of the space that a title adds at the top.
  const stageTop = Math.max(top, -26);
  const shown =
    garments.length > 0
      ? drawModels(garments, accessories, variant)
      : at(
          0,
          (stageTop + bottom) / 2,
          drawStillLife(accessories, room, bottom - stageTop, lighten(wall, 0.7)),
        );

  const caption = isBeside
    ? {
        x: width * (recipe.priceRoom ? 0.53 : 0.245),
        y: height * 0.5,
        room: width * (recipe.priceRoom ? 0.34 : 0.38),
        largest: Math.min(width * 0.075, height * 0.29),
      }
    : { x: width / 2, y: 68, room: width * (recipe.rulesTab ? 0.74 : 0.82), largest: 36 };
  // Turns points on the screen into units of the sheet: 460 units shown 343 points wide need
  // letters of about 13.4.
  const least = (SMALLEST_LETTERS * width) / recipe.points;
  // The stage is drawn around x = 0, so this shift brings it to its column and the top of the crop
  // to 0.
  const stage = at(middle, -top, drawBackdrop(variant, garments.length === 0) + shown);
  const lettering = [
    title && drawCaption({ title, subtitle, ink, least, ...caption }),
    recipe.closeMark && drawCloseMark(width, ink),
    recipe.rulesTab && drawRulesTab(width, ink),
  ];
  return {
    width,
    height,
    content: recipe.dusk ? stage + drawDusk(width, height, ink) : stage,
    lettering: lettering.filter(Boolean).join(''),
  };
}
