/*
 * Offers the wallet's main actions as buttons and, after a press, a dialog to pick the currency.
 * The chosen action is held in state and keeps the dialog mounted. A choice is turned into a route
 * by targetOf; if there is one, the dialog closes and the app goes there, otherwise it stays for
 * the next step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { isBuilt, type RouteAction } from '@/navigation';
import { Icon, useLgScreen } from '@/ui/components';
import { Button } from '@/ui/kit';
import { ACTION_TYPE, type ActionType, WalletCoinSelection } from '../coin-selection/WalletCoinSelection';
import { hasCurrencyScreen } from '../page/currencyScreens';
import type { CurrencyType } from '../records';

const icons: Record<ActionType, string> = { deposit: 'download', withdraw: 'upload', history: 'clock' };

/**
 * Functions rather than values, so the routes are looked up when the buttons render and not while
 * modules are still loading. Deposit and withdrawal each need both their coin and their fiat
 * screen, since the dialog can offer either kind.
 */
const exists: Record<ActionType, () => boolean> = {
  deposit: () => hasCurrencyScreen('coin', 'deposit') && isBuilt('root.fiatDepositCreation'),
  withdraw: () => isBuilt('root.withdrawalCoin') && isBuilt('root.fiatWithdrawalCreation'),
  history: () => true,
};

type Choice = { currency: string; currencyType: CurrencyType };

/** Where a chosen wallet leads; nowhere yet when the way of sending has to be chosen first. */
function targetOf(action: ActionType, { currency, currencyType }: Choice): RouteAction | undefined {
  // A coin gives undefined here, which tells the caller to keep the selection open.
  if (action === 'withdraw')
    return currencyType === 'fiat' ? { type: 'root.fiatWithdrawalCreation', payload: { currency } } : undefined;
  if (action === 'deposit' && currencyType === 'fiat')
    return { type: 'root.fiatDepositCreation', payload: { currency } };
  // What is left is the deposit of a coin and the history of either kind; both are opened on the
  // wallets page through `action`.
  return { type: 'root.dashboard.wallets', payload: { currency, action } };
}

/** What most people come to the wallet for: first what they want to do, then with which currency. */
export function WalletShortcuts() {
  const stateGo = useStateGo();
  const [action, setAction] = useState<ActionType>();
  // Lives here and is handed down with its setter, because the coin withdrawal continues inside
  // the selection dialog.
  const [isSending, setSending] = useState(false);
  const choose = (choice: Choice) => {
    const target = action && targetOf(action, choice);
    // Returning before the action is cleared keeps the dialog mounted for a coin withdrawal.
    if (!target) return;
    setAction(undefined);
    stateGo(target);
  };
  // History always passes, so a single entry means that neither deposit nor withdrawal can be
  // offered.
  const shown = Object.values(ACTION_TYPE).filter(one => exists[one]());
  const isWide = useLgScreen();
  // Each wallet leads to its own history: that alone needs no second way.
  if (shown.length < 2) return null;
  return (
    <View style={[styles.line, isWide ? styles.beside : styles.below]}>
      {shown.map((one, index) => {
        // The emphasis goes to the first button that is shown, not to a fixed action: without
        // deposit, the next one gets it.
        const look = index === 0 ? ({ color: 'violet', back: 'white' } as const) : LATER;
        return (
          <View key={one} style={styles.item}>
            <Button
              testID={`wallet-${one}`}
              title={translate(one)}
              titleProps={{ color: look.color, size: 14 }}
              backgroundColor={look.back}
              left={<Icon icon={icons[one]} size={18} color={look.color} />}
              fullWidth
              paddingHorizontal="2x"
              onPress={() => setAction(one)}
            />
          </View>
        );
      })}
      {action && (
        <WalletCoinSelection
          actionType={action}
          title={translate(action)}
          handleCoinSelect={choose}
          onCoinSelectDialogClose={() => setAction(undefined)}
          showModalWithdraw={isSending}
          setShowModalWithdraw={setSending}
          onWithdrawalClick={() => setAction(undefined)}
        />
      )}
    </View>
  );
}

/**
 * Declared below the component that uses it, which works because it is read only when rendering,
 * after the module has run.
 */
const LATER = { color: 'white', back: 'violet-light' } as const;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  item: { flex: 1 },
  beside: { width: 480, paddingRight: 24 },
  below: { paddingHorizontal: 16, paddingBottom: 16 },
});
