interface CountryNumbers {
  /** As it is dialled from abroad, without the "+". */
  code: string;
  /** A mobile number as it is dialled in the country: services know their users by no other. */
  mobile: RegExp;
  example: string;
}

const numbersOf: Record<string, CountryNumbers> = {
  vn: { code: '84', mobile: /^0[35789]\d{8}$/, example: '0912 345 678' },
  ng: { code: '234', mobile: /^0[789][01]\d{8}$/, example: '0803 123 4567' },
  in: { code: '91', mobile: /^0?[6-9]\d{9}$/, example: '98765 43210' },
  za: { code: '27', mobile: /^0[6-8]\d{8}$/, example: '082 123 4567' },
  ke: { code: '254', mobile: /^0[17]\d{8}$/, example: '0712 345 678' },
  ve: { code: '58', mobile: /^04\d{9}$/, example: '0412 123 4567' },
  id: { code: '62', mobile: /^08\d{7,11}$/, example: '0812 3456 7890' },
  ph: { code: '63', mobile: /^09\d{9}$/, example: '0917 123 4567' },
  kh: { code: '855', mobile: /^0\d{8,9}$/, example: '012 345 678' },
  la: { code: '856', mobile: /^0[23]0\d{7,8}$/, example: '020 5512 3456' },
  th: { code: '66', mobile: /^0[689]\d{8}$/, example: '081 234 5678' },
  gb: { code: '44', mobile: /^07\d{9}$/, example: '07912 345678' },
};
const elsewhere = /^\+?\d{7,15}$/;

/** Whether a service of this country can know somebody by this number, however it is grouped. Money is sent to it. */
export function isPhoneNumber(typed: string, country: string) {
  const plain = typed.replace(/[\s().-]/g, '');
  const known = numbersOf[country.toLowerCase()];
  if (!known) return elsewhere.test(plain);
  return known.mobile.test(plain.replace(new RegExp(`^(\\+|00)${known.code}0?`), '0'));
}

export const examplePhoneNumber = (country: string) => numbersOf[country.toLowerCase()]?.example ?? '+49 1512 3456789';
