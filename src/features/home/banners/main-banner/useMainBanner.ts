import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchMainBanner } from '../actions';
import type { MainBannerRecord } from '../records';
import { mainBannerSlice } from './slice';

const NOTHING: Partial<MainBannerRecord> = {};

/** The headline of the front page; an empty record while there is none. */
export function useMainBanner() {
  const dispatch = useDispatch();
  const { mainBanner, ...state } = useSelector(mainBannerSlice.select);
  return {
    ...state,
    mainBanner: mainBanner ?? NOTHING,
    fetchMainBanner: useCallback(() => void dispatch(fetchMainBanner.request()), [dispatch]),
  };
}
