/*
 * Lets somebody pick a coin from a sheet, by tab, by search or from the common ones. The coins are
 * first narrowed by kind, then joined with the options of the sister product, then searched. Both
 * the rows and the common coins report through `choose`, which remembers the coin before the
 * caller hears of it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isFiatCurrency } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { isTestEnv, isWeb } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { SearchInput } from '@/ui/classic/SearchInput';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { CoinItem } from './CoinItem';
import { type CoinType, CoinTypeFilter } from './CoinTypeFilter';
import { CommonCoins } from './CommonCoins';
import { rememberCoin, useCommonCoins } from './recentCoins';
import { type CoinOption, generateCoinsToSwapOptions, searchCoinByCurrencyAndName } from './searchCoins';

interface Props {
  coinSelectDialogOpened: boolean;
  /** Lower case. */
  coinsToSwap: string[];
  /** Coins that the sister product has beside them. */
  mirvaloOptions?: CoinOption[];
  /** Whether there are tabs for the kinds of coins. */
  showCoinType: boolean;
  handleModalClose(): void;
  /**
   * The flag is set only for a coin from `mirvaloOptions`, which need not be in `coinsToSwap`.
   */
  handleCoinSelect(coin: string, isMirvalo?: true): void;
  testID?: string;
}

export const CoinSelectionDialogContainer = ({ coinSelectDialogOpened, testID, handleModalClose, ...list }: Props) => (
  <BottomSheet
    ref={useSheet(coinSelectDialogOpened)}
    testID={testID}
    title={translate('swap_choose_coin')}
    animation={!isTestEnv}
    onClose={handleModalClose}
  >
    <CoinList {...list} />
  </BottomSheet>
);

/** Each opening begins with the whole list. */
function CoinList({
  coinsToSwap,
  mirvaloOptions = [],
  showCoinType,
  handleCoinSelect,
}: Pick<Props, 'coinsToSwap' | 'mirvaloOptions' | 'showCoinType' | 'handleCoinSelect'>) {
  const [keyword, setKeyword] = useState('');
  const [coinType, setCoinType] = useState<CoinType>('all');
  // With the empty default the `coin` tab shows nothing.
  const topCoins = useServerEnv('major_coins', []);
  // `mirvalo` refuses every coin of `coinsToSwap`, so that its tab holds only the options added
  // below.
  const kinds = {
    all: () => true,
    coin: (coin: string) => topCoins.includes(coin),
    fiat: (coin: string) => isFiatCurrency(coin),
    mirvalo: () => false,
  };
  /** Who looks for a name looks everywhere. */
  const shownType = keyword ? 'all' : coinType;
  // Left out under `coin` and `fiat`. With the `fiat` tab open and "bt" typed, `shownType` is
  // `all`, so these are searched too.
  const others = shownType === 'all' || shownType === 'mirvalo' ? mirvaloOptions : [];
  const coinList = [...generateCoinsToSwapOptions(coinsToSwap.filter(kinds[shownType])), ...others];
  const found = searchCoinByCurrencyAndName({ coinList, keyword });
  // Taken from all of `coinsToSwap`, so neither tab nor keyword changes this row.
  const common = useCommonCoins(coinsToSwap);
  const choose = (coin: string, isMirvalo?: true) => {
    // Coins of the sister product are not remembered as recent. `void` leaves the promise alone:
    // the choice does not wait for it.
    if (!isMirvalo) void rememberCoin(coin);
    handleCoinSelect(coin, isMirvalo);
  };
  return (
    <View style={styles.body}>
      <SearchInput sm controlledValue={keyword} onChangeText={setKeyword} />
      {common.length > 0 && <CommonCoins coins={common} onSelectCoin={choose} />}
      {showCoinType && (
        <CoinTypeFilter
          coinType={coinType}
          handleChangeCoinType={setCoinType}
          isMirvaloPublished={mirvaloOptions.length > 0}
        />
      )}
      <ScrollView style={isWeb && styles.list} keyboardShouldPersistTaps="handled">
        {found.map(coin => (
          <CoinItem key={coin.currency} coin={coin} onSelectCoin={choose} />
        ))}
        {found.length === 0 && <EmptyBox title={translate(keyword ? 'ui_nothing_found' : 'generic_empty')} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: 12 }, list: { maxHeight: 400 } });
