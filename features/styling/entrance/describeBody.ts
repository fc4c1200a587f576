/*
 * Turns her style record into labelled lines of text, measures in one list and usual sizes in the
 * other. It is all or nothing: each field in FIELDS must be present, or there are no lines at all.
 */
import type { CustomerRecord } from '@/stores/customer/CustomerRecord';
import { SHAPE } from '@/stores/style/bodyShapes';
import {
  DRESS_SIZES,
  JEAN_SIZES,
  PANT_SIZES,
  SKIRT_SIZES,
  TOP_SIZES_ABBR,
} from '@/stores/style/clothingSizes';

// biome-ignore format: measures, then sizes
const FIELDS = [
  'height_inches', 'weight', 'shape', 'shoulder_size', 'bust_size_number', 'waist_size', 'hip_size_inches',
  'top_size', 'pant_size', 'jean_size', 'dress_size', 'skirt_size',
] as const;

/**
 * Finds the choice whose type strictly equals the stored size and adds 码 to its name, so a choice
 * named M gives M码. An unknown size gives an empty text, which leaves only the label on its line.
 */
function sizeText(choices: readonly { name: string; type: unknown }[], size: unknown) {
  const choice = choices.find(({ type }) => type === size);
  return choice ? `${choice.name}码` : '';
}

/** The lines of her measures and of her usual sizes. Null while any of them is missing. */
export function describeBody(style: CustomerRecord['style']) {
  // The loose comparison catches null and undefined but lets 0 and empty text through.
  if (FIELDS.some((field) => style[field] == null)) return null;
  // Numbers are printed as stored, without conversion or rounding.
  return {
    measures: [
      `身高: ${style.height_inches}cm`,
      `体重: ${style.weight}kg`,
      `体型: ${SHAPE.find(({ type }) => type === style.shape)?.title ?? ''}`,
      `肩宽: ${style.shoulder_size}cm`,
      `上胸围: ${style.bust_size_number}cm`,
      `腰围: ${style.waist_size}cm`,
      `臀围: ${style.hip_size_inches}cm`,
    ],
    sizes: [
      `上衣: ${sizeText(TOP_SIZES_ABBR, style.top_size)}`,
      `裤子: ${sizeText(PANT_SIZES, style.pant_size)}`,
      `牛仔裤: ${sizeText(JEAN_SIZES, style.jean_size)}`,
      `连衣裙: ${sizeText(DRESS_SIZES, style.dress_size)}`,
      `半裙: ${sizeText(SKIRT_SIZES, style.skirt_size)}`,
    ],
  };
}
