/*
 * Shows a followed swap as what was given and what was got, with its present value below.
 */
import { displayCurrency, formatUniAmount } from '@/core/amounts';
import { later } from '@/ui/shared/later';
import { RowFrame } from './RowFrame';
import type { FollowedTrade } from './records';

interface SwapRowProps {
  item: FollowedTrade;
  onUnfollow(): void;
}

/**
 * Loaded apart from the row, which is drawn without the value until then.
 */
const SwapValue = later(async () => (await import('./SwapValue')).SwapValue, null);

/** A swap order, and what became of its value since. What it brought stands where others have their money. */
export function SwapRow({ item, onUnfollow }: SwapRowProps) {
  const { ref, source_amount, source_currency, fiat_amount, fiat_currency } = item;
  const inUnits = { unitFormat: 'unit', stripInsignificantZeros: true } as const;
  const given = formatUniAmount(source_amount, source_currency, inUnits);
  // An amount that is missing or 0 leaves just the currency, so the title never claims that the
  // swap brought 0.
  const got = Number(fiat_amount)
    ? formatUniAmount(fiat_amount, fiat_currency, inUnits)
    : displayCurrency(fiat_currency);
  return (
    <RowFrame
      title={`${given} → ${got}`}
      to={{ type: 'root.swapDetails', payload: { ref } }}
      createdAt={item.created_at}
      onUnfollow={onUnfollow}
    >
      <SwapValue item={item} />
    </RowFrame>
  );
}
