import range from 'lodash/range';

const from = (first: number, last: number) => range(first, last + 1);

// What the pickers and rulers offer: the weight in kilograms, all others in centimetres.
export const HEIGHTARRAY = () => from(150, 190);
export const WEIGHTARRAY = () => from(40, 80);
export const SHOULDERSIZE = () => from(30, 50);
export const WAISTSIZE = () => from(55, 100);
export const HIPSIZEINCHES = () => from(60, 110);
export const INSEAM = () => from(55, 85);
export const BUST_SIZE_NUMBER = () => from(60, 130);

/** Bra sizes for two linked wheels: the band, then the cup. */
export const BUST_SIZE = [70, 75, 80, 85, 90].map((band) => ({
  [band]: ['A', 'B', 'C', 'D', 'E'],
}));
