/**
 * Cuts one page out of a list held in memory: page 2 of 45 items at 20 each holds the 21st to the
 * 40th, with next_page 3 and prev_page 1.
 */
export interface PageQuery {
  page?: string;
  per_page?: string;
}

/** One page of a list, as every list is answered. */
export function pageOf<Item>(all: Item[], { page = '1', per_page = '20' }: PageQuery) {
  // A page that is 0, negative or no number becomes 1; a size that is 0 or no number becomes 20.
  const [current, size] = [Math.max(1, Number(page) || 1), Number(per_page) || 20];
  const total_pages = Math.ceil(all.length / size);
  return {
    items: all.slice((current - 1) * size, current * size),
    meta: {
      current_page: current,
      next_page: current < total_pages ? current + 1 : null,
      prev_page: current > 1 ? current - 1 : null,
      per_page: size,
      total_pages,
      total_items: all.length,
    },
  };
}
