/*
 * Fills the choice dialog with the markets; the caller holds the open state, and picking another
 * country than the current one dispatches `selectCountry`.
 */
import { getCurrentCountryCode } from '@/core/env';
import { selectCountry } from '@/core/location/actions';
import { translate } from '@/i18n';
import { marketOptions } from '../../marketOptions';
import { ChoiceDialog, type DialogState } from './ChoiceDialog';

export const SelectCountryDialog = (state: DialogState) => (
  <ChoiceDialog
    {...state}
    title={translate('menu_country')}
    value={getCurrentCountryCode()}
    items={marketOptions()}
    choose={selectCountry}
  />
);
