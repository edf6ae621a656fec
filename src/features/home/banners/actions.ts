/*
 * Defines the request, success and error actions for the banner record and for the main banner
 * record. Either success may carry null instead of a record.
 */
import { action } from '@/core/store/action';
import type { BannerRecord, MainBannerRecord } from './records';

/**
 * Puts the shared prefix before a name: type('FETCH_BANNERS') gives
 * 'vantorix/landing/FETCH_BANNERS'.
 */
const type = (name: string) => `vantorix/landing/${name}`;

export const fetchBanners = action<object | undefined>(type('FETCH_BANNERS'));
export const fetchBannersSuccess = action<{ data: BannerRecord | null }>(type('FETCH_BANNERS_SUCCESS'));
export const fetchBannersError = action<{ error: { message: string } }>(type('FETCH_BANNERS_ERROR'));

export const fetchMainBanner = {
  request: action(type('FETCH_MAIN_BANNER__REQUEST')),
  requestSuccess: action<{ data: MainBannerRecord | null }>(type('FETCH_MAIN_BANNER__REQUEST_SUCCESS')),
  requestError: action<{ error: { message: string } }>(type('FETCH_MAIN_BANNER__REQUEST_ERROR')),
};
