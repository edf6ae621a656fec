/*
 * Tracks one handbook request with two flags that are never true together. A new request lowers
 * the success flag, so that the next success is a change the form can react to.
 */
import { defineSlice } from '@/core/store';
import { downloadCryptoHandbook } from './actions';

export const handbookSlice = defineSlice({
  key: 'handbook',
  initial: { isLoadingDownloadHandbook: false, isSuccessDownloadHandbook: false },
  on: on => {
    on(downloadCryptoHandbook.request, () => ({
      isLoadingDownloadHandbook: true,
      isSuccessDownloadHandbook: false,
    }));
    on(downloadCryptoHandbook.requestSuccess, () => ({
      isLoadingDownloadHandbook: false,
      isSuccessDownloadHandbook: true,
    }));
    on(downloadCryptoHandbook.requestFailure, () => ({
      isLoadingDownloadHandbook: false,
      isSuccessDownloadHandbook: false,
    }));
  },
});
