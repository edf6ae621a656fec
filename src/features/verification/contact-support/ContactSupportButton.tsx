import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { withChatSelectorModal } from './withChatSelectorModal';

/** Stands among the buttons of something that can get stuck. */
export const ContactSupportButton = withChatSelectorModal<object>(({ onClick }) => (
  <Button fullWidth type="light" title={translate('contact_support')} onPress={onClick} />
));
