/*
 * Puts a phone entry that is loaded on demand into a form control with label and message. The
 * simpler field given as its fallback draws the same box around a disabled entry, so height and
 * colours agree with the loaded one. The default country stands before the caller's props and so
 * gives way to theirs.
 */
import { SERVER_ENV } from '@/core/env/globals';
import { FieldBox } from '../base/field/FieldBox';
import { FormControl, type FormControlProps } from '../base/field/FormControl';
import { TextEntry } from '../base/field/TextEntry';
import { COLORS_PALETTE } from '../base/palette';
import type { PhoneEntryProps } from '../base/phone/PhoneEntry';
import { later } from '../shared/later';

/**
 * The box is left out because the component builds it from the size and sets it after the caller's
 * props.
 */
export interface PhoneNumberProps
  extends Partial<Omit<PhoneEntryProps, 'box'>>,
    Pick<FormControlProps, 'label' | 'hasError' | 'message' | 'required'> {
  size?: 'md' | 'lg';
}

const HEIGHTS = { md: 40, lg: 46 };

/** The numbering plans of the world are large: only a page that shows the field loads them. */
const PhoneEntry = later<PhoneEntryProps>(
  async () => (await import('../base/phone/PhoneEntry')).PhoneEntry,
  ({ box, placeholder }) => (
    <FieldBox {...box}>
      <TextEntry disabled placeholder={placeholder} />
    </FieldBox>
  ),
);

/** The field for a phone number. */
export const PhoneNumber = ({ size = 'md', label, hasError, message, required, ...entry }: PhoneNumberProps) => (
  <FormControl label={label} hasError={hasError} message={message} required={required}>
    <PhoneEntry
      defaultCountry={SERVER_ENV.current_country ?? 'vn'}
      {...entry}
      box={{
        height: HEIGHTS[size],
        borderColor: 'gray-lighter',
        style: { backgroundColor: COLORS_PALETTE['gray-lightest'] },
      }}
    />
  </FormControl>
);
