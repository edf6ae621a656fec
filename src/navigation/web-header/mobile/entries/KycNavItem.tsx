import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/components/Lozenge';
import { PageNavItem } from '../PageNavItem';
import type { EntryProps } from './record';

/** How far somebody has proven who they are. */
export const KycNavItem = ({ onClick }: EntryProps) => (
  <PageNavItem
    icon="verify-account-v2"
    text={translate('menu_verify_account')}
    extra={<Lozenge variant="success-light">{`Level.${useCurrentUser()?.level ?? 0}`}</Lozenge>}
    to={{ type: 'root.kyc' }}
    onClick={onClick}
  />
);
