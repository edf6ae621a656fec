/*
 * Prepares the deposit for a wallet-paid trade whose buyer is short of money, and orders it once a
 * bank is chosen. Offer and amounts belong to the choice passed in, whose step decides which sheet
 * is open: accepting moves it on to the bank, ordering closes it.
 */
import { formatFiatAmount, toLowerCase } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { sumToDeposit, useDepositFor } from '@/features/wallet/fiat/deposit';
import type { DepositOption } from '@/features/wallet/fiat/deposit-method';
import { useInstantTrade } from '../../offers';
import type { QuickTradeProps } from './records';
import type { OfferChoice } from './useOfferChoice';

/** The deposit that has to come before a trade which is paid from the wallet: of the whole amount, within its limits. */
export function useFiatDeposit({ type, mode, investmentId, tradableRef }: QuickTradeProps, choice: OfferChoice) {
  const { offer, amounts, goOn } = choice;
  const orderDeposit = useDepositFor();
  const user = useCurrentUser();
  const { isInstantTrade } = useInstantTrade();
  // This runs before any offer has been pressed too, so currency and country may still be missing.
  const currency = toLowerCase(offer?.currency);
  const countryCode = toLowerCase(offer?.country_code);
  const amount = sumToDeposit(amounts.fiat_amount, countryCode, { fiatCurrency: currency, currentUser: user });

  return {
    currency,
    countryCode,
    amountFormatted: formatFiatAmount(amount, currency, { unitFormat: 'unit' }),
    accept: () => goOn('bank'),
    order({ payment_method, bank_name }: DepositOption) {
      // Without a next step no sheet stays open while the deposit is ordered.
      goOn();
      const money = { coin: currency, amount: amounts.fiat_amount };
      const coins = { coin: toLowerCase(mode), amount: amounts.coin_amount };
      // Buying 0.005 BTC for 5,000,000 dong makes vnd the source and btc the destination; selling
      // swaps them.
      const [source, destination] = type === 'buy' ? [money, coins] : [coins, money];
      orderDeposit({
        currency,
        amount: money.amount,
        country: countryCode,
        method: { payment_method, bank_name },
        source: isInstantTrade ? 'instant_trade' : 'quick_trade',
        sourceData: {
          source_coin: source.coin,
          destination_coin: destination.coin,
          source_amount: source.amount,
          destination_amount: destination.amount,
          investment_id: type === 'buy' ? investmentId : undefined,
          tradable_ref: tradableRef,
        },
      });
    },
  };
}
