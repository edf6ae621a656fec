import { translate } from '@/i18n';
import { VButton } from '@/ui/classic/VButton';
import { withChatSelectorModal } from '../contact-support';
import { AccountAlert } from './AccountAlert';

/** Its owner has locked the account. Only the support team opens it again. */
export const AccountLockedAlert = withChatSelectorModal(({ onClick }) => (
  <AccountAlert
    variant="danger"
    testID="alert-account-locked"
    button={
      <VButton size="md" variant="danger" onClick={onClick}>
        {translate('contact_support')}
      </VButton>
    }
  >
    {translate('account_deactivated')}
  </AccountAlert>
));
