/*
 * Draws the button that starts a trade, a note below it about what the reader has to do first, and
 * the question about a price far from the market. Pressing the button hands over to the form,
 * which refuses, asks or opens the trade. The note informs and blocks nothing here.
 */
import { View } from 'react-native';
import { displayCurrency, formatFiatAmount, spokenCurrencyName } from '@/core/amounts';
import { useCurrentUser, useIsLoggedIn } from '@/core/session';
import { isInReview } from '@/features/verification/isInReview';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';
import { useReviewNote } from '@/features/verification/useReviewNote';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { OfferRecord } from '../records';
import type { OpenTradeForm } from './useOpenTradeForm';

/** What comes before the trade, for those whom it concerns. */
function useWhatIsAsked({ verified_documents_required: needsDocuments }: OfferRecord) {
  // These hooks stand before the first return, so that they run in the same order with every
  // render.
  const user = useCurrentUser();
  const inReview = useReviewNote('offer_documents_in_review');
  // Being logged out comes first: without a user there is no document status to judge.
  if (!useIsLoggedIn()) return translate('offer_login_keeps_amount');
  // No note if the offer needs no documents, the user is not known yet, or their status is already
  // accepted.
  if (!needsDocuments || !user || isKycEligibleStatus(user.doc_status)) return undefined;
  return isInReview(user.doc_status) ? inReview : translate('offer_asks_for_documents');
}

/** The one step that an offer asks for. Its button says what it is about. */
export function SubmitTrade({ form }: { form: OpenTradeForm }) {
  const { offer, fiatAmount, isOutOfBound } = form;
  const buys = offer.offer_type === 'sell';
  const amount = formatFiatAmount(fiatAmount, offer.currency);
  // An amount outside the limits is not promised on the button: it then says "Buy BTC" instead of
  // "Buy for 3,300 VND". It can still be pressed, which is how the refusal gets shown.
  const title = isOutOfBound
    ? translate(buys ? 'offer_buy_coin' : 'offer_sell_coin', { coin: spokenCurrencyName(offer.coin_currency) })
    : translate(buys ? 'offer_buy_for' : 'offer_sell_for', { amount, currency: displayCurrency(offer.currency) });
  const note = useWhatIsAsked(offer);
  // Yes in the dialog calls `openTrade` directly. Going through `handleSubmit` again would find
  // the same price and ask once more.
  return (
    <View style={{ gap: 8 }}>
      <Button
        fullWidth
        takesEnter
        testID="open-trade"
        title={title}
        backgroundColor={buys ? 'green500' : 'red500'}
        onPress={form.handleSubmit}
      />
      {note && (
        <VText type="l5" color="text500" align="center">
          {note}
        </VText>
      )}
      <ConfirmDialog
        testID="price-warning"
        modalSize="sm"
        isOpened={form.showWarning}
        title={translate('offer_price_warning')}
        body={translate(buys ? 'high_ask_rate_confirmation' : 'low_bid_rate_confirmation', {
          percent: form.acceptablePercent,
        })}
        onConfirm={form.openTrade}
        onClose={form.dismissWarning}
      />
    </View>
  );
}
