import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isBuilt, type RouteAction } from '@/navigation';
import { Icon, useLgScreen } from '@/ui/classic';
import { Button } from '@/ui/kit';
import { ACTION_TYPE, type ActionType, WalletCoinSelection } from '../coin-selection/WalletCoinSelection';
import type { CurrencyType } from '../records';
import { marketOf } from './marketOf';

interface Shortcut {
  name: ActionType | 'buy' | 'sell';
  icon: string;
  isOpen(): boolean;
}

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
    isOpen: () => isBuilt('root.withdrawalCoin') && isBuilt('root.fiatWithdrawalCreation'),
  },
  { name: 'buy', icon: 'plus', isOpen: hasMarket },
  { name: 'sell', icon: 'minus', isOpen: hasMarket },
  { name: ACTION_TYPE.history, icon: 'history', isOpen: () => true },
];
/** So many fit beside each other on a phone. */
const FITTING = 3;

type Choice = { currency: string; currencyType: CurrencyType };

/** Where a chosen wallet leads; nowhere yet when the way of sending has to be chosen first. */
function targetOf(action: ActionType, { currency, currencyType }: Choice): RouteAction | undefined {
  if (action === 'withdraw')
    return currencyType === 'fiat' ? { type: 'root.fiatWithdrawalCreation', payload: { currency } } : undefined;
  if (action === 'deposit' && currencyType === 'fiat')
    return { type: 'root.fiatDepositCreation', payload: { currency } };
  return { type: 'root.dashboard.wallets', payload: { currency, action } };
}

/** What most people come to the wallet for: first what they want to do, then with which currency. */
export function WalletShortcuts() {
  const stateGo = useStateGo();
  const [action, setAction] = useState<ActionType>();
  const [isSending, setSending] = useState(false);
  const choose = (choice: Choice) => {
    const target = action && targetOf(action, choice);
    if (!target) return;
    setAction(undefined);
    stateGo(target);
  };
  const press = ({ name }: Shortcut) => (name === 'buy' || name === 'sell' ? stateGo(marketOf(name)) : setAction(name));
  return (
    <View style={[styles.line, useLgScreen() ? styles.beside : styles.below]}>
      {shortcuts
        .filter(one => one.isOpen())
        .slice(0, FITTING)
        .map((one, index) => (
          <ShortcutButton key={one.name} {...one} isFirst={index === 0} onPress={() => press(one)} />
        ))}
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

function ShortcutButton({ name, icon, isFirst, onPress }: Shortcut & { isFirst: boolean; onPress(): void }) {
  const color = isFirst ? 'violet' : 'white';
  return (
    <View style={styles.item}>
      <Button
        testID={`wallet-${name}`}
        title={translate(name)}
        titleProps={{ color, size: 14 }}
        backgroundColor={isFirst ? 'white' : 'violet-light'}
        left={<Icon icon={icon} size={18} color={color} />}
        fullWidth
        paddingHorizontal="2x"
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  // By the length of their words: none is broken on a phone.
  item: { flexGrow: 1, flexShrink: 1 },
  beside: { width: 480, paddingRight: 24 },
  below: { paddingHorizontal: 16, paddingBottom: 16 },
});
