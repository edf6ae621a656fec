import { displayCurrency } from '@/core/amounts';
import { inSeries, pmTranslate, translate } from '@/i18n';
import { asPaid, namesIn } from '../offer-price/paymentNames';
import type { OfferRecord, PaymentInfoEntry } from '../records';

interface PaidOffer {
  offer?: Partial<OfferRecord>;
  /** Names the wallet that an offer is paid from: it is the reader's own. */
  fiatCurrency?: string;
  /** Stands between two ways to pay. */
  separator?: string;
}

export const getPaymentMethodFiatWalletName = ({ fiatCurrency }: { fiatCurrency?: string }) =>
  pmTranslate({ method: 'fiat_wallet', currency: displayCurrency(fiatCurrency) });

/** How an offer is paid, in one line, and whether that can be done from the reader's wallet. */
export function getPaymentMethodName({ offer = {}, fiatCurrency, separator = ',' }: PaidOffer) {
  const { payment_info: ways, payment_method = '' } = offer;
  const walletName = getPaymentMethodFiatWalletName({ fiatCurrency });
  if (!Array.isArray(ways) || ways.length === 0)
    return {
      paymentName: payment_method === 'fiat_wallet' ? walletName : singleName(payment_method, offer),
      isFiatWallet: payment_method === 'fiat_wallet',
    };

  const nameOf = ({ payment_method: way, options = [] }: PaymentInfoEntry) => {
    if (way === 'Gift Cards') return options.map(one => one.gift_card_type).join(separator);
    const banks = inSeries(options.map(one => one.bank_name ?? ''));
    if (way === 'p2p_banking' && banks) return translate('offer_released_automatically', { banks });
    if (asPaid(way) === 'local_bank') return banks || pmTranslate({ method: way });
    if (way === 'fiat_wallet') return walletName;
    return payment_method === 'pago_movil' ? pmTranslate({ method: 'pago_movil' }) : way;
  };
  return {
    paymentName: ways.map(nameOf).join(separator),
    isFiatWallet: ways.some(way => way.payment_method === 'fiat_wallet'),
  };
}

/** For offers from before there was a list of ways. One field may still hold several names. */
function singleName(method: string, { gift_card_type, bank_name, currency }: Partial<OfferRecord>) {
  if (method === 'pago_movil') return pmTranslate({ method });
  if (method === 'Gift Cards') return inSeries(namesIn(gift_card_type));
  if (bank_name && method === 'p2p_banking') return translate('offer_released_automatically', { banks: bank_name });
  if (bank_name) return bank_name;
  return inSeries(namesIn(method).map(one => pmTranslate({ method: one, currency })));
}
