/*
 * Offers a chat and, where the country's contact has one, an email address in a bottom sheet. The
 * parent owns the open state: isOpened drives the sheet, and both closing it and starting a chat
 * go through closeModal.
 */
import { View } from 'react-native';
import { reportError } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { displayIntercomMessenger } from '@/platform/supportMessenger';
import { useSheet } from '@/ui/base/modal/useSheet';
import { Link } from '@/ui/classic/Link';
import { PlainText } from '@/ui/classic/PlainText';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';

interface ChatSelectorProps {
  isOpened: boolean;
  closeModal(): void;
  /** What the user wants to ask about, in a sentence that they can change. */
  context?: string;
}

/** The ways to reach the support team. */
export function ChatSelector({ isOpened, closeModal, context }: ChatSelectorProps) {
  const email = useServerEnv('country_contact')?.email;
  const chat = () => {
    // The sheet goes first, so it isn't left open over the messenger.
    closeModal();
    // Nobody awaits this promise, so a failure is caught here: it is reported, and the user is
    // told that support wasn't reached.
    displayIntercomMessenger(context).catch(error => {
      reportError(error);
      noticeError(translate('support_not_reached'));
    });
  };
  return (
    <BottomSheet ref={useSheet(isOpened)} title={translate('contact_support_title')} onClose={closeModal}>
      <View style={{ gap: 12 }}>
        <Button fullWidth title={translate('contact_support_chat')} onPress={chat} />
        {email && (
          <PlainText align="center">
            <Link href={`mailto:${email}`}>{email}</Link>
          </PlainText>
        )}
      </View>
    </BottomSheet>
  );
}
