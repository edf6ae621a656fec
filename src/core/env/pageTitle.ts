import { locationChanged } from '@/core/location/actions';
import { defineSlice, dispatchAction, type RootState } from '@/core/store';
import { setDynamicTitle } from './actions';

/** The title that a page gave itself, such as "Deposit BTC". It leaves with the page. */
export const pageTitleSlice = defineSlice({
  key: 'pageTitle',
  initial: '',
  on: on => {
    on(setDynamicTitle, (_, title) => title);
    on(locationChanged, () => '');
  },
});
export const selectPageTitle = (state: RootState) => pageTitleSlice.select(state);

/** Names the open page, by a title in the reader's language. */
export const setTranslated = (title: string) => dispatchAction(setDynamicTitle(title));
