/*
 * Takes the hours as typed text and shows them through parseIntAmount, while the form keeps the
 * raw text until fieldsOf turns it into a number.
 */
import { parseIntAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { NumberFormatInput } from '@/ui/shared/NumberFormatInput';
import { useFormField } from './useFormField';

/** Whole hours. */
export function WorkSubmissionTimeInput() {
  // Leaving the field marks it as touched, and fault stays silent until then.
  const { value, fault, change, leave } = useFormField<string>('work_submission_in_hour');
  // An empty value skips the parsing and stays empty, so the field can be cleared.
  return (
    <NumberFormatInput
      name="work_submission_in_hour"
      size="lg"
      label={translate('work_submission_in_hour')}
      maxPrecision={0}
      value={value && parseIntAmount(value)}
      error={fault.hasError && fault.message}
      onChangeText={change}
      onBlur={leave}
    />
  );
}
