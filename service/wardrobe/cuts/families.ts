/*
 * Makes the Cut records for the families of garment, pure data that the drawing code reads later.
 * Callers choose neckline, sleeve, shape and trims, while each function fixes the slot ids, the
 * weather and usually the hem. Lengths go through HEMS, so a named length means the same y on a
 * dress, a skirt or a coat. Several functions derive the weather from the sleeve instead of asking
 * for it.
 */
import { WAIST } from '../figure/proportions';
import type { Cut } from './Cut';
import type { Bodice, Fit } from './drawBodice';
import type { Skirt } from './drawSkirt';
import type { Trousers } from './drawTrousers';
import type { NeckName } from './necklines';
import type { SleeveName } from './sleeves';
import type { TrimName } from './trims';

const HEMS = { short: 122, hip: 138, mini: 170, knee: 200, midi: 224, maxi: 262 };
/**
 * Its keys define Length, so 'short' and 'hip' cannot be asked of a skirt or dress, though coats
 * accept them. Knee and midi share a slot.
 */
const SKIRT_SLOTS = { maxi: 1013, midi: 1014, knee: 1014, mini: 1015 };
type Length = keyof typeof SKIRT_SLOTS;

const LONG_SLEEVES: SleeveName[] = ['long', 'shirt', 'bishop', 'bell', 'knit'];
/**
 * Names outside the long list, apart from 'none', count as mild and warm. That includes
 * 'tailored', which is why families using it set their own temperatures.
 */
const weatherFor = (sleeve: SleeveName): Cut['temperatures'] => {
  if (sleeve === 'none') return ['warm'];
  return LONG_SLEEVES.includes(sleeve) ? ['cold', 'mild'] : ['mild', 'warm'];
};

/** A bodice and a skirt, sewn together at the waist. */
export const dress = (
  neck: NeckName,
  sleeve: SleeveName,
  shape: Skirt['shape'],
  length: Length,
  ...trims: TrimName[]
): Cut => ({
  slotId: 971,
  styleSlotIds: [shape === 'mermaid' ? 1003 : 1000],
  temperatures: weatherFor(sleeve),
  bodice: { neck, sleeve, fit: 'darted', hem: WAIST, trims },
  skirt: { shape, hem: HEMS[length], trims: trims.includes('placket') ? ['buttons'] : [] },
});

/**
 * Doubles as the list of fits that shift accepts, so a fit without a style slot is refused by the
 * type.
 */
const SHIFT_SLOTS = { tight: 1001, straight: 1002, sheath: 1003 };

/** A dress in one length from shoulder to hem. */
export const shift = (
  neck: NeckName,
  sleeve: SleeveName,
  fit: keyof typeof SHIFT_SLOTS,
  length: Length,
  ...trims: TrimName[]
): Cut => ({
  slotId: 971,
  styleSlotIds: [SHIFT_SLOTS[fit]],
  temperatures: weatherFor(sleeve),
  bodice: { neck, sleeve, fit, hem: HEMS[length], trims },
});

export const blouse = (
  neck: NeckName,
  sleeve: SleeveName,
  fit: Fit,
  ...trims: TrimName[]
): Cut => ({
  slotId: 972,
  styleSlotIds: [],
  temperatures: ['mild', 'warm'],
  bodice: { neck, sleeve, fit, hem: 132, edge: 'shirttail', trims },
});

/**
 * Asking for 'fitted' gives 'tailored'. The fitted profile ends at 140, short of this hem at 142,
 * while the tailored one runs to 146.
 */
export const blazer = (neck: NeckName, fit: Fit, ...trims: TrimName[]): Cut => ({
  slotId: 973,
  styleSlotIds: [],
  temperatures: ['cold', 'mild'],
  outer: true,
  bodice: { neck, sleeve: 'tailored', fit: fit === 'fitted' ? 'tailored' : fit, hem: 142, trims },
});

/**
 * Takes just the skirt or trousers from the other Cut, whose slots, weather and bodice are
 * dropped. A round neck makes a short jacket ending at 122.
 */
export const suit = (neck: NeckName, { skirt, trousers }: Cut, ...trims: TrimName[]): Cut => ({
  slotId: 974,
  styleSlotIds: [],
  temperatures: ['mild'],
  outer: true,
  bodice: { neck, sleeve: 'tailored', fit: 'tailored', hem: neck === 'round' ? 122 : 140, trims },
  skirt,
  trousers,
});

const TOP_SLOTS = { waistcoat: 1004, tee: 1005, tank: 1006 };

/**
 * A deep V also brings the pointed hem, which reaches 137 from the hem of 128. Weather depends on
 * the kind, not the sleeve.
 */
