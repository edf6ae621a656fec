/*
 * Wraps the request in a stable callback that returns nothing and can therefore serve directly as
 * an effect.
 */
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { fetchProductWidget } from './actions';

export function useProductWidget() {
  const dispatch = useDispatch();
  return { fetchProductWidget: useCallback(() => void dispatch(fetchProductWidget.request()), [dispatch]) };
}
