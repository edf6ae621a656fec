/*
 * Collects the names, birth date and number as they stand on the ID, all four required. Each input
 * reads and writes its own form value through `useField`. The birth date is kept as text and
 * becomes a `Date` only for the picker.
 */
import { useField } from 'formik';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { DateField } from '@/platform/DateField';
import { FieldBox } from '@/ui/base/field/FieldBox';
import { Input } from '@/ui/kit/Input';
import { KitField } from '@/ui/kit/KitField';
import type { BasicDocumentValues } from '../records';
import type { StepProps } from './records';
import { StepForm } from './StepForm';

/** What stands on the ID, so that nobody has to read it off a picture. */
export const PersonalInfo = (step: StepProps) => (
  <StepForm
    testID="personal-info"
    step={step}
    description={translate('document_about_you_why')}
    required={['first_name', 'last_name', 'date_of_birth', 'id_number']}
  >
    <TextField name="last_name" label="document_last_name" autoComplete="family-name" />
    <TextField name="first_name" label="document_first_name" autoComplete="given-name" />
    <BirthDate />
    <TextField name="id_number" label="document_id_number" autoComplete="off" />
  </StepForm>
);

interface TextFieldProps {
  name: keyof BasicDocumentValues;
  label: TextKey;
  autoComplete: 'family-name' | 'given-name' | 'off';
}

function TextField({ name, label, autoComplete }: TextFieldProps) {
  // Leaving the input marks it as touched, and an error stays hidden until then, so nobody is
  // corrected while first typing.
  const [{ value }, { error, touched }, { setValue, setTouched }] = useField<string>(name);
  return (
    <Input
      id={name}
      size="lg"
      label={translate(label)}
      autoComplete={autoComplete}
      autoCapitalize="words"
      value={value}
      onChangeText={text => void setValue(text)}
      onBlur={() => void setTouched(true)}
      error={touched && error}
    />
  );
}

const HEIGHT = 48;

/**
 * The text is turned into a date with `T00:00` and no zone, which means local midnight. A bare
 * "1990-12-31" would be read as UTC and show December 30 west of Greenwich. `asDay` goes back
 * through the local parts too, adding 1 because December is month 11, so the day survives the
 * round trip. A cleared date becomes '', and today is the latest day offered.
 */
function BirthDate() {
  const [{ value }, { error, touched }, { setValue }] = useField<string>('date_of_birth');
  const label = translate('document_date_of_birth');
  return (
    <KitField label={label} error={touched && error}>
      <FieldBox height={HEIGHT}>
        <DateField
          testID="date-of-birth"
          label={label}
          value={value ? new Date(`${value}T00:00`) : undefined}
          max={new Date()}
          onChange={date => void setValue(date ? asDay(date) : '')}
        />
      </FieldBox>
    </KitField>
  );
}

/** The day where the user is: "1990-12-31". Who types the year begins with the year 1: "0001-12-31". */
const asDay = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part, at) => String(part).padStart(at === 0 ? 4 : 2, '0'))
    .join('-');
