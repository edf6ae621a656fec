import { useEffect, useRef, useState } from 'react';
import { phoneCountries, readNumber, writeNumber } from './phoneNumbers';

interface PhoneEntry {
  value?: string;
  onChange?(number: string): void;
  firstCountry: string;
  /** The countries on offer; without them, all. */
  offered?: string[];
}

/** The state of a phone number's field: what is typed, and the country that it is read for. */
export function usePhoneEntry({ value = '', onChange, firstCountry, offered }: PhoneEntry) {
  const countries = phoneCountries.filter(one => !offered || offered.some(code => code.toUpperCase() === one));
  const [shown, setShown] = useState({ text: '', country: firstCountry.toUpperCase() });
  const reported = useRef('');

  const read = (text: string, from: string) => {
    const { number, country } = readNumber(text, from);
    setShown({ text, country: countries.includes(country) ? country : from });
    reported.current = number;
    onChange?.(number);
  };
  useEffect(() => {
    if (value === reported.current) return;
    reported.current = value;
    setShown(({ country }) => writeNumber(value, country) ?? { text: value, country });
  }, [value]);

  return {
    ...shown,
    countries,
    type: (text: string) => read(text, shown.country),
    /** A calling code that was typed gives way to the chosen country's. */
    selectCountry: (country: string) => read(shown.text.replace(/^\+.*/, ''), country.toUpperCase()),
    /** Once the field is left, the number is written the usual way. */
    tidy: () => setShown(typed => writeNumber(reported.current, typed.country) ?? typed),
  };
}
