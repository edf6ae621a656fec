import { accountsFeature } from '@/core/accounts/feature';
import { walletConfigSlice } from '@/core/amounts/walletConfig';
import { getStore } from '@/core/store';
import { loadWords, translate } from '@/i18n';
import { later } from '@/ui/shared/later';
import { HeaderMenu } from '../HeaderMenu';
import { ToggleText } from './ToggleText';

// Rates and balances are much code for who only looks around.
const WalletMenu = later(async () => {
  const [{ WalletMenu }] = await Promise.all([
    import('./WalletMenu'),
    loadWords('wallet'),
    getStore()?.addFeature(accountsFeature),
    getStore()?.addFeature({ slices: [walletConfigSlice] }),
  ]);
  return WalletMenu;
});

/** What the user owns, from every page. */
export const WalletDropdown = () => (
  <HeaderMenu testID="wallet" accessibilityLabel={translate('dashboard_menu_title')} panel={<WalletMenu />}>
    <ToggleText>{translate('dashboard_menu_title')}</ToggleText>
  </HeaderMenu>
);
