/** Android's runtime permissions. On iOS they count as granted: each facility asks for itself there. */
export interface Permissions {
  /** To write into shared storage. Asks her where needed, and answers whether it is granted now. */
  requestStorage(): Promise<boolean>;
}
