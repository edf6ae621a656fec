/*
 * Puts one wallet's head, balance and action buttons above the screen that was chosen for it. The
 * balance part follows the loading state, while the chosen screen below is drawn at once and does
 * not wait for it.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectBalancesState, useCoinAccount } from '@/core/accounts';
import { Skeleton } from '@/ui/shared';
import { useShownFrozen } from '../display/useShownFrozen';
import { WalletBalance } from '../display/WalletBalance';
import { WalletHead } from '../display/WalletHead';
import { WalletItemActionsContainer } from '../item-actions/WalletItemActions';
import type { SideViewPayload } from '../records';
import { CurrencyScreen } from './CurrencyScreen';
import { useKnownWallets } from './useKnownWallets';

interface Props {
  choice: SideViewPayload;
  historyType?: string;
  onItemClick(choice: SideViewPayload): void;
  onBack(): void;
}

/** One wallet on a page of its own, where there is no room for the list beside it. */
export function OneWallet({ choice, historyType, onItemClick, onBack }: Props) {
  const { currency, currencyType, actionType } = choice;
  const isLoading = useSelector(selectBalancesState) === 'loading';
  // Passing false keeps wallets with nothing in them, so an emptied one still has its page. The
  // result is a list, and its first entry is undefined when the currency is not among the known
  // wallets; the balance and buttons are then left out.
  const [wallet] = useKnownWallets(false, currency, '');
  // Hooks must run on every render, also before the wallet is known, hence the zeros as fallback.
  const frozen = useShownFrozen(wallet?.frozenBalance ?? 0, useCoinAccount(currency)?.hidden_frozen_balance ?? 0);
  return (
    <View>
      <WalletHead currency={currency} back={onBack} />
      {isLoading && <Skeleton rows={2} rowHeight={73} />}
      {wallet && !isLoading && (
        <WalletBalance
          {...{ currency, currencyType, frozen }}
          total={wallet.balance}
          available={wallet.availableBalance}
          liability={wallet.liabilityAmount}
        >
          <WalletItemActionsContainer {...{ currency, currencyType }} opened={actionType} onClick={onItemClick} />
        </WalletBalance>
      )}
      <CurrencyScreen choice={choice} historyType={historyType} />
    </View>
  );
}
