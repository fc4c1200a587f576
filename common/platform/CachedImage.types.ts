/** A picture that fills its parent. */
export interface CachedImageProps {
  /** An address, or on a phone the number of one of the app's own pictures. */
  source: string | number;
  /** What a screen reader says. */
  description: string;
  resizeMode?: 'cover' | 'contain';
}
