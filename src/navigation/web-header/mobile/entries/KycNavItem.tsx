import { translate } from '@/i18n';
import { LevelTag } from '../../menu/tags';
import { PageNavItem } from '../PageNavItem';
import type { EntryProps } from './record';

/** The way to prove who one is, and how far somebody has come. */
export const KycNavItem = ({ onClick }: EntryProps) => (
  <PageNavItem
    icon="verify-account-v2"
    text={translate('menu_verify_account')}
    extra={<LevelTag />}
    to={{ type: 'root.kyc' }}
    onClick={onClick}
  />
);
