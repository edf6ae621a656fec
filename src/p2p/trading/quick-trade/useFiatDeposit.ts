/*
 * Works out the bank deposit that has to precede a trade and returns what is needed to show and
 * order it. The offer choice supplies the fiat amount, which goes through the deposit calculation
 * and then the fee. Accepting moves the choice on to its bank question. Ordering moves it on
 * without a next question, dispatches the deposit together with the intended trade, and opens the
 * deposit's page once its id is there.
 */
import { useDispatch } from 'react-redux';
import { applyDepositFee, formatFiatAmount, toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { useCurrentUser } from '@/core/session';
import { calculateFiatDepositAmount } from '@/wallet/fiat/deposit';
import { generateFiatDeposit } from '@/wallet/fiat/deposit/actions';
import { useInstantTrade } from '../../offers';
import type { DepositOption } from '../../offers/deposit-method';
import type { QuickTradeProps } from './records';
import type { OfferChoice } from './useOfferChoice';

/** The deposit that has to come before a trade which is paid from the wallet: of the whole amount, within its limits. */
export function useFiatDeposit({ type, mode, investmentId }: QuickTradeProps, choice: OfferChoice) {
  const { offer, amounts, goOn } = choice;
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const user = useCurrentUser();
  const { isInstantTrade } = useInstantTrade();
  const currency = toLowerCase(offer?.currency);
  const countryCode = toLowerCase(offer?.country_code);
  const needed = calculateFiatDepositAmount({
    fiatAmount: amounts.fiat_amount,
    fiatCurrency: currency,
    currentUser: user,
  });
  // The fee comes after the calculation, and this result is both shown and ordered, so the two
  // cannot differ.
  const amount = applyDepositFee(needed, countryCode, user);

  return {
    currency,
    countryCode,
    amount,
    amountFormatted: formatFiatAmount(amount, currency, { unitFormat: 'unit' }),
    accept: () => goOn('bank'),
    order({ payment_method, bank_name }: DepositOption) {
      goOn();
      const money = { coin: currency, amount: amounts.fiat_amount };
      const coins = { coin: toLowerCase(mode), amount: amounts.coin_amount };
      // Source is what the user gives: money for a buy, coins otherwise. These are the trade's own
      // amounts, while fiat_amount below is the deposit with its fee applied.
      const [source, destination] = type === 'buy' ? [money, coins] : [coins, money];
      const formData = {
        currency,
        fiat_amount: amount,
        payment_method,
        from_bank_name: bank_name,
        source: isInstantTrade ? ('instant_trade' as const) : ('quick_trade' as const),
        sourceData: {
          source_coin: source.coin,
          destination_coin: destination.coin,
          source_amount: source.amount,
          destination_amount: destination.amount,
          investment_id: type === 'buy' ? investmentId : undefined,
        },
      };
      dispatch(
        generateFiatDeposit({
          formData,
          callback: id => stateGo({ type: 'root.fiatDepositDetails', payload: { id } }),
        }),
      );
    },
  };
}
