import {
  AsYouType,
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';

/** Every country that has phone numbers, by its two capitals. */
export const phoneCountries: string[] = getCountries();

export const callingCode = (country: string) => `+${getCountryCallingCode(country as CountryCode)}`;

/** The number as it is dialled from anywhere, as far as it has been typed. A typed "+44" changes the country. */
export function readNumber(typed: string, country: string) {
  const typing = new AsYouType(country as CountryCode);
  typing.input(typed);
  return { number: typing.getNumberValue() ?? '', country: typing.getCountry() ?? country };
}

/** A whole number as it is written beside its calling code: "912 345 678". */
export function writeNumber(number: string, country: string) {
  const phone = parsePhoneNumberFromString(number, country as CountryCode);
  if (!phone) return undefined;
  const code = `+${phone.countryCallingCode}`;
  return { text: phone.formatInternational().slice(code.length).trim(), country: phone.country ?? country };
}

/** A whole number as people read it: "+84 912 345 678". No line breaks inside it. */
export const readableNumber = (number: string) =>
  parsePhoneNumberFromString(number)?.formatInternational().replaceAll(' ', '\u00a0') ?? number;
