/** The way to the support team, for pages on which somebody may get stuck. */
import { isNativeApp } from '@/platform/target';
import { ContactSupportButton } from './ContactSupportButton';
import { ContactSupportView } from './ContactSupportView';
import { withChatSelectorModal } from './withChatSelectorModal';

export { ContactSupportButton, ContactSupportView, withChatSelectorModal };

export const ContactSupportV2 = withChatSelectorModal<object>(ContactSupportView);

/** The phone app has the support team in its headers. */
export default function ContactSupportContainer(props: { context?: string }) {
  return isNativeApp ? null : <ContactSupportV2 {...props} />;
}
