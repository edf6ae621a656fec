import { type ComponentType, useEffect, useState } from 'react';
import { SERVER_ENV } from '@/core/env/globals';
import { FieldBox } from '../base/field/FieldBox';
import { FormControl, type FormControlProps } from '../base/field/FormControl';
import { TextEntry } from '../base/field/TextEntry';
import { COLORS_PALETTE } from '../base/palette';
import type { PhoneEntryProps } from '../base/phone/PhoneEntry';

export interface PhoneNumberProps
  extends Partial<Omit<PhoneEntryProps, 'box'>>,
    Pick<FormControlProps, 'label' | 'hasError' | 'message' | 'required'> {
  size?: 'md' | 'lg';
}

const HEIGHTS = { md: 40, lg: 46 };

/** Kept once it has arrived. */
let LoadedEntry: ComponentType<PhoneEntryProps> | undefined;

/** The field for a phone number. The numbering plans of the world are large, so only a page that shows one loads them. */
export function PhoneNumber({ size = 'md', label, hasError, message, required, ...entry }: PhoneNumberProps) {
  const [Entry, setEntry] = useState(() => LoadedEntry);
  const [failure, setFailure] = useState<{ reason: unknown }>();
  useEffect(() => {
    if (LoadedEntry) return;
    import('../base/phone/PhoneEntry').then(
      ({ PhoneEntry }) => {
        LoadedEntry = PhoneEntry;
        setEntry(() => PhoneEntry);
      },
      reason => setFailure({ reason }),
    );
  }, []);
  if (failure) throw failure.reason; // to the page, which offers another try

  const box = { height: HEIGHTS[size], style: { backgroundColor: COLORS_PALETTE['gray-lightest'] } };
  return (
    <FormControl label={label} hasError={hasError} message={message} required={required}>
      {Entry ? (
        <Entry defaultCountry={SERVER_ENV.current_country ?? 'vn'} {...entry} box={box} />
      ) : (
        <FieldBox {...box}>
          <TextEntry disabled placeholder={entry.placeholder} />
        </FieldBox>
      )}
    </FormControl>
  );
}
