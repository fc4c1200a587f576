/** A photo of a row. Its `uri` identifies it. */
export interface Photo {
  /** The picture's address on the device. */
  uri: string;
  /** In pixels. */
  width?: number;
  height?: number;
  /** The published address, which the row's owner sets once the upload is done. */
  upload_url?: string | null;
}