export const top = (
  kind: keyof typeof TOP_SLOTS,
  neck: NeckName,
  sleeve: SleeveName,
  fit: Fit,
  ...trims: TrimName[]
): Cut => ({
  slotId: 975,
  styleSlotIds: [TOP_SLOTS[kind]],
  temperatures: kind === 'waistcoat' ? ['mild'] : ['warm'],
  bodice: { neck, sleeve, fit, hem: 128, edge: neck === 'deepV' ? 'points' : undefined, trims },
});

export const skirt = (shape: Skirt['shape'], length: Length, ...trims: Skirt['trims']): Cut => ({
  slotId: 976,
  styleSlotIds: [SKIRT_SLOTS[length]],
  temperatures: length === 'mini' ? ['mild', 'warm'] : ['cold', 'mild', 'warm'],
  skirt: { shape, hem: HEMS[length], trims },
});

/**
 * The hem of 162 ends above the knee and relies on the 'shorts' leg, whose widths have no knee
 * station.
 */
export const shorts = (...trims: Trousers['trims']): Cut => ({
  slotId: 977,
  styleSlotIds: [],
  temperatures: ['warm'],
  trousers: { leg: 'shorts', hem: 162, trims },
});

/**
 * The jeans trim does double duty: it changes the drawing and adds style slot 1011 beside the one
 * for length.
 */
export const pants = (
  leg: Trousers['leg'],
  length: 'full' | 'cropped',
  ...trims: Trousers['trims']
): Cut => ({
  slotId: 978,
  styleSlotIds: [length === 'full' ? 1010 : 1009, ...(trims.includes('jeans') ? [1011] : [])],
  temperatures: length === 'full' ? ['cold', 'mild'] : ['mild', 'warm'],
  trousers: { leg, hem: length === 'full' ? 268 : 246, trims },
});

/**
 * Files under the same slot as pants, told apart by its style. Trims go to the bodice, and the
 * trousers get none. Legs other than wide stop at 254, short of the full 268.
 */
export const jumpsuit = (
  neck: NeckName,
  sleeve: SleeveName,
  leg: Trousers['leg'],
  ...trims: TrimName[]
): Cut => ({
  slotId: 978,
  styleSlotIds: [1012],
  temperatures: weatherFor(sleeve),
  bodice: { neck, sleeve, fit: 'darted', hem: WAIST, trims },
  trousers: { leg, hem: leg === 'wide' ? 268 : 254, trims: [] },
});

/**
 * Each row holds style slot, default fit, sleeve and weather, in the order coat unpacks them.
 */
const COATS = {
  trench: [993, 'belted', 'strapped', ['mild']],
  sweatshirt: [994, 'loose', 'knit', ['cold', 'mild']],
  jacket: [995, 'easy', 'tailored', ['mild']],
  denim: [996, 'loose', 'shirt', ['mild']],
  overcoat: [997, 'roomy', 'tailored', ['cold']],
  down: [998, 'puffed', 'puffed', ['cold']],
  padded: [999, 'roomy', 'tailored', ['cold']],
} satisfies Record<string, [slot: number, Fit, SleeveName, Cut['temperatures']]>;

export function coat(
  kind: keyof typeof COATS,
  neck: NeckName,
  length: keyof typeof HEMS,
  ...trims: TrimName[]
): Cut {
  const [slot, fit, sleeve, temperatures] = COATS[kind];
  // These trims pull in the waist, so they override the kind's own fit. An overcoat with a sash
  // goes from 'roomy', over 20 wide near the waist, to 'belted', 15 at 108.
  const drawnIn = trims.some((trim) => ['sash', 'belt', 'seams'].includes(trim));
  const bodice: Bodice = { neck, sleeve, fit: drawnIn ? 'belted' : fit, hem: HEMS[length], trims };
  return { slotId: 979, styleSlotIds: [slot], temperatures, outer: true, bodice };
}

/**
 * A ribbed hem is added ahead of the caller's trims. Buttons or a placket move the piece to style
 * 1008.
 */
export const knit = (neck: NeckName, sleeve: SleeveName, fit: Fit, ...trims: TrimName[]): Cut => ({
  slotId: 980,
  styleSlotIds: [trims.includes('buttons') || trims.includes('placket') ? 1008 : 1007],
  temperatures: weatherFor(sleeve),
  bodice: { neck, sleeve, fit, hem: 130, trims: ['ribHem', ...trims] },
});

/**
 * The bodice stops at the waist under an added girdle and is flagged pale, so the skirt alone
 * carries the piece's own cloth. The hem is fixed at 268, below the longest named length.
 */
export const hanfu = (
  neck: NeckName,
  sleeve: SleeveName,
  shape: Skirt['shape'],
  ...trims: TrimName[]
): Cut => ({
  slotId: 981,
  styleSlotIds: [],
  temperatures: ['mild'],
  paleBodice: true,
  bodice: { neck, sleeve, fit: 'darted', hem: WAIST, trims: ['girdle', ...trims] },
  skirt: { shape, hem: 268, trims: [] },
});
