/** The order of the garments that go with an offer. */
export const RECALL_SORT = 'season_and_in_stock_in_my_size_newest';
