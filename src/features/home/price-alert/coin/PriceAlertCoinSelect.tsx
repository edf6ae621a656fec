/*
 * Shows the chosen coin as a field that opens a sheet with the search. Whether the sheet is open
 * is the only state here; the coin, the list and the error come from the parent. A choice closes
 * the sheet and is then reported through onSelectCoin, and the new coin appears once the parent
 * passes it back.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { displayCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { Icon } from '@/ui/classic/Icon';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { COLORS } from '@/ui/kit/config/colors';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import type { AlertCoin } from '../records';
import { CoinSearch } from './CoinSearch';

interface Props {
  coins: AlertCoin[];
  /** Why they could not be loaded. */
  error: string;
  selectedCoin: string;
  /**
   * Offered only inside the open sheet, where the error takes the place of the search.
   */
  onReload(): void;
  onSelectCoin(coin: string): void;
}

/** The coin whose price is watched. A press opens the list of all that can be. */
export function PriceAlertCoinSelect({ coins, error, selectedCoin, onReload, onSelectCoin }: Props) {
  const [isOpen, setOpen] = useState(false);
  // The list may still be loading, or may lack a coin that the address named; the display name of
  // the currency then stands in, so the field is not left blank.
  const name = coins.find(({ currency }) => currency === selectedCoin)?.name ?? displayCurrencyName(selectedCoin);
  // Also given to the sheet as onClose, so that isOpen follows when the sheet is dismissed without
  // a choice. Otherwise the next press would set true on what is already true and change nothing.
  const close = () => setOpen(false);
  const choose = (coin: string) => {
    close();
    onSelectCoin(coin);
  };
  return (
    <>
      <Pressable
        testID="price-alert-coin"
        role="button"
        aria-label={`${name}. ${translate('amount_other_coin')}`}
        onPress={() => setOpen(true)}
        style={styles.field}
      >
        <View style={styles.coin}>
          <CoinIconWithText icon={selectedCoin}>{name}</CoinIconWithText>
        </View>
        <Icon icon="down-dir" size={16} color="text500" />
      </Pressable>
      <BottomSheet ref={useSheet(isOpen)} title={translate('amount_other_coin')} animation={!isTestEnv} onClose={close}>
        {error ? (
          <LoadFailed message={error} onReload={onReload} />
        ) : (
          <CoinSearch coins={coins} onSelectCoin={choose} onClose={close} />
        )}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
  },
  coin: { flex: 1 },
});
