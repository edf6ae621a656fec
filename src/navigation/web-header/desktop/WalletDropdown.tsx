/*
 * Puts a button in the header whose panel gets its code through a dynamic import.
 */
import { translate } from '@/i18n';
import { HeaderMenu } from '../HeaderMenu';
import { withBalances } from '../menu/withBalances';
import { ToggleText } from './ToggleText';

/**
 * Created once, outside rendering: a new component type on each render would be mounted afresh.
 */
const WalletMenu = withBalances(async () => (await import('./WalletMenu')).WalletMenu);

/** What the user owns, from every page. */
export const WalletDropdown = () => (
  <HeaderMenu testID="wallet-menu" accessibilityLabel={translate('dashboard_menu_title')} panel={<WalletMenu />}>
    <ToggleText icon="wallet">{translate('dashboard_menu_title')}</ToggleText>
  </HeaderMenu>
);
