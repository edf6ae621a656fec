/*
 * Draws the top of the wallets page, the total above a row with a check box and a search field,
 * when the parent says it is visible. The check box reads its state through useHidesEmpty and
 * changes it through the store. The typed text goes straight to the parent through setSearchCoin
 * and is not kept here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { SearchInput, VerticalLayout } from '@/ui/classic';
import { CheckBox } from '@/ui/kit/CheckBox';
import { setHideZeroBalance } from '../actions';
import { useHidesEmpty } from '../rules';
import { MoneyBand } from './MoneyBand';

interface Props {
  setSearchCoin(text: string): void;
  visible?: boolean;
}

/** The top of the wallets: how much it is all together, and how to find one of them. */
export const WalletSearchHeader = memo(({ setSearchCoin, visible = false }: Props) => {
  const dispatch = useDispatch();
  const isOn = useHidesEmpty();
  // Stands after the hooks, because React needs the same hooks in the same order on every render,
  // shown or not.
  if (!visible) return null;
  // Sends the opposite of what this render showed: a checked box dispatches false.
  const change = () => dispatch(setHideZeroBalance({ hideZeroBalance: !isOn }));
  return (
    <VerticalLayout testID="wallet-balance-search-header" itemSpacing="lg">
      <MoneyBand />
      <View style={styles.line}>
        <View testID="hide-0-balances" style={styles.choice}>
          <CheckBox checked={isOn} title={translate('hide_zero_balances')} onPress={change} />
        </View>
        <View style={styles.search}>
          <SearchInput sm id="searchWalletCoin" testID="search-wallet-coin" onChangeText={setSearchCoin} />
        </View>
      </View>
    </VerticalLayout>
  );
});

const styles = StyleSheet.create({
  // Long words push the field below them.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  choice: { flexGrow: 1, flexDirection: 'row' },
  search: { flexGrow: 1, flexBasis: 200, maxWidth: 400 },
});
