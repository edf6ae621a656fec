/*
 * Shows the wallet list together with the screen of the chosen currency, or a single screen where
 * the choice stands alone. The address is the source of the choice: a press changes the route, the
 * new parameters are turned into a choice, and that decides what is drawn. The search text is the
 * one piece of state held here. It reaches the list through a context, because the navigation
 * component takes the menu as a component type.
 */
import { createContext, useCallback, useContext, useMemo, useState } from 'react';
import { useCurrentUserId } from '@/core/accounts';
import { useStateGo } from '@/core/location';
import { OwnAlerts } from '@/features/verification/alerts';
import { translate } from '@/i18n';
import { type PageProps, useOwnWayBack } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { useLgScreen, VerticalLayout, VerticalNavigation } from '@/ui/classic';
import { WalletSearchHeader } from '../display/WalletSearchHeader';
import type { SideViewPayload } from '../records';
import { useFirstWallet } from '../rules';
import { BalancesNotice } from './BalancesNotice';
import { CurrencyScreen } from './CurrencyScreen';
import { chosenWallet } from './chosenWallet';
import { currencyScreens } from './currencyScreens';
import { DefaultSideViewContent } from './DefaultSideViewContent';
import { OneWallet } from './OneWallet';
import { standsAlone } from './standsAlone';
import { useLiveBalances } from './useLiveBalances';
import { WalletList } from './WalletList';

/** What the address may say. */
interface Params {
  /**
   * Typed as unknown because an address can hold anything; chosenWallet decides whether currency
   * and action make a choice.
   */
  currency?: unknown;
  action?: unknown;
  historyType?: string;
}

/** Everything the user owns, and beside it the screen of one currency. */
export function WalletsPage({ match }: Pick<PageProps, 'match'>) {
  const userId = useCurrentUserId();
  const choice = chosenWallet(match.params);
  // Nothing is drawn until the user is known. The id is then the key of either page, so a change
  // of user mounts it anew and drops the search text of the one before.
  if (userId === undefined) return null;
  // Whoever comes next begins with a page of their own.
  const Alone = standsAlone(choice) ? currencyScreens.coin[choice.actionType] : undefined;
  return choice && Alone ? <Alone key={userId} {...choice} /> : <Wallets key={userId} {...(match.params as Params)} />;
}

/** What the menu needs to know; it is one component for good, so that its rows stay. */
const MenuContext = createContext<{ searchCoin: string; opened?: string; onItemClick(choice: SideViewPayload): void }>({
  searchCoin: '',
  onItemClick: () => {},
});

function Menu({ setMainContentPayload }: { setMainContentPayload(choice: SideViewPayload): void }) {
  // The press handler is split off because it gets wrapped below; the search text and the open
  // currency go on to the list as they are.
  const { onItemClick, ...list } = useContext(MenuContext);
  const choose = useCallback(
    (choice: SideViewPayload) => {
      // The route is changed first, then the navigation component is told, so its main content
      // follows the press as well as the address.
      onItemClick(choice);
      setMainContentPayload(choice);
    },
    [onItemClick, setMainContentPayload],
  );
  return <WalletList {...list} onItemClick={choose} />;
}

function Wallets({ currency, action, historyType }: Params) {
  const stateGo = useStateGo();
  const isWide = useLgScreen();
  const [searchCoin, setSearchCoin] = useState('');
  // Depends on the two values and not on the parameter object, so the choice keeps its identity
  // while the address names the same wallet and action.
  const payload = useMemo(() => chosenWallet({ currency, action }), [currency, action]);
  // False just when a wallet is chosen on a narrow screen, where that wallet takes the page to
  // itself. The header, the web title with its alerts and the live balances go by this one flag.
  const isHeaderVisible = !payload || isWide;
  useLiveBalances(isHeaderVisible);

  // The currency type is left out of the address, since chosenWallet finds the choice from
  // currency and action alone.
  const navigateToWalletCurrency = useCallback(
    (choice: SideViewPayload) =>
      stateGo({
        type: 'root.dashboard.wallets',
        payload: { currency: choice.currency, action: choice.actionType },
      }),
    [stateGo],
  );
  const navigateToWallets = useCallback(() => stateGo({ type: 'root.dashboard.wallets' }), [stateGo]);
  const first = useFirstWallet()?.currency;
  // Marks the row whose screen is beside the list. With no choice and btc as first wallet, a wide
  // screen marks btc, matching the default content, which shows the first wallet's history; a
  // narrow one marks none.
  const opened = payload?.currency ?? (isWide ? first : undefined);
  // Without a choice there is no function to pass, as the list itself is where this way back would
  // lead.
  useOwnWayBack(payload && navigateToWallets);
  // A new object here would make the menu render again each time the page does, whatever had
  // changed.
  const menu = useMemo(
    () => ({ searchCoin, opened, onItemClick: navigateToWalletCurrency }),
    [searchCoin, opened, navigateToWalletCurrency],
  );
  // Called with the choice to draw, or with none. Wide screens need just the currency's screen, as
  // list and balance stand beside it; narrow ones get the whole wallet page with its own way back.
  const renderMainContent = useCallback(
    (choice?: SideViewPayload) => {
      if (!choice) return <DefaultSideViewContent />;
      if (isWide) return <CurrencyScreen {...{ choice, historyType }} />;
      return (
        <OneWallet {...{ choice, historyType }} onItemClick={navigateToWalletCurrency} onBack={navigateToWallets} />
      );
    },
    [historyType, isWide, navigateToWalletCurrency, navigateToWallets],
  );

  return (
    <Container>
      {!isWeb && <UnseenHeading>{translate('wallets')}</UnseenHeading>}
      {isWeb && isHeaderVisible && (
        <>
          <PageHead title={translate('wallets')} />
          <OwnAlerts />
        </>
      )}
      <VerticalLayout testID="wallet" itemSpacing="lg">
        <WalletSearchHeader visible={isHeaderVisible} setSearchCoin={setSearchCoin} />
        <BalancesNotice>
          <MenuContext value={menu}>
            <VerticalNavigation
              menuCol={5}
              Menu={Menu}
              initialPayload={payload}
              renderMainContent={renderMainContent}
              disableBack
            />
          </MenuContext>
        </BalancesNotice>
      </VerticalLayout>
    </Container>
  );
}
