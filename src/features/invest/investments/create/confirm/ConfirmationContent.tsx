/*
 * Sums up the investment in a sentence and a few facts: the user's own money, the loan if there is
 * one, and the coins bought for both. It calculates nothing itself but takes the amounts as
 * strings from the form.
 */
import { toUpperCase } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { translate, withColon } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { inCoin } from '../../../coin-input';

interface Props {
  baseAmount: string;
  baseCoin: string;
  /** 0 without a loan. */
  loanAmount: string;
  counterAmount: string;
  counterCoin: string;
}

/** What the user is about to start. */
export function ConfirmationContent({ baseAmount, baseCoin, loanAmount, counterAmount, counterCoin }: Props) {
  // Compared as a number, because the string '0' would count as true. An amount that can't be read
  // gives undefined, which is treated like no loan: the plain sentence, and no line for the loan.
  const hasLoan = exactly(loanAmount)?.gt(0);
  return (
    <>
      <VText type="l2">
        {translate(hasLoan ? 'confirm_starting_investment_margin2x_message' : 'confirm_starting_investment_message')}
      </VText>
      <Facts>
        <Fact label={withColon(translate('starting_amount'))}>{inCoin(counterAmount, counterCoin)}</Fact>
        {hasLoan && <Fact label={withColon(translate('loan_capital'))}>{inCoin(loanAmount, counterCoin)}</Fact>}
        <Fact label={withColon(translate('amount_of_coin', { coinName: toUpperCase(baseCoin) }))}>
          {inCoin(baseAmount, baseCoin)}
        </Fact>
      </Facts>
    </>
  );
}
