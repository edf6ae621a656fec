/*
 * Offers a short row of coins as tabs, and a last pill that opens the popup with the full list.
 * Picking a tab stores the coin and navigates; the selected tab is then read back from the market
 * prop, not from state kept here. Only the popup's open state is local.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { getP2pSupportedCoins, spokenCurrencyName } from '@/core/amounts';
import { setLastSelectedCoin } from '@/core/last-coin/actions';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { Pill } from '../../filters/Pill';
import { CoinListPopup } from '../CoinListPopup';
import type { BoardProps } from './board';

const IN_SIGHT = 4;

/** The coins that most people look for, and the way to all others. */
export function CoinChips({ market: { coin, type, query } }: Pick<BoardProps, 'market'>) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const [isOpened, setOpened] = useState(false);
  const first = getP2pSupportedCoins().slice(0, IN_SIGHT);
  // The selected coin is always in the row. With A, B, C, D in front and X selected, the row
  // becomes X, A, B, C: still four, with D dropped.
  const coins = first.includes(coin) ? first : [coin, ...first.slice(0, -1)];
  const open = (mode: string) => {
    dispatch(setLastSelectedCoin(mode));
    // Type and query are passed on unchanged, so switching coins keeps the side and whatever else
    // the address says.
    stateGo({ type: 'root.landing', payload: { mode, type, noScrollTop: true }, query });
  };
  return (
    <View style={styles.row}>
      <View role="tablist" style={styles.row}>
        {coins.map(one => (
          <Pill key={one} role="tab" title={spokenCurrencyName(one)} isOn={one === coin} onPress={() => open(one)} />
        ))}
      </View>
      <Pill
        title={translate('market_all_coins')}
        right={<Icon name="chevron-down" size={16} />}
        onPress={() => setOpened(true)}
      />
      <CoinListPopup isOpened={isOpened} closeModal={() => setOpened(false)} query={query} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
