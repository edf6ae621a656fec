/*
 * Hands the rows to `Rows` by key and finds each one again when it is to be drawn. HomeCoinList
 * decides which rows there are and whether more can be shown; a press on the button only calls
 * back to it.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rows } from '@/features/p2p/offers/offers-list';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { HomeCoinListRowView } from './HomeCoinListRowView';
import { type HomeCoinListRow, HomeCoinListRowType } from './rows';

interface Props {
  dataProvider: HomeCoinListRow[];
  /** How high a row of a type is. */
  layoutProvider(type: HomeCoinListRowType): number;
  /** Prices can be read in the country's money too. */
  fiatSupported: boolean;
  shouldShowViewMoreButton: boolean;
  showAllCoins(): void;
}

/** The phone's price list. It is as high as its rows: the page around it scrolls. */
export function HomeCoinListView(props: Props) {
  const { dataProvider: rows, layoutProvider: heightOf, fiatSupported } = props;
  // Keys must be unique: of two rows with the same key only the later is drawn, in the place of
  // the earlier, while the height below still counts both.
  const byKey = useMemo(() => new Map(rows.map(row => [row.key, row])), [rows]);
  // A Map keeps the order of insertion, so the keys follow the rows.
  const keys = useMemo(() => [...byKey.keys()], [byKey]);
  const renderRow = useCallback(
    ({ item }: { item: string }) => (
      <HomeCoinListRowView row={byKey.get(item) as HomeCoinListRow} fiatSupported={fiatSupported} />
    ),
    [byKey, fiatSupported],
  );
  // The height is reserved before anything is drawn. Two heads and four placeholders make 60 + 32
  // + 4 × 56 = 316, and four coins make the same, so what stands below does not jump.
  return (
    <Container>
      <View testID="coin-list" style={{ minHeight: rows.reduce((sum, { type }) => sum + heightOf(type), 0) }}>
        <Rows ids={keys} rowHeight={heightOf(HomeCoinListRowType.COIN_ITEM)} renderRow={renderRow} />
      </View>
      {props.shouldShowViewMoreButton && (
        <View style={styles.more}>
          <Button
            type="light"
            size="small"
            title={translate('show_more')}
            right={<Icon name="down-open-1" size={18} color="primaryA" />}
            onPress={props.showAllCoins}
          />
        </View>
      )}
    </Container>
  );
}

const styles = StyleSheet.create({ more: { alignItems: 'center', paddingTop: 8 } });
