/*
 * Draws a searchable list of coins from the store and marks one of them as current. The outer
 * component reads the list and keeps the search in two forms, the text as typed and a trimmed
 * lower-case one that filters; the inner component draws what it is handed and reports presses
 * back. The current coin lives in local state and goes no further than the highlighted row.
 */
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { toLowerCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { isWeb } from '@/platform/target';
import { SearchInput, VerticalLayout } from '@/ui/classic';
import { EmptyBox } from '@/ui/kit';
import { COLORS } from '@/ui/kit/config/colors';
import { CurrencyBox } from '../coin-selection/CurrencyBox';
import type { CoinInfoRecord } from './records';
import { useCoinsListInfo } from './slice';

interface Props {
  testID?: string;
}

/**
 * `text` has to be lower case already, because just the names and codes are lowered here. Empty
 * text is part of every string, so it keeps the whole list.
 */
const find = (coins: CoinInfoRecord[], text: string) =>
  coins.filter(({ name, currency }) => toLowerCase(name).includes(text) || toLowerCase(currency).includes(text));

/** All coins, to search and to choose one from. */
export function CoinInfoSelection({ testID }: Props) {
  const all = useCoinsListInfo();
  // Given back to the field unchanged: if it were trimmed, a space typed between two words would
  // vanish at once.
  const [searchText, setSearchText] = useState('');
  const [wanted, setWanted] = useState('');
  const [currentCoin, setCurrentCoin] = useState<string>();
  // A new list is shown whole, and begins with its first coin.
  useEffect(() => {
    setWanted('');
    // An empty list leaves no coin current. The effect follows the identity of the array, so a
    // reload with equal content resets the choice too.
    setCurrentCoin(all[0]?.currency);
  }, [all]);
  const coinsList = useMemo(() => find(all, wanted), [all, wanted]);
  const handleChangeSearchInput = (text: string) => {
    setSearchText(text);
    // "ETH " becomes "eth" here, which is the form that `find` expects.
    setWanted(toLowerCase(text.trim()));
  };
  return (
    <CoinsListInfo
      {...{ testID, searchText, handleChangeSearchInput, coinsList, currentCoin }}
      onSelectCoin={setCurrentCoin}
    />
  );
}

interface ListProps extends Props {
  searchText: string;
  handleChangeSearchInput(text: string): void;
  coinsList: CoinInfoRecord[];
  currentCoin?: string;
  onSelectCoin(currency: string): void;
}

function CoinsListInfo({ testID, coinsList, currentCoin, onSelectCoin, ...search }: ListProps) {
  // On the web the list may take 90% of the window, 720 of 800 for example, and scrolls inside
  // that; reading the height through the hook keeps this right when the window is resized.
  const { height } = useWindowDimensions();
  return (
    <VerticalLayout testID={testID} itemSpacing="md">
      <SearchInput controlledValue={search.searchText} onChangeText={search.handleChangeSearchInput} />
      <ScrollView
        style={[styles.list, isWeb && { maxHeight: height * 0.9 }]}
        contentContainerStyle={styles.lines}
        keyboardShouldPersistTaps="handled"
      >
        {coinsList.map(({ currency, name }) => (
          <CurrencyBox
            key={currency}
            {...{ currency, name }}
            icon={{ isImage: true, imagePath: '/coins/' }}
            isCurrent={currency === currentCoin}
            onClick={() => onSelectCoin(currency)}
          />
        ))}
        {coinsList.length === 0 && <EmptyBox title={translate('wallet_none_found')} />}
      </ScrollView>
    </VerticalLayout>
  );
}

const styles = StyleSheet.create({
  list: { borderRadius: 4 },
  lines: { gap: 1, backgroundColor: COLORS.gray100 },
});
