/*
 * Sums up an investment before it starts: the starting amount, the loan if there is one, and the
 * amount of the coin to be bought. Everything comes in through props, and nothing is sent from
 * here.
 */
import { formatCoinAmount, toUpperCase } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';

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
  // "0" gives false, and a text that yields no number gives undefined; both leave out the loan's
  // row and choose the message without margin.
  const hasLoan = exactly(loanAmount)?.gt(0);
  // The coin is passed each time because the loan is in the counter coin, while the last row is in
  // the base coin.
  const inWords = (amount: string, coin: string) => formatCoinAmount(amount, coin, { unitFormat: 'unit' });
  return (
    <>
      <VText type="l2">
        {translate(hasLoan ? 'confirm_starting_investment_margin2x_message' : 'confirm_starting_investment_message')}
      </VText>
      <Facts>
        <Fact label={`${translate('starting_amount')}:`}>{inWords(counterAmount, counterCoin)}</Fact>
        {hasLoan && <Fact label={`${translate('loan_capital')}:`}>{inWords(loanAmount, counterCoin)}</Fact>}
        <Fact label={`${translate('amount_of_coin', { coinName: toUpperCase(baseCoin) })}:`}>
          {inWords(baseAmount, baseCoin)}
        </Fact>
      </Facts>
    </>
  );
}
