import { useDispatch } from 'react-redux';
import { setCountrySelecting, setLanguageSelecting } from '@/core/notifications/actions';
import { switchableLocales } from '@/i18n';
import { LanguageNavItem, MarketNavItem } from './entries/choices';
import type { MenuProps } from './record';

/** In whose market one trades, and in which language. The header itself holds the dialogs. */
export function LocaleEntries({ closeMenu }: Pick<MenuProps, 'closeMenu'>) {
  const dispatch = useDispatch();
  const open = (dialog: typeof setCountrySelecting) => () => {
    closeMenu();
    dispatch(dialog(true));
  };
  return (
    <>
      <MarketNavItem onClick={open(setCountrySelecting)} />
      {switchableLocales().length > 0 && <LanguageNavItem onClick={open(setLanguageSelecting)} />}
    </>
  );
}
