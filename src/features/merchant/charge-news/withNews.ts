import type { PagingMeta } from '@/core/location/records';
import type { MerchantCharge } from '../payment/records';

/** A page of charges as it stands after one of them has changed, or a new one has come. Those of other pages stay away. */
export function withNews(charges: MerchantCharge[], news: MerchantCharge, meta?: PagingMeta): MerchantCharge[] {
  if (charges.some(({ ref }) => ref === news.ref)) return charges.map(one => (one.ref === news.ref ? news : one));
  if ((meta?.current_page ?? 1) > 1) return charges;
  // One that has waited for its money for long stands further down.
  const isLater = ({ created_at_timestamp }: MerchantCharge) => created_at_timestamp > news.created_at_timestamp;
  const place = charges.filter(isLater).length;
  return [...charges.slice(0, place), news, ...charges.slice(place)].slice(0, meta?.per_page ?? 10);
}
