import { useSelector } from 'react-redux';
import { displayCurrency, formatNumber } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Message } from '@/ui/classic/Message';
import { AlertSection } from '@/ui/kit/AlertSection';
import { selectQuickTrade } from '../../../offers/best-offers';
import { DEFAULT_ALL_PAYMENT_METHODS } from '../../../offers/offers-list';

interface NoOfferProps {
  amountCurrency?: string;
  amount?: Amount;
  /** In place of what somebody could do who buys or sells for themselves. */
  message?: string;
}

/** Says that nobody takes an amount. Whoever has chosen how to pay learns that others may take it in another way. */
export function NoOffer({ amountCurrency, amount, message: given }: NoOfferProps) {
  const { answered } = useSelector(selectQuickTrade);
  const isOnlyOnline = answered?.offline === false;
  const isAnyMethod = answered?.paymentMethods?.includes(DEFAULT_ALL_PAYMENT_METHODS) ?? true;
  const wanted = { amount: formatNumber(amount), currency: displayCurrency(amountCurrency) };
  const ofAmount = isAnyMethod
    ? translate('noOffersWithAmountAndCurrency', wanted)
    : translate('quick_no_offers', { amount: `${wanted.amount} ${wanted.currency}` });
  const ofAll = amountCurrency ? ofAmount : translate('noOffers');
  const message = given ?? (isOnlyOnline ? translate('offers_none_online') : ofAll);
  if (useSelector(selectUserP2PV2Enabled)) return <AlertSection type="error" hideIcon hideCloseBtn content={message} />;
  return (
    <Alert variant="warning">
      <Message type="warning" message={message} />
    </Alert>
  );
}
