/*
 * Draws the two sides of the order book next to each other, with a menu for how many levels to
 * show. It keeps no state and cuts nothing off: `OrderBookContainer` hands over levels that are
 * already shortened to the limit, and hears through `setLimit` when another is chosen.
 */
import { View } from 'react-native';
import { beforeValue } from '@/i18n';
import type { MenuEntry } from '@/ui/base/props';
import { SelectDropdownText } from '@/ui/classic/SelectDropdownText';
import { TwoColCompact } from '@/ui/classic/TwoColCompact';
import { VText } from '@/ui/kit/VText';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { Panel } from '../../pieces/Panel';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import type { NftPriceLevel } from '../records';
import { type TableColumn, TableView } from '../table/TableView';

interface OrderBookProps {
  /**
   * Tells an empty book from one that hasn't come yet: before the answer an empty side shows a
   * skeleton, afterwards `TableView` gets no `empty` of ours.
   */
  isLoaded: boolean;
  /** So many levels of each side are shown. */
  limit: number;
  setLimit(limit: number): void;
  selectItems: MenuEntry<number>[];
  sellColumns: TableColumn<NftPriceLevel>[];
  buyColumns: TableColumn<NftPriceLevel>[];
  sellOrderBook: NftPriceLevel[];
  buyOrderBook: NftPriceLevel[];
}

/** Who sells the project's NFTs, who buys them, and for how much. */
export function OrderBook(props: OrderBookProps) {
  const t = useArtuvoTranslate();
  // The name picks the props: 'sell' reads `sellOrderBook` and `sellColumns`, so these must keep
  // their pattern of names. Rows are keyed by price, which needs each price to stand once within a
  // side.
  const side = (name: 'sell' | 'buy') => (
    <TableView
      testID={`${name}-levels`}
      fullHeight
      data={props[`${name}OrderBook`]}
      columns={props[`${name}Columns`]}
      keyOf={({ price }) => String(price)}
      empty={props.isLoaded ? undefined : <Skeleton />}
    />
  );
  return (
    <Panel testID="order-book">
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
        <VText type="h5" heading={2}>
          {t('project.order-book.order-book')}
        </VText>
        <SelectDropdownText
          value={props.limit}
          items={props.selectItems}
          onSelect={props.setLimit}
          toggleProps={{ bold: true }}
          unlimitedMenuHeight
          alignRight
        />
      </View>
      <VText color="text500">{beforeValue(t('project.order-book.unit'))}USDT</VText>
      <TwoColCompact leftCol={side('sell')} rightCol={side('buy')} />
    </Panel>
  );
}
