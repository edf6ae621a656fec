/*
 * Connects the order book in the store to its view and keeps it fresh while the page is in front.
 * Coming to the front subscribes to news and loads the book; leaving, or a change of NFT,
 * unsubscribes first. Polls and missed messages ask for the book again without emptying it. The
 * number of levels shown is local state, and changing it asks the server nothing.
 */
import { useContext, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { formatCoinAmount, formatUniAmount } from '@/core/amounts';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import type { AnyColor } from '@/ui/base/palette';
import { VText } from '@/ui/kit/VText';
import { usePolling } from '../../pieces/usePolling';
import { selectProjectNftName } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { loadOrderBook, pollOrderBook, subscribeOrderBookUpdates, unsubscribeOrderBookUpdates } from '../actions';
import type { NftPriceLevel } from '../records';
import type { TableColumn } from '../table/TableView';
import { OrderBook } from './OrderBook';
import { selectIsOrderBookLoaded, selectOrderBook } from './orderBookSlice';

const LIMITS = [5, 10, 20].map(value => ({ value, label: String(value) }));
/**
 * Has to be one of `LIMITS`, as the menu begins with it.
 */
const FEW = 5;

const columns = (nftName: string, title: string, color: AnyColor): TableColumn<NftPriceLevel>[] => [
  {
    key: 'price',
    title,
    flex: 1.4,
    render: ({ price }) => <VText color={color}>{formatCoinAmount(price, 'usdt')}</VText>,
  },
  {
    key: 'amount',
    title: 'NFT',
    align: 'flex-end',
    render: ({ amount }) => <VText>{formatUniAmount(amount, nftName)}</VText>,
  },
];

/** The order book of the open project, live for as long as its page is in front. */
export function OrderBookContainer() {
  const t = useArtuvoTranslate();
  const dispatch = useDispatch();
  const nftName = useSelector(selectProjectNftName);
  const { buy, sell } = useSelector(selectOrderBook);
  const [limit, setLimit] = useState(FEW);
  const isInFront = useContext(FocusedContext);
  // The routines read the NFT's name from the store when they start, so a new name needs a new
  // subscription and a new load. Subscribing comes before loading, so that the channel is asked
  // for before the book is.
  useEffect(() => {
    if (!isInFront) return;
    dispatch(subscribeOrderBookUpdates());
    dispatch(loadOrderBook());
    return () => void dispatch(unsubscribeOrderBookUpdates());
  }, [dispatch, isInFront, nftName]);
  // `pollOrderBook` and not `loadOrderBook`: the latter empties the slice, and the levels would
  // give way to skeletons.
  useMissedMessages(() => {
    if (isInFront) dispatch(pollOrderBook());
  });
  usePolling(() => void dispatch(pollOrderBook()));
  return (
    <OrderBook
      isLoaded={useSelector(selectIsOrderBookLoaded)}
      limit={limit}
      setLimit={setLimit}
      selectItems={LIMITS}
      sellColumns={columns(nftName, t('project.order-book.sellers'), 'red500')}
      buyColumns={columns(nftName, t('project.order-book.buyers'), 'green500')}
      sellOrderBook={sell.slice(0, limit)}
      buyOrderBook={buy.slice(0, limit)}
    />
  );
}
