import { useMemo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePoolStates } from '@/features/swap/quote';
import { isBuilt } from '@/navigation';
import { ToggleIcon } from '@/ui/base/menu/ToggleIcon';
import { AutoWrappedInlineList, ToggleDropdown, useDropdown, useLgScreen } from '@/ui/classic';
import { useXlScreen } from '@/ui/kit/config/screens';
import type { CurrencyType, SideViewPayload, WalletAction } from '../records';
import {
  checkExchangeAllowed,
  checkKovraMiningEnabled,
  checkSupplyAllowed,
  checkSwapAllowed,
  showNewFeatureOnWallet,
} from '../rules';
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

/** What one can do with a currency. */
export function WalletItemActionsContainer({ currency, currencyType, ...props }: Props) {
  const toggleProps = useMemo(
    () => ({ icon: 'more', hasIndicator: showNewFeatureOnWallet(currency, currencyType) }),
    [currency, currencyType],
  );
  return <WalletItemActionsView {...{ currency, currencyType, toggleProps }} {...props} />;
}

/** So many of the buttons fit in one line without breaking a word; the others wait behind "more". */
function useShown(count: number) {
  const { width } = useWindowDimensions();
  const isWide = useLgScreen();
  const hasRoom = useXlScreen();
  // The list stands beside another pane, and its last column is narrow.
  if (isWide) return count > 1 ? Number(hasRoom) : count;
  const fitting = width < SMALL_PHONE ? 3 : 4;
  return count > fitting ? fitting - 1 : count;
}

const SMALL_PHONE = 360;

function WalletItemActionsView({
  toggleProps,
  ...props
}: Props & { toggleProps: { icon: string; hasIndicator: boolean } }) {
  const { refDropdown, openDropdown, closeDropdown } = useDropdown();
  const buttons = useButtons(props);
  const isWide = useLgScreen();
  const shown = useShown(buttons.length);
  if (buttons.length === 0) return null;
  return (
    // Links have room of their own around them.
    <AutoWrappedInlineList itemHorizontalSpacing={isWide ? 'none' : 'sm'} justifyContent="flex-end">
      {buttons.slice(0, shown)}
      {buttons.length > shown && (
        <ToggleDropdown
          ref={refDropdown}
          align="right"
          toggle={<ToggleIcon {...toggleProps} size="xs" isOpen={false} openDropdown={openDropdown} />}
          menu={<View style={styles.menu}>{buttons.slice(shown)}</View>}
          onClose={closeDropdown}
        />
      )}
    </AutoWrappedInlineList>
  );
}

/** The most used first. */
function useButtons({ currency, currencyType, onClick, opened }: Props) {
  const canSwap = checkSwapAllowed(currency, usePoolStates());
  const canSupply = checkSupplyAllowed(currency);
  const isCoin = currencyType === 'coin';
  const canExchange = checkExchangeAllowed(currency, currencyType);

  const mines = currency === 'kovra' && checkKovraMiningEnabled() && isBuilt('root.landing', { mode: 'kovra' });
  const depositsCoin = isCoin && canExchange && opened !== 'deposit';
  const withdrawsCoin = isCoin && canExchange && isBuilt('root.withdrawalCoin');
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

const styles = StyleSheet.create({ menu: { padding: 8, gap: 4 } });
