/*
 * Connects GiftBoxButton to the store: it passes down the loaded box and a callback that requests
 * it.
 */
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchGiftBox } from './actions';
import { GiftBoxButton, type GiftBoxButtonProps } from './GiftBoxButton';
import { giftBox } from './slice';

/** The user's own box. */
export function GiftBoxContainer(props: Pick<GiftBoxButtonProps, 'bottom' | 'giftBoxLink'>) {
  const dispatch = useDispatch();
  // GiftBoxButton hands this to useEffect, which takes a returned value for a cleanup function, so
  // void must drop what dispatch returns.
  const onReload = useCallback(() => void dispatch(fetchGiftBox()), [dispatch]);
  return <GiftBoxButton {...props} giftBox={useSelector(giftBox.select).data} onReload={onReload} />;
}
