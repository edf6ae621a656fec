/*
 * Ties the language and the country dialog to one store value each: a selector supplies
 * `isOpened`, and closing dispatches `false` through the matching action, so that any part of the
 * app with access to the store can open them.
 */
import { useDispatch, useSelector } from 'react-redux';
import { setCountrySelecting, setLanguageSelecting } from '@/core/notifications/actions';
import { selectCountrySelecting, selectLanguageSelecting } from '@/core/notifications/slice';
import { SelectCountryDialog } from './SelectCountryDialog';
import { SelectLanguageDialog } from './SelectLanguageDialog';

/** Each is open while the header says so. */
export function LocaleDialogs() {
  const dispatch = useDispatch();
  return (
    <>
      <SelectLanguageDialog
        isOpened={useSelector(selectLanguageSelecting)}
        onClose={() => dispatch(setLanguageSelecting(false))}
      />
      <SelectCountryDialog
        isOpened={useSelector(selectCountrySelecting)}
        onClose={() => dispatch(setCountrySelecting(false))}
      />
    </>
  );
}
