/*
 * Lets the user search the coins and pick one. The typed text is state of CoinSearch, which
 * filters the coins with it and passes the remainder to the list; a press on an item goes straight
 * to onSelectCoin. Closing after a choice is left to the parent, since onClose serves only the
 * cancel link.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CoinItem } from '@/features/swap/quote/form/coin-list';
import { translate } from '@/i18n';
import { isNativeApp, isWeb } from '@/platform/target';
import { matches } from '@/ui/base/menu/matches';
import { Link } from '@/ui/classic/Link';
import { ListEmptyItem } from '@/ui/classic/ListEmptyItem';
import { SearchInput } from '@/ui/classic/SearchInput';
import type { AlertCoin } from '../records';

interface Props {
  coins: AlertCoin[];
  onSelectCoin(coin: string): void;
  onClose(): void;
}

/** Each opening begins with the whole list. */
export function CoinSearch({ coins, onSelectCoin, onClose }: Props) {
  const [text, setText] = useState('');
  // Derived afresh on each render, so coins that arrive while text is typed are filtered too. The
  // name goes in as label and the currency as value.
  const found = coins.filter(({ currency, name }) => matches({ label: name, value: currency }, text));
  return (
    <View style={styles.body}>
      <CoinSearchInput text={text} onChange={setText} onClose={onClose} />
      <ScrollView style={isWeb && styles.list} keyboardShouldPersistTaps="handled">
        <CoinSearchList coins={found} onSelectCoin={onSelectCoin} />
      </ScrollView>
    </View>
  );
}

interface InputProps {
  text: string;
  onChange(text: string): void;
  onClose(): void;
}

/**
 * The input is controlled by the text from above. The cancel link is drawn only in the native app.
 */
const CoinSearchInput = ({ text, onChange, onClose }: InputProps) => (
  <View style={styles.search}>
    <View style={styles.input}>
      <SearchInput sm id="searchCoin" testID="search-coin" controlledValue={text} onChangeText={onChange} />
    </View>
    {isNativeApp && (
      <Link testID="dialog-close" onClick={onClose}>
        {translate('cancel')}
      </Link>
    )}
  </View>
);

/**
 * Shows the empty item both when no coin matches and when there are no coins at all. The currency
 * is the key, so it must not occur twice.
 */
const CoinSearchList = ({ coins, onSelectCoin }: Omit<Props, 'onClose'>) =>
  coins.length === 0 ? (
    <ListEmptyItem />
  ) : (
    coins.map(coin => <CoinItem key={coin.currency} coin={coin} onSelectCoin={onSelectCoin} />)
  );

/**
 * The limit of 400 in list is applied on the web only, where the coins then scroll inside it.
 */
const styles = StyleSheet.create({
  body: { gap: 12 },
  search: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  input: { flex: 1 },
  list: { maxHeight: 400 },
});
