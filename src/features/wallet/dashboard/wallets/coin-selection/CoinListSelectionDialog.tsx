/*
 * Shows the wallets it is given in a bottom sheet with a search field, and reports the one that is
 * pressed. The search text and the filtering belong to the parent; the sheet itself remembers just
 * the currency chosen last. When a coin is to be withdrawn, a second sheet with the ways of
 * sending it follows, and whether that one is visible is again held by the caller.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { renderHideBalance } from '@/core/accounts/hiding';
import { translate } from '@/i18n';
import { isTestEnv, isWeb } from '@/platform/target';
import { SearchInput, VerticalLayout } from '@/ui/classic';
import { BottomSheet, EmptyBox } from '@/ui/kit';
import { COLORS } from '@/ui/kit/config/colors';
import { WithdrawCoinSheet } from '../item-actions/WithdrawCoinSheet';
import type { CurrencyType, WalletListItem } from '../records';
import { getSpokenName } from '../rules';
import { CurrencyBox } from './CurrencyBox';
import type { ActionType } from './WalletCoinSelection';

export interface CoinListSelectionDialogProps {
  testID?: string;
  title: string;
  actionType: ActionType;
  /**
   * Drawn in this order. A currency may occur once at most, as it is the React key of its row.
   */
  coinFilterData: WalletListItem[];
  searchCoin: string;
  setSearchCoin(text: string): void;
  handleCoinSelect(choice: { currency: string; currencyType: CurrencyType }): void;
  onCoinSelectDialogClose(): void;
  /** For withdrawals: whether the ways of sending the chosen coin are shown. */
  showModalWithdraw?: boolean;
  /**
   * Without this and `showModalWithdraw` the second sheet stays shut: the defaults are a function
   * that does nothing and `false`.
   */
  setShowModalWithdraw?(show: boolean): void;
  onWithdrawalClick?: () => void;
}

/** The user's wallets in a sheet, open as long as it is drawn. */
export function CoinListSelectionDialog({
  testID,
  title,
  actionType,
  coinFilterData,
  searchCoin,
  setSearchCoin,
  handleCoinSelect,
  onCoinSelectDialogClose,
  showModalWithdraw = false,
  setShowModalWithdraw = () => {},
  onWithdrawalClick,
}: CoinListSelectionDialogProps) {
  const sheet = useRef<{ open(): void; close(): void }>(null);
  const [chosen, setChosen] = useState('');
  // The sheet is opened through its ref, which is filled only after the first drawing, hence the
  // effect. It runs once, so to open the sheet again the dialog has to be mounted anew.
  useEffect(() => sheet.current?.open(), []);
  const choose = ({ currency, currencyType }: WalletListItem) => {
    // Kept for `WithdrawCoinSheet`, which needs the currency after the press is over.
    setChosen(currency);
    handleCoinSelect({ currency, currencyType });
    // Choosing btc for a withdrawal reports it and opens the second sheet; choosing vnd, which is
    // fiat, only reports it and leaves the next step to the caller.
    if (actionType === 'withdraw' && currencyType === 'coin') setShowModalWithdraw(true);
  };
  return (
    <BottomSheet
      ref={sheet}
      testID={testID}
      title={title}
      animation={!isTestEnv}
      shouldPreventMultiModal={false}
      onClose={onCoinSelectDialogClose}
    >
      <VerticalLayout itemSpacing="md">
        <SearchInput sm controlledValue={searchCoin} onChangeText={setSearchCoin} />
        <ScrollView
          style={isWeb && styles.list}
          contentContainerStyle={styles.lines}
          keyboardShouldPersistTaps="handled"
        >
          {coinFilterData.map(coin => (
            <CoinSelectionItem
              key={coin.currency}
              coin={coin}
              isToWithdraw={actionType === 'withdraw'}
              onSelectCoin={() => choose(coin)}
            />
          ))}
          {coinFilterData.length === 0 && <EmptyBox title={translate('wallet_none_found')} />}
        </ScrollView>
      </VerticalLayout>
      <WithdrawCoinSheet
        currency={chosen}
        show={showModalWithdraw}
        setShow={setShowModalWithdraw}
        onWithdrawalClick={onWithdrawalClick}
      />
    </BottomSheet>
  );
}

interface CoinSelectionItemProps {
  coin: WalletListItem;
  isToWithdraw: boolean;
  onSelectCoin(): void;
}

function CoinSelectionItem({ coin, isToWithdraw, onSelectCoin }: CoinSelectionItemProps) {
  const { currency, availableBalance } = coin;
  // Handed on for withdrawals alone. For other actions `CurrencyBox` gets no amount and shows the
  // currency code in its place.
  const amount = renderHideBalance(availableBalance, currency, { unitFormat: 'unit' });
  return (
    <CurrencyBox
      currency={currency}
      name={getSpokenName(currency)}
      icon={{ isImage: true, imagePath: '/coins/' }}
      amount={isToWithdraw ? amount : undefined}
      isOff={isToWithdraw && !hasMoney(coin)}
      onClick={onSelectCoin}
    />
  );
}

/**
 * Zero counts as no money, and so does text that is no number, since NaN is not above 0.
 * `WalletCoinSelection` sorts withdrawals by this same test, so the rows it puts last are the ones
 * that can't be pressed.
 */
export const hasMoney = ({ availableBalance }: WalletListItem) => Number(availableBalance) > 0;

const styles = StyleSheet.create({ list: { maxHeight: 400 }, lines: { gap: 1, backgroundColor: COLORS.gray100 } });
