/*
 * Draws one row of the coin table from the record that the store holds under the coin's code.
 * ListItem looks the record up and chooses between a plain View and a Pressable; both get the same
 * test ID and the same cells, so a closed coin looks alike but has no link and no touch colour.
 * Columns fills the cells, with their widths from getTableFlex. PriceView reads the current rate
 * itself, while the day's change, the volume and the chart come from the loaded record.
 */
import { useMemo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency, formatUniAmount } from '@/core/amounts';
import { usePageLink } from '@/core/location/pageLink';
import { getExchangeReference } from '@/core/market';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { isTouched } from '@/ui/base/pressState';
import { AreaLineChart } from '@/ui/classic/AreaLineChart';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { PriceChangeDisplayer } from '@/ui/shared/PriceChangeDisplayer';
import { isInvestmentRestricted } from '../isInvestmentRestricted';
import { oneDayMetrics } from '../metrics';
import type { AltcoinRecord } from '../records';
import { selectAltcoinListMap } from '../slice';
import { columns, getTableFlex } from './columns';
import { ListItemWrapper } from './ListItemWrapper';
import { PriceView } from './PriceView';

/** A coin with its price. A press begins an investment in it, unless the exchange takes none. */
export function ListItem({ coin }: { coin: string }) {
  const record = useSelector((state: RootState) => selectAltcoinListMap(state)[coin]);
  // Both hooks run before the early return below, since React needs the same hooks on every
  // render, with or without a record. The memo gives usePageLink the same target object until the
  // coin changes.
  const link = usePageLink(useMemo(() => ({ type: 'root.investmentCreate', payload: { coin } }), [coin]));
  // The map is empty until the list was loaded, and a code may be missing from it; the row then
  // takes no room at all.
  if (!record) return null;
  const isClosed = isInvestmentRestricted('start_investment', coin);
  const row = { testID: `altcoin-${coin}`, children: <Columns record={record} isClosed={isClosed} /> };
  const look = [columns.row, columns.coin];
  return (
    <ListItemWrapper>
      {isClosed ? (
        <View {...row} style={look} />
      ) : (
        <Pressable {...row} {...link} style={state => [look, isTouched(state) && columns.touched]} />
      )}
    </ListItemWrapper>
  );
}

/**
 * On a small screen getTableFlex gives no width for the change, the volume and the chart, and
 * their cells are left out under the same condition. Both must go by the same isLgScreen, or a
 * cell would stand there without its share of the row.
 */
function Columns({ record, isClosed }: { record: AltcoinRecord; isClosed: boolean }) {
  const { currency: coin, name, close_prices_7_days: prices = [] } = record;
  // Without prices both values are undefined, even if the record has a volume. With prices the
  // change runs over the last 23 of them: from 50 to 55 it is (55 / 50 - 1) * 100, about 10
  // percent.
  const { oneDayChange, oneDayVolume } = useMemo(() => oneDayMetrics(record), [record]);
  const isLgScreen = useLgScreen();
  const flex = getTableFlex(isLgScreen);
  return (
    <>
      <View style={{ flex: flex.coinName }}>
        <CoinIconWithText icon={coin} size={28} spacing="md">
          <View style={styles.words}>
            <VText type={isLgScreen ? 'l2' : 'l3'} bold numberOfLines={1}>
              {name}
            </VText>
            <VText type={isLgScreen ? 'l3' : 'l5'} color="text500">
              {displayCurrency(coin)}
            </VText>
          </View>
        </CoinIconWithText>
      </View>
      <View style={{ flex: flex.coinPrice }}>
        <PriceView coin={coin} coinExchange={getExchangeReference(coin)} oneDayChange={oneDayChange} />
      </View>
      {isLgScreen && (
        <>
          <View style={[columns.lozenge, { flex: flex.oneDayChange }]}>
            {oneDayChange !== undefined && (
              <PriceChangeDisplayer percentageOfChange={oneDayChange} as="lozenge" textSize={14} />
            )}
          </View>
          <View style={[columns.atEnd, { flex: flex.oneDayVolume }]}>
            <VText>
              {formatUniAmount(oneDayVolume, 'usdt', { precision: 0, unitFormat: 'unit', showEmptyString: true })}
            </VText>
          </View>
          <View style={{ flex: flex.last_7D }}>
            <AreaLineChart data={prices} height={24} />
          </View>
        </>
      )}
      <View style={[columns.atEnd, { flex: flex.action }]}>
        <VText bold align="right" color={isClosed ? 'text500' : 'primaryA'} selectable={false}>
          {translate(isClosed ? 'invest_coin_closed' : 'start_investment')}
        </VText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ words: { flexShrink: 1 } });
