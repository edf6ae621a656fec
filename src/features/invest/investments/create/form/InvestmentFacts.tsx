/*
 * Shows the current price of the coin, and with a loan also the loan, the total to invest and the
 * risk. The amounts come from the Formik values that `AmountFields` keeps in step, so nothing is
 * stored here.
 */
import { useFormikContext } from 'formik';
import { formatCoinRate } from '@/core/amounts';
import { useExchangeRate } from '@/core/market';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { inCoin } from '../../../coin-input';
import { LoanRisk } from '../confirm/LoanRisk';
import { type InvestmentValues, loanOf } from './calculations';

/** What a coin costs now; with a loan also what the exchange adds, and what that can cost. */
export function InvestmentFacts({ counterCoin }: { counterCoin: string }) {
  const { values } = useFormikContext<InvestmentValues>();
  const { baseCoin, marginLeverage, userOpenCounterAmount } = values;
  // With 100 of own money and leverage 2 the total is 200 and the loan 200 - 100 = 100; at
  // leverage 1 the loan would be 0.
  const hasLoan = marginLeverage > 1;
  const rate = useExchangeRate(baseCoin);
  return (
    <>
      <Facts>
        <Fact label={translate('investment_price_now')}>
          {rate === undefined ? '--' : formatCoinRate({ sourceCoin: baseCoin, destinationCoin: counterCoin, rate })}
        </Fact>
        {hasLoan && <Fact label={translate('loan_capital')}>{inCoin(loanOf(values), counterCoin)}</Fact>}
        {hasLoan && <Fact label={translate('invest_coins_for')}>{inCoin(userOpenCounterAmount, counterCoin)}</Fact>}
      </Facts>
      {hasLoan && <LoanRisk values={values} counterCoin={counterCoin} />}
    </>
  );
}
