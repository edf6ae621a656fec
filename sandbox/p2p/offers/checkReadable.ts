import type { OfferRecord } from '@/features/p2p/offers/records';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import { marketPrices } from '../../market';
import { offerBook } from './offerBook';

/** Of all that an offer says together, in characters: every list holds it. */
const LONGEST = 20_000;

const isPlain = (value: unknown) => value === null || typeof value !== 'object';
const isListOf = (value: unknown, isOne: (one: unknown) => boolean) =>
  value === undefined || (Array.isArray(value) && value.every(isOne));
const isPlainRecord = (value: unknown) => !isPlain(value) && Object.values(value as object).every(isPlain);

function hasGoodForm({ payment_info, tags, user_infos: _, ...rest }: OfferRecord) {
  return (
    Object.values(rest).every(isPlain) &&
    isListOf(tags, isPlain) &&
    isListOf(payment_info, one => {
      if (isPlain(one)) return false;
      const { options, ...way } = one as { options?: unknown };
      return isPlainRecord(way) && isListOf(options, isPlainRecord);
    }) &&
    Number(rest.payment_time ?? 1) > 0 &&
    JSON.stringify({ ...rest, tags, payment_info }).length <= LONGEST
  );
}

function hasPrice(sandbox: Sandbox, record: OfferRecord) {
  try {
    const { withFee } = offerBook(sandbox).prices({ record });
    return withFee.times(marketPrices(sandbox).fiatUsd(record.currency)).gt(0);
  } catch {
    return false; // the market knows no such money, or the price is no number
  }
}

/** An offer that pages can't draw, or whose price nobody can tell, would take the whole market along. */
export function checkReadable(sandbox: Sandbox, record: OfferRecord) {
  if (!hasGoodForm(record) || !hasPrice(sandbox, record))
    refuse(
      "We can't show this offer. Check its price and its texts.",
      'Không thể hiển thị quảng cáo này. Hãy kiểm tra giá và nội dung.',
    );
}
