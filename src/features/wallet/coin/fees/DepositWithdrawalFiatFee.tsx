/*
 * Draws the fees of one fiat currency as a table with a single row of values, deposits on the left
 * and withdrawals on the right, and a note below. Whether deposits cost something is read from the
 * store, while the terms of withdrawals come from a plain call during render. Each side falls back
 * to the free label on its own, so one can cost something while the other does not.
 */
import { useSelector } from 'react-redux';
import { formatFiatAmount, withdrawalTerms } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { Card, PlainText, useLgScreen, VTable } from '@/ui/classic';
import { createShouldShowDepositFeeSelector, FeeTiers } from '../../fiat/deposit/amount';
import { FeeNote } from './FeeNote';
import { FeeSection } from './FeeSection';

interface Props {
  fiatCurrency: string;
  sortedOrder: number;
}

/** Money of a country goes in and out for free; a few countries take something. */
export function DepositWithdrawalFiatFee({ fiatCurrency, sortedOrder }: Props) {
  const isWide = useLgScreen();
  const hasDepositFee = useSelector(createShouldShowDepositFeeSelector(fiatCurrency));
  // Only missing terms lead to the free label; terms with a fee of 0 still print as an amount.
  const terms = withdrawalTerms(fiatCurrency);
  // Head and data cells take the same pair of weights, or the columns would not line up: 1 to 3 on
  // a wide screen, equal halves otherwise.
  const [first, second] = isWide ? [1, 3] : [1, 1];
  return (
    <FeeSection sortedOrder={sortedOrder} title={`${translate('deposit_or_withdraw_fiat')} ${fiatCurrency}`}>
      <Card noBodyPadding>
        <VTable>
          <VTable.Row>
            <VTable.Head flex={first}>{translate('deposit_fee')}</VTable.Head>
            <VTable.Head flex={second}>{translate('withdraw_fee')}</VTable.Head>
          </VTable.Row>
          <VTable.Row>
            <VTable.Data flex={first}>{hasDepositFee ? <FeeTiers currency={fiatCurrency} /> : <NoFee />}</VTable.Data>
            <VTable.Data flex={second}>
              {terms ? (
                <PlainText>{formatFiatAmount(terms.fee, fiatCurrency, { unitFormat: 'unit' })}</PlainText>
              ) : (
                <NoFee />
              )}
            </VTable.Data>
          </VTable.Row>
        </VTable>
      </Card>
      <FeeNote note={translate('deposit_fee_note', { fiat: fiatCurrency })} />
    </FeeSection>
  );
}

const NoFee = () => (
  <PlainText>
    <PlainText bold>{inPercent(0)}</PlainText>
    {` (${translate('fees_free')})`}
  </PlainText>
);
