import { toLowerCase } from '@/core/amounts';
import { updatePaginationDataWithNewObject } from '@/core/dates';
import type { PagingMeta } from '@/core/location/records';

interface Payment {
  id: number;
  currency: string;
}
interface OpenPage {
  /** Whose payments it lists, in lower case. */
  currency?: string;
  meta?: PagingMeta | null;
}

/** The open page of a money wallet after a payment came or moved on. New ones belong on the first page of their money. */
export function withNews<One extends Payment>(list: One[], news: One, { currency, meta }: OpenPage) {
  const isListed = list.some(({ id }) => id === news.id);
  const belongs = isListed || (toLowerCase(news.currency) === currency && (meta?.current_page ?? 1) === 1);
  return belongs ? updatePaginationDataWithNewObject(list, news, undefined, meta?.per_page) : list;
}
