export interface PictureSize {
  width: number;
  height: number;
}

/** A picture that fills its parent. */
export interface CachedImageProps {
  /** An address, or on a phone the number of one of the app's own pictures. */
  source: string | number;
  /** The address of a picture that shows until `source` has arrived. */
  placeholder?: string;
  /** What a screen reader says. */
  description: string;
  resizeMode?: 'cover' | 'contain' | 'stretch';
  /** Keeps the picture out of the phone's memory cache, where it would push others out. */
  skipsMemory?: boolean;
  /** True while she may enlarge the view, for which the picture keeps all its pixels in memory. */
  isEnlarged?: boolean;
  /** The picture is part of a view that `captureView` is to turn into one. */
  isCaptured?: boolean;
  /** Tells the size that the picture has of its own, in pixels. */
  onLoad?: (size: PictureSize) => void;
  onError?: () => void;
  /** Follows `onLoad` or `onError`. */
  onLoadEnd?: () => void;
}
