/** The way to the support team, for pages on which somebody may get stuck. */
import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { isNativeApp } from '@/platform/target';
import { ContactSupportView, ContactSupportViewV2 } from './ContactSupportView';
import { withChatSelectorModal } from './withChatSelectorModal';

export { ContactSupportView, withChatSelectorModal };

const Classic = withChatSelectorModal<object>(ContactSupportView);
export const ContactSupportV2 = withChatSelectorModal<object>(ContactSupportViewV2);

/** The phone app has the support team in its headers. */
export default function ContactSupportContainer(props: { context?: string }) {
  const isNewer = useSelector(selectUserP2PV2Enabled);
  if (isNativeApp) return null;
  return isNewer ? <ContactSupportV2 {...props} /> : <Classic {...props} />;
}
