/**
 * Android's runtime permissions: each asks her where needed, and answers whether it is granted now. On
 * iOS they count as granted: each facility asks for itself there.
 */
export interface Permissions {
  /** To write into shared storage. */
  requestStorage(): Promise<boolean>;
  /** To know roughly where she is. */
  requestPosition(): Promise<boolean>;
  /** To show notifications. */
  requestNotifications(): Promise<boolean>;
}
