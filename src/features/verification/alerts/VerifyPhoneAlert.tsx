/*
 * Asks for verification of the phone number in one of four texts, picked by user id.
 * PhoneNumberStatus gets the button as a function and hands it the click handler; the button adds
 * the logging.
 */
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { VButton } from '@/ui/classic/VButton';
import { PhoneNumberStatus } from '../phone-status';
import { AccountAlert } from './AccountAlert';
import { messageIndex } from './messageIndex';

export function VerifyPhoneAlert({ userId }: { userId?: number }) {
  const index = messageIndex(userId);
  const button = ({ onClick }: { onClick(): void }) => (
    <VButton
      size="md"
      variant="danger"
      onClick={() => {
        // Runs before the logging, so an error thrown there can't keep it from happening.
        onClick();
        sendEventLog('Click on verify phone message', { messageIndex: index });
      }}
    >
      {translate('verify_phone_now')}
    </VButton>
  );
  return (
    <AccountAlert
      variant="danger"
      testID="submit_phone_kyc-suggestion"
      button={<PhoneNumberStatus showEmptyMessage={false} goToActionElement={button} />}
    >
      <PlainText testID="verify_phone_alert_message">{translate(`verify_phone_alert_message_${index}`)}</PlainText>
    </AccountAlert>
  );
}
