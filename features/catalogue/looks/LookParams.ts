export interface LookParams {
  /** Of the theme for `LookBooks`, of a look for `ProductLooks`. */
  id: string | null;
  /** Where she came from, for analytics. */
  look_entrance: 'Home' | 'Products' | 'Details';
}
