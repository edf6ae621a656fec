/*
 * Shows the user's past express orders page by page. The list asks for a page through onLoad,
 * which dispatches the request, and the orders, paging data and error come back through the
 * history slice. The screen itself dispatches no first load, so the list has to be mounted for
 * anything to arrive.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { getVantorixExpressHistoricalOrders } from '../actions';
import { useOrderNews } from '../news';
import { selectVantorixExpressHistory } from './slice';
import { VantorixExpressOrderList } from './VantorixExpressOrderList';

/** Closed in most countries, also to who has bought there before. */
const express = { type: 'root.landing', payload: { mode: 'quick-buy-sell' } };

/** All that the user has bought and sold in one step. */
export function VantorixExpressHistory() {
  const dispatch = useDispatch();
  const { data, meta, error } = useSelector(selectVantorixExpressHistory);
  // Called here as on the detail page, so that news of orders is followed while the history is
  // open.
  useOrderNews();
  // The empty dependency list ties the event to the opening of the screen, not to each new page of
  // orders.
  useEffect(() => sendEventLog('view_quick_buy_sell_history'), []);
  // The way back is offered when isBuilt confirms the landing route with this very payload;
  // otherwise the head gets undefined and has no target to lead to.
  return (
    <Container testID="vantorix-express-history">
      <PageHead
        title={translate('express_history_title')}
        back={isBuilt(express.type, express.payload) ? express : undefined}
      />
      <View style={styles.page}>
        <VantorixExpressOrderList
          orders={data}
          {...{ meta, error }}
          onLoad={({ page }: { page?: number }) => void dispatch(getVantorixExpressHistoricalOrders({ page }))}
        />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 16 } });
