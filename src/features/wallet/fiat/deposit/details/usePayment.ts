import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { cancelFiatDeposit, confirmMoneySent } from '../actions';
import { checkAppendixSubmitted, type FiatDeposit } from '../records';
import { leaveToPay } from './paymentReturn';
import type { PartnerPages } from './StitchPAWebviewDialog';

/** What the user does about their payment, and the form that is open for it. */
export function usePayment(fiatDeposit: FiatDeposit) {
  const dispatch = useDispatch();
  const [question, ask] = useState<'proof' | 'cancel'>();
  const bank = useRef<PartnerPages>(null);
  const { currency, money_sent, has_appendix, required_appendix_fields } = fiatDeposit;
  const order = { currentFiatDeposit: fiatDeposit, currency };
  return {
    question,
    ask,
    close: () => ask(undefined),
    bank,
    /** The phone app shows the user's bank in a sheet, the website goes there. */
    payWithBank() {
      if (isNativeApp) bank.current?.open(fiatDeposit.payment_authorization_url ?? '');
      else void leaveToPay(fiatDeposit);
    },
    /** One press tells the server and opens the form for the proof, where the deposit needs one. */
    confirmMoneySent() {
      const needsProof = has_appendix || required_appendix_fields?.length;
      if (needsProof && !checkAppendixSubmitted(fiatDeposit)) ask('proof');
      if (money_sent) return;
      return new Promise<void>(callback => dispatch(confirmMoneySent({ ...order, callback })));
    },
    cancel({ reason }: { reason: string }) {
      dispatch(cancelFiatDeposit({ ...order, reason, successMessage: translate('deposit_cancelled_successfully') }));
      ask(undefined);
    },
  };
}
