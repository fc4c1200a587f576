export interface PickedPhoto {
  uri: string;
  /** In pixels. */
  width: number;
  height: number;
}

export interface PickedPhotos {
  /** Encoded anew and light enough for a weak line. Null for one that can't be read. */
  photos: (PickedPhoto | null)[];
  /** How many she chose over the limit, which some pickers can't hold. */
  surplus: number;
}

export interface ImagePicker {
  /** No photos when she cancels; opens nothing for a limit below 1. */
  pickPhotos(limit: number): Promise<PickedPhotos>;
  /**
   * One picture cropped to a square of `side` pixels, as base64 text without a "data:" head; null
   * when she cancels.
   */
  pickSquare(side: number): Promise<string | null>;
  /** In a browser, the file behind a picked photo's `uri`, which is what a form can upload. */
  getFile(uri: string): File | undefined;
}
