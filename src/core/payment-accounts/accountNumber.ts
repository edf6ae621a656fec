/** How banks of a country write the numbers of their accounts. */
const ofCountry: Record<string, RegExp> = {
  vn: /^[0-9A-Z]{6,19}$/i, // some banks let people choose a name instead of digits
  ng: /^\d{10}$/,
  in: /^\d{9,18}$/,
  za: /^\d{6,13}$/,
};
/** Anywhere else: long enough to name an account, and nothing but letters and digits. */
const elsewhere = /^[0-9A-Z]{4,34}$/i;

/** People copy a number in groups: "0071 0012 345-67". */
export const plainAccountNumber = (typed: string) => typed.replace(/[\s.-]/g, '');

/** Whether a number can be that of an account in this country. Money sent to one that cannot be is lost, or comes back. */
export const isAccountNumber = (typed: string, country: string) =>
  (ofCountry[country.toLowerCase()] ?? elsewhere).test(plainAccountNumber(typed));
