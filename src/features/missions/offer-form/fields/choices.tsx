/*
 * Three pickers of the offer form, each tied to one form value by useFormField: the value goes
 * down to the control, a selection comes back through change, and fault is spread last. None of
 * them uses leave, so their faults show once something else has touched the field, as Formik does
 * on submit.
 */
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { MultiSelect } from '@/ui/classic/MultiSelect';
import { SelectDropdownButton } from '@/ui/classic/SelectDropdownButton';
import { categories } from '../../categories';
import type { MissionCategory } from '../../records';
import { useFormField } from './useFormField';

/** Without any it is offered everywhere. */
export function CountriesSelection() {
  const { value, fault, change } = useFormField<string[]>('country_codes');
  // Both fall back to something empty, so the list has no items until the server's settings name
  // some.
  const codes = useServerEnv('countries', []);
  const names = useServerEnv('country_names', {});
  return (
    <MultiSelect
      name="country_codes"
      size="lg"
      label={translate('offer_location')}
      placeholder={translate('leave_blank_to_select_all_countries')}
      items={codes.map(code => ({ value: code, label: names[code] }))}
      value={value}
      onSelect={change}
      {...fault}
    />
  );
}

export function ApplicationRequiredSelection() {
  // The values are real booleans, so false is a choice like any other and not a missing answer.
  const { value, fault, change } = useFormField<boolean>('application_required');
  const items = [
    { value: true, label: translate('boolean_yes') },
    { value: false, label: translate('boolean_no') },
  ];
  return (
    <SelectDropdownButton
      block
      size="lg"
      testID="require-application"
      label={translate('require_application_uploading')}
      {...{ items, value }}
      onSelect={change}
      {...fault}
    />
  );
}

export function CategoryInput() {
  // An empty text means that nothing is chosen yet; faultsOf refuses it.
  const { value, fault, change } = useFormField<MissionCategory | ''>('category');
  // Object.entries widens the keys to string, hence the cast. The options stand in the order of
  // categories.
  const items = Object.entries(categories).map(([name, label]) => ({ value: name as MissionCategory, label }));
  return (
    <SelectDropdownButton<MissionCategory | ''>
      block
      size="lg"
      testID="category"
      label={translate('category')}
      {...{ items, value }}
      onSelect={change}
      {...fault}
    />
  );
}
