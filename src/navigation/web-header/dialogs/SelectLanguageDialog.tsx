/*
 * Fills the choice dialog with the languages; picking another than the current locale dispatches
 * `setLocale`, while the caller handles opening.
 */
import { setLocale } from '@/core/location/actions';
import { getCurrentLocale, getLanguageOptions, translate } from '@/i18n';
import { ChoiceDialog, type DialogState } from './ChoiceDialog';

export const SelectLanguageDialog = (state: DialogState) => (
  <ChoiceDialog
    {...state}
    title={translate('language')}
    value={getCurrentLocale()}
    items={getLanguageOptions()}
    choose={setLocale}
  />
);
