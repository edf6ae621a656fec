/*
 * Asks which country issued the document and keeps the answer in the form under
 * `proposed_country_code`. The outer component wraps the step's submit handler to add an analytics
 * event, while the inner one connects the dropdown to the form.
 */
import { useField } from 'formik';
import { sendEventLog } from '@/core/analytics';
import { getCountryOptions } from '@/core/env';
import { translate } from '@/i18n';
import { Dropdown } from '@/ui/kit/Dropdown';
import type { StepProps } from './records';
import { StepForm } from './StepForm';

/** Markets that no document comes from. */
const NO_COUNTRIES = ['eu', 'global'];

export function CountrySelection(step: StepProps) {
  const onSubmitted: StepProps['onSubmitted'] = values => {
    // The step's own handler goes first; if it throws, no event is sent.
    step.onSubmitted(values);
    sendEventLog('newKycFlowDesign - country selection - submit', {
      proposed_country_code: values.proposed_country_code,
    });
  };
  return (
    <StepForm
      testID="country-selection"
      step={{ ...step, onSubmitted }}
      description={translate('document_country_why')}
      required={['proposed_country_code']}
    >
      <Country />
    </StepForm>
  );
}

/**
 * `useField` needs the form's context, so this is a component of its own, rendered inside
 * `StepForm`.
 */
function Country() {
  const [{ value }, { error, touched }, { setValue }] = useField<string>('proposed_country_code');
  return (
    <Dropdown
      testID="document-country"
      size="lg"
      showSearch
      label={translate('select_country_document')}
      options={getCountryOptions().filter(option => !NO_COUNTRIES.includes(option.value))}
      value={value}
      onSelect={code => void setValue(code)}
      error={touched && error}
    />
  );
}
