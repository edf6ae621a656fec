/*
 * Draws a field for a phone number beside a button with the flag and calling code. `usePhoneEntry`
 * holds the typed text and its country; typing and choosing a country both read the text anew
 * there and report the result through `onChange`. The country comes from the field's own dialog
 * or, through the ref, from a list that the caller opens. A new `value` from outside replaces the
 * text only when it differs from the number last reported.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { CountryFlag } from '../../classic/CountryFlag';
import { Icon } from '../../classic/Icon';
import { IconWithText } from '../../classic/IconWithText';
import { PlainText } from '../../classic/PlainText';
import { SelectDialog } from '../../classic/SelectDialog';
import { FieldBox, type FieldBoxProps } from '../field/FieldBox';
import { TextEntry, type TextEntryProps } from '../field/TextEntry';
import { tallTarget } from '../touchTarget';
import { countryName } from './countryName';
import { callingCode } from './phoneNumbers';
import { usePhoneEntry } from './usePhoneEntry';

interface PhoneEntryHandle {
  selectCountry(country: string): void;
}

export interface PhoneEntryProps extends Omit<TextEntryProps, 'value' | 'onChange' | 'onChangeText'> {
  ref?: Ref<PhoneEntryHandle>;
  /** The number as it is dialled from anywhere: +84912345678. */
  value?: string;
  /**
   * Called while somebody types, so the number may be incomplete, and again when a country is
   * chosen; empty when there is nothing to read.
   */
  onChange?(number: string): void;
  /** The country at first, by its code. */
  defaultCountry: string;
  /** The countries on offer, by their codes; without them, all. */
  countries?: string[];
  /** Opens another list of countries than the field's own; `selectCountry` takes what is chosen there. */
  onPressFlag?: () => void;
  box: Omit<FieldBoxProps, 'children' | 'left'>;
}

/** A phone number with its country. */
export function PhoneEntry({
  ref,
  value,
  onChange,
  defaultCountry,
  countries: offered,
  onPressFlag,
  onBlur,
  box,
  ...entry
}: PhoneEntryProps) {
  const phone = usePhoneEntry({ value, onChange, firstCountry: defaultCountry, offered });
  const { text, country, countries, type, selectCountry, tidy } = phone;
  const [isChoosing, setChoosing] = useState(false);
  // No list of dependencies: `selectCountry` closes over the text of its render, and a handle kept
  // from the first one would go on reading that old text.
  useImperativeHandle(ref, () => ({ selectCountry }));
  return (
    <>
      <FieldBox
        {...box}
        style={[styles.number, box.style]}
        left={
          <Pressable
            role="button"
            aria-label={`${countryName(country)} ${callingCode(country)}`}
            disabled={entry.disabled}
            onPress={onPressFlag ?? (() => setChoosing(true))}
            style={[tallTarget(24), styles.country]}
          >
            <CountryFlag country={country} />
            <Icon icon="down-dir" size={12} color="text500" />
            <PlainText size={16} webSelectable={false}>
              {callingCode(country)}
            </PlainText>
          </Pressable>
        }
      >
        <TextEntry
          inputMode="tel"
          autoComplete="tel"
          {...entry}
          value={text}
          onChangeText={type}
          onBlur={event => {
            // Writes the last reported number in its usual form; text that can't be parsed stays
            // as typed.
            tidy();
            onBlur?.(event);
          }}
        />
      </FieldBox>
      <SelectDialog
        title={translate('select_a_country')}
        isOpened={isChoosing}
        onClose={() => setChoosing(false)}
        items={isChoosing ? countries.map(countryItem).sort((a, b) => a.name.localeCompare(b.name)) : []}
        value={country}
        onSelect={next => {
          // Digits typed without a plus are kept and read for the new country; a text such as
          // +447911123456 is dropped, and `onChange` gets an empty number.
          selectCountry(next);
          setChoosing(false);
        }}
      />
    </>
  );
}

/**
 * `name` stands apart from `label` because the list is sorted by it, and `label` is an element.
 */
function countryItem(country: string) {
  const name = countryName(country);
  const label = (
    <IconWithText icon={country} iconProps={{ size: 20 }}>{`${name} ${callingCode(country)}`}</IconWithText>
  );
  return { value: country, name, label };
}

const styles = StyleSheet.create({
  // Dialled from left to right in every language.
  number: { direction: 'ltr' },
  country: { flexDirection: 'row', alignItems: 'center', gap: 4, alignSelf: 'stretch' },
});
