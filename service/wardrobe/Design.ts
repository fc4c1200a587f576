export type ColorFamily =
  | 'black'
  | 'gray'
  | 'white'
  | 'cream'
  | 'brown'
  | 'yellow'
  | 'orange'
  | 'red'
  | 'pink'
  | 'purple'
  | 'blue'
  | 'green'
  | 'gold'
  | 'silver'
  | 'rose_gold';

/** The piece alone, a close-up, the piece worn, and the piece alone without a ground. */
export type View = 'front' | 'detail' | 'figure' | 'cutout';

/** One piece of the made-up catalogue: what the shop says about it, and how it looks. */
export interface Design {
  title: string;
  /** The category's search slot, 971 to 992. */
  slotId: number;
  /** Its second-level search slots, from 993. */
  styleSlotIds: number[];
  colorFamily: ColorFamily;
  temperatures: ('cold' | 'mild' | 'warm')[];
  /** In yuan. */
  price: number;
  /** The content of an SVG sheet of 200 × 300. */
  draw(view: View): string;
}
