import type { Design } from '../Design';

/** An accessory, drawn around (0, 0) so that it fits a sheet of 200 × 300. */
export interface Accessory {
  /** The piece by itself. */
  alone: string;
  /** What shows of it on the body, where that is less. */
  worn?: string;
  /** The middle of its close-up. */
  focus: [x: number, y: number];
}

export interface AccessoryDesign extends Design {
  sketch(): Accessory;
}

export const isAccessory = (design: Design): design is AccessoryDesign => 'sketch' in design;

// biome-ignore format: a table
export const SLOTS = {
  bracelet: 982, earrings: 983, necklace: 984, ring: 985, bag: 986, hat: 987,
  glasses: 988, brooch: 989, belt: 990, scarf: 991, gloves: 992,
};
