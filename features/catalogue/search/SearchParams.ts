export interface SearchParams {
  keyword?: string;
  /** The rental catalogue, unless it is "mall". */
  searchType?: 'product' | 'mall';
}
