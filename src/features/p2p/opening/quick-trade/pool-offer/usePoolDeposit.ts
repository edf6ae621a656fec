/*
 * Works out how much money a buyer has to bring in before trading with the exchange, and sends off
 * the order for it. The sum comes from the quoted money, the reader's country and the user, and
 * one value serves both for what is returned to show and for what is ordered. The quoted trade
 * travels along with the deposit.
 */
import { useDispatch } from 'react-redux';
import { toLowerCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { sumToDeposit } from '@/features/wallet/fiat/deposit';
import type { DepositOption } from '@/features/wallet/fiat/deposit-method';
import { createQuickTradeFiatDeposit } from '../../../offers/best-offers/actions';
import type { QuickTradeProps } from '../records';
import { paidFor } from './paidFor';
import type { OfferedQuote } from './usePoolQuote';

/** The deposit that somebody needs first who wants to buy from the exchange: rounded up, and then the fee. */
export function usePoolDeposit(props: QuickTradeProps, { quote, fiatCurrency, fiatAmount, coinAmount }: OfferedQuote) {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  const countryCode = useServerEnv('current_country', '');
  const currency = toLowerCase(fiatCurrency);
  const amount = sumToDeposit(fiatAmount, countryCode, { fiatCurrency: currency, currentUser: user });
  return {
    countryCode,
    amount,
    order({ bank_name, payment_method }: DepositOption) {
      // The trade is to spend the whole deposit, so its source is the sum worked out above and not
      // the quote's own source amount; the coins stay as quoted.
      const sourceData = {
        trade_type: props.type,
        coin_currency: toLowerCase(props.mode),
        source_coin: quote.sourceCoin,
        destination_coin: quote.destinationCoin,
        source_amount: amount,
        destination_amount: coinAmount,
        ...paidFor(props),
      };
      const deposit = { currency, fiat_amount: amount, from_bank_name: bank_name, payment_method };
      dispatch(createQuickTradeFiatDeposit({ ...deposit, source: 'quick_trade', sourceData }));
    },
  };
}
