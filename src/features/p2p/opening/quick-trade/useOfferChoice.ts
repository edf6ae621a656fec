import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { parseFloatAmount } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { useStateGo } from '@/core/location';
import { selectUserLevel, useCurrentUser, useIsLoggedIn } from '@/core/session';
import { noticeError } from '@/core/toast';
import { isKycEligibleStatus } from '@/features/verification/isKycEligibleStatus';
import { translate } from '@/i18n';
import { usePressOnce } from '@/ui/base/usePressOnce';
import { isInstant, useAvailableBalance, useInstantTrade, useKycRequired } from '../../offers';
import { prepareTrade } from '../../offers/prepared-trade/actions';
import type { OfferRecord } from '../../offers/records';
import { amountQuery } from './amountQuery';
import { gotoKycPageByUserLevel } from './best-offers/gotoKycPageByUserLevel';
import { confirmationMessage } from './confirmationMessage';
import { merchantEvents, offerFacts } from './events';
import type { QuickTradeProps } from './records';
import { useTradeAmounts } from './useTradeAmounts';

/** Which question is open. */
type Step = 'verify' | 'confirm' | 'askToDeposit' | 'bank';

/** What the coin is bought for, by the server's names. */
const purposeOf = ({ investmentId, tradableType, tradableRef }: QuickTradeProps) => ({
  investment_id: investmentId,
  tradable_type: tradableType,
  tradable_ref: tradableRef,
});

/** The offer's own page, with the amount that is looked for. What it is bought for is in no address: a link must not say it. */
const pageOf = ({ id, canonical_name: canonical }: OfferRecord, props: QuickTradeProps) => ({
  type: 'root.offerDetails',
  payload: { id, canonical, ...purposeOf(props) },
  query: amountQuery(props),
});

/** The way from an offer that somebody pressed to the steps that open the trade, with everything that may stand between. */
export function useOfferChoice(props: QuickTradeProps) {
  const { type, tradableType } = props;
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const [offer, setOffer] = useState<OfferRecord>();
  const [step, setStep] = useState<Step>();
  const amounts = useTradeAmounts(offer, props);
  const isLoggedIn = useIsLoggedIn();
  const userLevel = useSelector(selectUserLevel);
  const { balance } = useAvailableBalance(offer?.currency);
  const { isInstantTrade } = useInstantTrade();
  // Documents may have been accepted since the page asked for them.
  const isVerified = isKycEligibleStatus(useCurrentUser()?.doc_status);
  const { isKycRequired } = useKycRequired();
  const isForMerchant = tradableType === 'MerchantCharge';

  function choose(chosen: OfferRecord, fiatAmount: number, coinAmount: number) {
    if (isKycRequired && !isVerified) return setStep('verify');
    if (isForMerchant) merchantEvents.chosen(chosen, fiatAmount, coinAmount);
    sendEventLog('p2p_taker_view_p2p_confirm_popup', {
      is_instant_trade: isInstantTrade,
      payment_method: chosen.payment_method,
      ...offerFacts(chosen),
    });
    // What it has to be enough for is known; how much there is comes while the reader reads.
    if (isLoggedIn && isInstant(chosen)) dispatch(fetchFiatAccountByCurrency({ currency: chosen.currency }));
    setOffer(chosen);
    setStep('confirm');
  }

  function confirm() {
    if (!offer) return;
    setStep(undefined);
    // Which card, and from where, is asked on the offer's own page.
    if (offer.payment_method === 'Gift Cards') return stateGo(pageOf(offer, props));
    if (isForMerchant) merchantEvents.confirmed();

    // A balance that isn't known is no reason to stop somebody: the server knows it.
    const isShort = balance !== undefined && parseFloatAmount(balance) < parseFloatAmount(amounts.fiat_amount);
    if (isLoggedIn && isInstant(offer) && isShort) {
      if (userLevel === 0) {
        stateGo({ type: 'root.kyc' });
        return noticeError(translate('account_phone_is_required'));
      }
      sendEventLog('p2p_taker_view_deposit_fiat_popup', offerFacts(offer));
      return setStep('askToDeposit');
    }
    dispatch(prepareTrade({ trade: { ...amounts, ...purposeOf(props) }, offer }));
  }

  return {
    offer,
    amounts,
    step,
    goOn: (next?: Step) => setStep(next),
    /** A sheet tells of its closing after the next one has opened: that one stays. */
    close: (closed: Step) => setStep(open => (open === closed ? undefined : open)),
    page: offer && pageOf(offer, props),
    message: offer && confirmationMessage(type, offer, amounts),
    choose,
    /** A second tap would open the steps, and with them the trade, twice. */
    confirm: usePressOnce(confirm).press,
    verify() {
      setStep(undefined);
      gotoKycPageByUserLevel({ stateGo, userLevel });
    },
  };
}

export type OfferChoice = ReturnType<typeof useOfferChoice>;
