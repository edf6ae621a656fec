/*
 * Connects the list of the user's own orders to the store. The selection of type, tab and page
 * lives there, so a change goes out as a loadUserOrderBook action, which also empties the list
 * until the answer comes. Polling and missed messages ask for the same selection again and leave
 * the list standing meanwhile. The order about to be cancelled is local state, and it is dropped
 * once a loaded list no longer holds it.
 */
import { useContext, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import { noticeWarning } from '@/core/toast';
import type { SwapOrder } from '@/features/swap/orders/records';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { ORDER_BOOK_TAB_STATUS, ORDER_BOOK_TYPE } from '../../constants';
import { usePolling } from '../../pieces/usePolling';
import { selectProject, selectProjectNftName } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { loadUserOrderBook, pollUserOrderBook } from '../actions';
import type { UserOrderSelection } from '../records';
import { orderColumns } from './orderColumns';
import { UserOrderBook } from './UserOrderBook';
import {
  selectIsUserOrderBookLoaded,
  selectShownOrders,
  selectUserOrderBook,
  selectUserOrderBookMeta,
} from './userOrderBookSlice';
import { useTabWord } from './useTabWord';

/** The user's orders for the open project's NFTs, as they stand at the exchange. */
export function UserOrderBookContainer() {
  const t = useArtuvoTranslate();
  const dispatch = useDispatch();
  const nftName = useSelector(selectProjectNftName);
  const isLoggedIn = useIsLoggedIn();
  const isInFront = useContext(FocusedContext);
  const shown = useSelector(selectShownOrders);
  // The reducer replaces the selection, so a change is merged into the present one first: from
  // buy, opening, page 3, show({ type: 'sell', page: 1 }) asks for sell, opening, page 1.
  const show = (change: Partial<UserOrderSelection>) => void dispatch(loadUserOrderBook({ ...shown, ...change }));
  const orders = useSelector(selectUserOrderBook);
  const [selectedOrder, selectOrder] = useState<SwapOrder>();
  const tabWord = useTabWord(shown.type);
  const isLive = isInFront && isLoggedIn;
  // An empty change loads the present selection afresh, because the old answer may belong to
  // another user or another NFT.
  useEffect(() => {
    if (isLive) show({});
  }, [isLive, nftName]);
  const lookAgain = () => {
    // A poll, not a load: a load would drop the answer and blank the list at every look.
    if (isLive) dispatch(pollUserOrderBook(shown));
  };
  useMissedMessages(lookAgain);
  usePolling(lookAgain);
  // One that was filled meanwhile, or cancelled elsewhere, can't be cancelled any more.
  const isLoaded = useSelector(selectIsUserOrderBookLoaded);
  const meta = useSelector(selectUserOrderBookMeta);
  // While a new selection loads, the list is empty; without isLoaded the selected order would then
  // count as gone.
  const isGone = isLoaded && selectedOrder && !orders.some(({ ref }) => ref === selectedOrder.ref);
  useEffect(() => {
    if (!isGone) return;
    noticeWarning(t('project.order-book.no-longer-open'));
    selectOrder(undefined);
  }, [isGone]);
  // The last order of the last page is gone: the others stand before it.
  const lastPage = meta.total_pages || 1;
  // On page 3 of an answer with two pages, page 2 is asked for. That load clears the answer, so
  // this turns false again and the effect can run another time.
  const isBeyondEnd = isLoaded && shown.page > lastPage;
  useEffect(() => {
    if (isBeyondEnd) show({ page: lastPage });
  }, [isBeyondEnd]);
  return (
    <UserOrderBook
      {...shown}
      userOrderBook={orders}
      metaData={meta}
      project={useSelector(selectProject)}
      isLoggedIn={isLoggedIn}
      isLoaded={isLoaded}
      columns={orderColumns(nftName, selectOrder)}
      orderTypeItems={Object.values(ORDER_BOOK_TYPE).map(value => ({ value, label: t(`common.${value}`) }))}
      statusItems={Object.values(ORDER_BOOK_TAB_STATUS).map(value => ({ value, text: tabWord(value) }))}
      selectedOrder={selectedOrder}
      handleTypeChange={type => show({ type, page: 1 })}
      handleTabStatusChange={tabStatus => show({ tabStatus, page: 1 })}
      handlePageChange={page => show({ page })}
      handleCancelOrderClose={() => selectOrder(undefined)}
      handleCancelOrderSuccess={lookAgain}
    />
  );
}
