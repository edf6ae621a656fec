/*
 * Turns coin codes into a row of icon-and-label choices and reports the pressed code to the
 * parent, which holds the selection.
 */
import { useMemo } from 'react';
import { displayCurrency } from '@/core/amounts';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { InlineSelect } from '@/ui/kit/InlineSelect';

interface Props {
  coins: string[];
  selectedCoin?: string;
  onSelectCoin(coin: string): void;
}

/** What is swapped most, without searching. */
export function CommonCoins({ coins, selectedCoin, onSelectCoin }: Props) {
  // Keyed on the array itself: a new array with the same codes builds the labels again.
  const items = useMemo(
    () =>
      coins.map(value => ({
        value,
        label: (
          <CoinIconWithText icon={value} size={24}>
            {displayCurrency(value)}
          </CoinIconWithText>
        ),
      })),
    [coins],
  );
  return (
    <InlineSelect testID="common-coins" itemSpacing="2x" items={items} value={selectedCoin} onChange={onSelectCoin} />
  );
}
