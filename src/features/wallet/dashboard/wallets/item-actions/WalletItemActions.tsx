/*
 * Puts the actions of one currency in a line and the rest in a menu. useButtons builds the
 * permitted buttons in order, useShown says how many of them stand in the line, and the container
 * cuts the list there. InListContext decides the form: in the list a compact row with a small
 * toggle, elsewhere wide buttons in Ways. The menu sets that context to true for its own content,
 * so buttons there are drawn as plain words wherever the menu is opened.
 */
import { useContext } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePoolStates } from '@/features/swap/quote';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { ToggleIcon } from '@/ui/base/menu/ToggleIcon';
import { ToggleDropdown, useDropdown } from '@/ui/classic';
import { useXlScreen } from '@/ui/kit/config/screens';
import { WayButton, Ways } from '../display/WayButton';
import type { CurrencyType, SideViewPayload, WalletAction } from '../records';
import {
  checkExchangeAllowed,
  checkKovraMiningEnabled,
  checkSupplyAllowed,
  checkSwapAllowed,
  showNewFeatureOnWallet,
} from '../rules';
import { InListContext } from './ActionButton';
import { CoinDepositButton, CoinWithdrawButton, MineKovraButton } from './coinButtons';
import { DetailButton, HistoryButton, SupplyButton, SwapButton } from './commonButtons';
import { FiatDepositButton, FiatWithdrawButton } from './fiatButtons';

interface Props {
  currency: string;
  currencyType: CurrencyType;
  onClick(choice: SideViewPayload): void;
  /** The screen that is open already: nothing needs to lead there. */
  opened?: WalletAction;
}

/** So many of the buttons fit in one line without breaking a word; the others wait behind "more". */
function useShown(count: number) {
  // In the list, two or more buttons leave one in the line on an extra-large screen and none on a
  // smaller one; a single button is drawn as it is.
  const { width } = useWindowDimensions();
  const isInList = useContext(InListContext);
  const hasRoom = useXlScreen();
  // The list stands beside another pane, and its last column is narrow.
  if (isInList) return count > 1 ? Number(hasRoom) : count;
  const fitting = width < SMALL_PHONE ? 3 : 4;
  // The "more" button takes a place too. At a width of 360, four buttons all fit, but five become
  // three and "more"; at 350, four become two and "more".
  return count > fitting ? fitting - 1 : count;
}

const SMALL_PHONE = 360;

/** What one can do with a currency. */
export function WalletItemActionsContainer(props: Props) {
  const { refDropdown, openDropdown, closeDropdown } = useDropdown();
  const buttons = useButtons(props);
  const isInList = useContext(InListContext);
  const shown = useShown(buttons.length);
  // Comes after all the hooks, whose order must not depend on how many buttons there are.
  if (buttons.length === 0) return null;
  // False when everything fits, and then React draws nothing in its place.
  const more = buttons.length > shown && (
    <ToggleDropdown
      key="more"
      ref={refDropdown}
      align="right"
      block={!isInList}
      toggle={
        isInList ? (
          <ToggleIcon
            icon="more"
            size="xs"
            hasIndicator={showNewFeatureOnWallet(props.currency, props.currencyType)}
            isOpen={false}
            openDropdown={openDropdown}
          />
        ) : (
          <WayButton icon="more" title={translate('ui_more')} isMenuOpen={false} onPress={openDropdown} />
        )
      }
      menu={
        <InListContext value={true}>
          <View style={styles.menu}>{buttons.slice(shown)}</View>
        </InListContext>
      }
      onClose={closeDropdown}
    />
  );
  // Elements in an array need keys, which is why each button and the menu carry one.
  const content = [...buttons.slice(0, shown), more];
  return isInList ? <View style={styles.list}>{content}</View> : <Ways>{content}</Ways>;
}

/** The most used first. */
function useButtons({ currency, currencyType, onClick, opened }: Props) {
  const canSwap = checkSwapAllowed(currency, usePoolStates());
  const canSupply = checkSupplyAllowed(currency);
  const isCoin = currencyType === 'coin';
  // Asked for coins and fiat alike, but it decides over the coin buttons alone; those for fiat
  // depend on whether their pages are built.
  const canExchange = checkExchangeAllowed(currency, currencyType);

  const mines = currency === 'kovra' && checkKovraMiningEnabled() && isBuilt('root.landing', { mode: 'kovra' });
  // A deposit screen that is already open needs no button leading to it; the history button below
  // is left out in the same way.
  const depositsCoin = isCoin && canExchange && opened !== 'deposit';
  const withdrawsCoin = isCoin && canExchange && isBuilt('root.withdrawalCoin');
  // What is not permitted becomes false and is filtered out, so the length that useShown gets
  // counts real buttons. Coin and fiat buttons may share the keys deposit and withdraw, because
  // isCoin lets one kind through. A fiat currency without supply, with all pages built and nothing
  // opened, gets deposit, withdraw, history and detail: four buttons, which need no menu outside
  // the list from a width of 360.
  return [
    mines && <MineKovraButton key="mine" />,
    depositsCoin && <CoinDepositButton key="deposit" {...{ currency, onClick }} />,
    withdrawsCoin && <CoinWithdrawButton key="withdraw" currency={currency} />,
    !isCoin && isBuilt('root.fiatDepositCreation') && <FiatDepositButton key="deposit" currency={currency} />,
    !isCoin && isBuilt('root.fiatWithdrawalCreation') && <FiatWithdrawButton key="withdraw" currency={currency} />,
    opened !== 'history' && <HistoryButton key="history" {...{ currency, currencyType }} />,
    isCoin && canSwap && isBuilt('root.swapForm') && <SwapButton key="swap" currency={currency} />,
    canSupply && isBuilt('root.lending.forms') && <SupplyButton key="supply" currency={currency} />,
    isBuilt('root.currencies.details') && <DetailButton key="detail" {...{ currency, currencyType }} />,
  ].filter(Boolean);
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  menu: { padding: 8, gap: 4 },
});
