/*
 * Picks the text for an empty search and shows it in the newer or the classic alert, depending on
 * the user's P2P version.
 */
import { useSelector } from 'react-redux';
import { displayCurrency, formatNumber } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Message } from '@/ui/classic/Message';
import { AlertSection } from '@/ui/kit/AlertSection';

interface NoOfferProps {
  amountCurrency?: string;
  amount?: Amount;
  /** Where more is known than that. */
  message?: string;
}

/** Says that nobody takes an amount. */
export function NoOffer({ amountCurrency, amount, message: given }: NoOfferProps) {
  // The amount is named only when its currency is known; an amount alone gives the general text.
  const ofAmount = amountCurrency
    ? translate('noOffersWithAmountAndCurrency', {
        currency: displayCurrency(amountCurrency),
        amount: formatNumber(amount),
      })
    : translate('noOffers');
  // Only a missing message falls back, since `??` would keep an empty string.
  const message = given ?? ofAmount;
  if (useSelector(selectUserP2PV2Enabled)) return <AlertSection type="error" hideIcon hideCloseBtn content={message} />;
  return (
    <Alert variant="warning">
      <Message type="warning" message={message} />
    </Alert>
  );
}
