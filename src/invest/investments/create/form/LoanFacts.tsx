/*
 * Shows the loan and the counter amount of the investment being filled in, followed by the risk.
 * The values come from the surrounding Formik form, so the facts follow each change and the
 * component has to be rendered inside that form.
 */
import { useFormikContext } from 'formik';
import { formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { LoanRisk } from '../confirm/LoanRisk';
import { type InvestmentValues, loanOf } from './calculations';

/** What the exchange adds, and what that can cost. */
export function LoanFacts({ counterCoin }: { counterCoin: string }) {
  const { values } = useFormikContext<InvestmentValues>();
  // A leverage of 1 means that nothing is borrowed, so there is neither a loan nor a risk to show.
  if (values.marginLeverage === 1) return null;
  const inWords = (amount: string) => formatCoinAmount(amount, counterCoin, { unitFormat: 'unit' });
  return (
    <>
      <Facts>
        <Fact label={translate('loan_capital')}>{inWords(loanOf(values))}</Fact>
        <Fact label={translate('invest_coins_for')}>{inWords(values.userOpenCounterAmount)}</Fact>
      </Facts>
      <LoanRisk values={values} counterCoin={counterCoin} />
    </>
  );
}
