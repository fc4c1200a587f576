/** One page of the zoomable pager. */
export interface ViewerPhoto {
  /** A remote address or a local file. */
  url?: string | null;
  /** A smaller picture that shows while `url` loads. */
  placeholderUrl?: string | null;
  /** The page's own shape, width over height. Without it the page takes the whole screen. */
  aspectRatio?: number;
  /** How the picture fills its page: whole ("contain") unless told otherwise. */
  resizeMode?: 'contain' | 'cover';
  unCompress?: boolean;
}
