/*
 * Lists the user's deposits and debts as rows, each with an amount, a note and two steps. Deposits
 * carry their own figures, while a debt is combined with its coin's reserve to get the amount and
 * the rate. A list that has loaded with nothing in it gives way to an EmptyView that leads to the
 * matching form; one that is still null draws nothing below its heading.
 */
import { View } from 'react-native';
import { formatCoinAmount, subtract } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { useLendingAssetListMap } from '..';
import { percentText } from '../health';
import { calculateEstimateBorrowAmount } from '../maths';
import type { LendingDeposit, LendingPosition } from '../records';
import { AssetRow } from './AssetRow';
import { EmptyView } from './EmptyView';

const earnedText = ({ currency, supply_apy, ...deposit }: LendingDeposit) => {
  const interest = subtract(deposit.total_liquidity_amount_ceil, deposit.original_deposited_amount);
  const rate = translate('lending_rate_earned', { percent: percentText(supply_apy, { digits: 2 }) });
  // Zero, a negative difference or NaN leaves just the rate. With 100 deposited and 100.5 now,
  // interest is 0.5 and gets a second line.
  if (!(interest > 0)) return rate;
  const amount = formatCoinAmount(interest, currency, { unitFormat: 'unit' });
  return `${rate}\n${translate('lending_interest_earned', { amount })}`;
};

/** What the user lends, and what they owe. */
export function MyAssetList({ deposits, borrows }: LendingPosition) {
  const stateGo = useStateGo();
  const reserves = useLendingAssetListMap();
  // The form opens on the type given here, with no coin chosen in the payload.
  const goToForm = (type: 'supply' | 'borrow') => stateGo({ type: 'root.lending.forms', query: { type } });
  return (
    <View style={{ gap: 8 }}>
      <VText heading={2} type="h4">
        {translate('lending_total_supplied')}
      </VText>
      {deposits?.map(deposit => (
        <AssetRow
          key={deposit.currency}
          currency={deposit.currency}
          amount={deposit.total_liquidity_amount_ceil}
          note={earnedText(deposit)}
          steps={['supply', 'withdraw']}
        />
      ))}
      {deposits?.length === 0 && <EmptyView type="supply" onGoToForm={goToForm} />}
      <VText heading={2} type="h4">
        {translate('lending_total_borrowed')}
      </VText>
      {borrows?.map(borrow => {
        const { currency } = borrow;
        // Undefined while the reserves are not loaded, or if the map lacks the coin; the rate in
        // the note then falls back to 0.
        const reserve = reserves[currency];
        return (
          <AssetRow
            key={currency}
            currency={currency}
            amount={calculateEstimateBorrowAmount(reserve, borrow, currency)}
            note={translate('lending_rate_paid', { percent: percentText(reserve?.borrow_apy ?? 0, { digits: 2 }) })}
            steps={['borrow', 'repay']}
          />
        );
      })}
      {borrows?.length === 0 && <EmptyView type="borrow" onGoToForm={goToForm} />}
    </View>
  );
}
