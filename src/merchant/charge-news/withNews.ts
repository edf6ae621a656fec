import type { PagingMeta } from '@/core/location/records';
import type { MerchantCharge } from '../payment/records';

/** A page of charges as it stands after one of them has changed, or a new one has come. Those of other pages stay away. */
export function withNews(charges: MerchantCharge[], news: MerchantCharge, meta?: PagingMeta): MerchantCharge[] {
  if (charges.some(({ ref }) => ref === news.ref)) return charges.map(one => (one.ref === news.ref ? news : one));
  const isNewest = news.created_at_timestamp >= (charges[0]?.created_at_timestamp ?? 0);
  const isFirstPage = (meta?.current_page ?? 1) === 1;
  return isNewest && isFirstPage ? [news, ...charges].slice(0, meta?.per_page ?? 10) : charges;
}
