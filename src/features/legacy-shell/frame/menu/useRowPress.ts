/*
 * Gives back one function that takes a menu row and runs the handler named in its does field. The
 * handlers work by dispatching to the store, except for links, which open outside the page.
 */
import { useDispatch, useSelector } from 'react-redux';
import { openStorePage } from '@/platform/review';
import { storePage } from '@/platform/storePage';
import { isIos } from '@/platform/target';
import * as actions from '../../core/actions';
import { useCountryCode, useMobileSites } from '../../core/hooks';
import { selectLanguageCode } from '../../core/selectors';
import { ShellNativeServices } from '../../core/services';
import { coinOf, type MenuRow } from './rows';

/** What a press on a line of the menu does. */
export function useRowPress() {
  const dispatch = useDispatch();
  const countryCode = useCountryCode();
  const language = useSelector(selectLanguageCode);
  const mobileSites = useMobileSites();
  const does = {
    language() {
      // Switches between English and the country's other language: for country code "xx", English
      // leads to "xx" and anything else to "xx-en".
      dispatch(actions.changeCountry(language === 'en' ? `${countryCode}` : `${countryCode}-en`));
      dispatch(actions.closeMenu());
    },
    country() {
      dispatch(actions.openWelcome());
      dispatch(actions.closeMenu());
    },
    entry({ item }: MenuRow) {
      const { sref } = item;
      // An entry without a target does nothing, and the menu stays open.
      if (!sref) return;
      // A page in the phone's own store has an address that only that store knows.
      if (typeof sref !== 'string')
        return void (sref.link === storePage(isIos) ? openStorePage() : ShellNativeServices.openURL(sref.link));
      dispatch(actions.closeWelcome());
      dispatch(actions.closeMenu());
      const coin = coinOf(item, mobileSites);
      // Goes out before gotoPage, so the change of coin comes ahead of the change of page.
      if (coin) dispatch(actions.changeCoinCurrency(coin));
      dispatch(actions.gotoPage(sref));
    },
  };
  // Rows without does, such as headings, are let through without effect.
  return (row: MenuRow) => row.does && does[row.does](row);
}
