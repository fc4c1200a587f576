export interface Paging {
  page?: number | string | null;
  per_page?: number | string | null;
}

/** Pages count from 1; page 0 is the first as well. Some documents declare the numbers as ids. */
export function pageOf<Item>(items: Item[], { page, per_page }: Paging): Item[] {
  const size = Number(per_page ?? 20);
  const start = (Math.max(Number(page ?? 1), 1) - 1) * size;
  return items.slice(start, start + size);
}
