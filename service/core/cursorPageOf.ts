export interface CursorPaging {
  inner_page?: string | null;
  per_page?: number | null;
}

/** Feeds page by a cursor: an empty one asks for the first page, and follows the last. */
export function cursorPageOf<Item>(all: Item[], { inner_page, per_page }: CursorPaging) {
  const start = Number(inner_page?.replace('after_', '') ?? 0);
  const end = start + (per_page ?? 20);
  return { items: all.slice(start, end), next_inner_page: end < all.length ? `after_${end}` : '' };
}
