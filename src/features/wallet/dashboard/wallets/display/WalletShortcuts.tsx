/*
 * Draws up to three quick buttons and, for those that need a currency, the dialog to choose it.
 * Buying and selling go straight to the market, while the other actions are kept in state, which
 * opens WalletCoinSelection. The wallet chosen there comes back to choose, and targetOf turns it
 * and the action into a route.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isBuilt, type RouteAction } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { useLgScreen } from '@/ui/kit/config/screens';
import { ACTION_TYPE, type ActionType, WalletCoinSelection } from '../coin-selection/WalletCoinSelection';
import type { CurrencyType } from '../records';
import { marketOf } from './marketOf';
import { WayButton, Ways } from './WayButton';

interface Shortcut {
  name: ActionType | 'buy' | 'sell';
  icon: string;
  /**
   * Asked on each render, before the list is cut. With all five open, deposit, withdraw and buy
   * are drawn; without deposit, withdraw moves to the front, takes the colours of FIRST, and sell
   * comes in as the third.
   */
  isOpen(): boolean;
}

/**
 * One answer serves both buying and selling, asked with the payload for buying.
 */
const hasMarket = () => isBuilt('root.landing', marketOf('buy').payload);

/** The most used first. */
const shortcuts: Shortcut[] = [
  {
    name: ACTION_TYPE.deposit,
    icon: 'download',
    isOpen: () => isBuilt('root.fiatDepositCreation'),
  },
  {
    name: ACTION_TYPE.withdraw,
    icon: 'upload',
    // Both pages must be there, since the kind of currency is not known until one is chosen.
    isOpen: () => isBuilt('root.withdrawalCoin') && isBuilt('root.fiatWithdrawalCreation'),
  },
  { name: 'buy', icon: 'plus', isOpen: hasMarket },
  { name: 'sell', icon: 'minus', isOpen: hasMarket },
  { name: ACTION_TYPE.history, icon: 'history', isOpen: () => true },
];
const FIRST = { color: 'text900', backgroundColor: 'white' } as const;
const OTHERS = { color: 'white', backgroundColor: isNativeApp ? 'violet-lighter' : 'violet1000' } as const;
/** So many fit beside each other on a phone. */
const FITTING = 3;

type Choice = { currency: string; currencyType: CurrencyType };

/** Where a chosen wallet leads; nowhere yet when the way of sending has to be chosen first. */
function targetOf(action: ActionType, { currency, currencyType }: Choice): RouteAction | undefined {
  // Fiat goes to its own form; for a coin the result is undefined, which keeps the dialog open.
  if (action === 'withdraw')
    return currencyType === 'fiat' ? { type: 'root.fiatWithdrawalCreation', payload: { currency } } : undefined;
  if (action === 'deposit' && currencyType === 'fiat')
    return { type: 'root.fiatDepositCreation', payload: { currency } };
  // What remains is a coin's deposit and the history of either kind; both open the wallets page
  // with the currency and the action in the payload.
  return { type: 'root.dashboard.wallets', payload: { currency, action } };
}

/** What most people come to the wallet for: first what they want to do, then with which currency. */
export function WalletShortcuts() {
  const stateGo = useStateGo();
  const [action, setAction] = useState<ActionType>();
  const [isSending, setSending] = useState(false);
  const choose = (choice: Choice) => {
    const target = action && targetOf(action, choice);
    // Without a target the action stays set, so the dialog remains and can go on to the way of
    // sending, whose state is isSending.
    if (!target) return;
    setAction(undefined);
    stateGo(target);
  };
  // The comparison also narrows the type: past buy and sell, name is an ActionType and fits
  // setAction.
  const press = ({ name }: Shortcut) => (name === 'buy' || name === 'sell' ? stateGo(marketOf(name)) : setAction(name));
  return (
    <View style={useLgScreen() && styles.beside}>
      <Ways>
        {shortcuts
          .filter(one => one.isOpen())
          .slice(0, FITTING)
          .map((one, index) => (
            <WayButton
              key={one.name}
              testID={`wallet-${one.name}`}
              icon={one.icon}
              title={translate(one.name)}
              {...(index === 0 ? FIRST : OTHERS)}
              onPress={() => press(one)}
            />
          ))}
      </Ways>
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

const styles = StyleSheet.create({ beside: { width: 432 } });
