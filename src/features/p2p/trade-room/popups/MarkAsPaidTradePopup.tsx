/*
 * Asks the buyer for a last yes before the payment is reported as sent. The wording depends on
 * what is known: a gift card code sent in the chat comes first, then the account that the money
 * goes to, then a general question. A yes calls the caller's command, blocks a second yes and
 * closes the sheet.
 */
import { useEffect, useState } from 'react';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { factsOf } from '../now/situation';
import { shortAccount } from '../payment-information/rules';
import { useSentCodes } from '../payment-information/useSentCodes';
import type { TradeWithRole } from '../records';
import { TradeSheet } from './TradePopup';

interface MarkAsPaidTradePopupProps {
  isOpened: boolean;
  tradeWithRole: TradeWithRole;
  onMarkAsPaid(): void;
  onClose(): void;
}

/** The last question before the buyer says that the money is sent. */
export function MarkAsPaidTradePopupContainer({
  isOpened,
  tradeWithRole,
  onMarkAsPaid,
  onClose,
}: MarkAsPaidTradePopupProps) {
  // One yes for each time that the question is asked: after a failed attempt it is asked anew.
  const [isAnswered, setIsAnswered] = useState(false);
  // Runs when the sheet opens or closes, but resets only on opening, so the button stays disabled
  // while the sheet goes away.
  useEffect(() => {
    if (isOpened) setIsAnswered(false);
  }, [isOpened]);
  const account = shortAccount(tradeWithRole);
  // The last code in message order; without any, `at(-1)` gives undefined and `question` is shown
  // instead.
  const code = useSentCodes(tradeWithRole.trade).at(-1);
  const { money, partner } = factsOf(tradeWithRole);
  const question = account
    ? translate('trade_confirm_sent_to', { account, money })
    : translate('trade_confirm_fully_paid');
  const submitMarkAsPaid = () => {
    // Nothing waits for the outcome here: the sheet closes whether or not the request later
    // succeeds.
    onMarkAsPaid();
    setIsAnswered(true);
    onClose();
  };
  return (
    <TradeSheet
      isOpened={isOpened}
      onClose={onClose}
      title={translate('other_confirmation')}
      cancelTitle={translate('boolean_no')}
      confirmTitle={translate('boolean_yes')}
      isIncomplete={isAnswered}
      onConfirm={submitMarkAsPaid}
    >
      <VText type="l2">{code ? translate('trade_card_confirm_code', { code, money, partner }) : question}</VText>
    </TradeSheet>
  );
}
