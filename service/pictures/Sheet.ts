/** A drawing: SVG content, and the size of the sheet in the content's own units. */
export interface Sheet {
  width: number;
  height: number;
  content: string;
  /** What lies over that and may hold text. */
  lettering?: string;
}
