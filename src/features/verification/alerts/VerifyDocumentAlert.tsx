/*
 * Asks for documents in one of four texts and leads to the page that verificationPage picks for
 * the user. The text depends on the user id alone, so somebody reads the same one each time.
 */
import { sendEventLog } from '@/core/analytics';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { verificationPage } from '../verificationPage';
import { AccountAlert } from './AccountAlert';
import { AlertButton } from './AlertButton';
import { messageIndex } from './messageIndex';

export function VerifyDocumentAlert({ userId }: { userId?: number }) {
  const to = { type: verificationPage(useCurrentUser()) };
  // Serves both the text and the event log, so a click can be traced to the words that led to it.
  const index = messageIndex(userId);
  return (
    <AccountAlert
      variant="danger"
      testID="submit_document_kyc-suggestion"
      button={
        <AlertButton
          variant="danger"
          to={to}
          onClick={() => sendEventLog('Click on verify document message', { messageIndex: index })}
        >
          {translate('verify_document_now')}
        </AlertButton>
      }
    >
      <PlainText testID="verify_document_alert_message">
        {translate(`verify_document_alert_message_${index}`)}
      </PlainText>
    </AccountAlert>
  );
}
