/*
 * Ties the search field and the cards to one tab of the store. Typed text becomes ref, goes down
 * to the cards within the filters, and comes back through onLoad as a request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TradeTab } from '../records';
import { useTradesTab } from '../useTradesTab';
import { ListHeader } from './ListHeader';
import { TradeCards } from './TradeCards';

interface WideListProps {
  tradeStatus: TradeTab;
  /** The title leads to the page of all trades; there is nothing to search. */
  hasLink?: boolean;
}

export function WideList({ tradeStatus, hasLink }: WideListProps) {
  const { loading, error, meta, tradesWithRoles, onLoad } = useTradesTab(tradeStatus);
  // Undefined while nothing is looked for: blanks are trimmed, so " T9 " becomes T9 and blanks
  // alone mean no search.
  const [ref, setRef] = useState<string>();
  return (
    <View testID="trades-list-container" style={styles.list}>
      <ListHeader
        tradeStatus={tradeStatus}
        hasLink={hasLink}
        onSearchTrade={text => setRef(text.trim() || undefined)}
      />
      <TradeCards
        tradeStatus={tradeStatus}
        filters={{ tradeStatus, ref }}
        trades={tradesWithRoles ?? []}
        loading={loading}
        error={error}
        meta={meta}
        onLoad={onLoad}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 12 } });
