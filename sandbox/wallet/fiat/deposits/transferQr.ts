import type { Amount } from '@/core/amounts';

interface Transfer {
  /** Of the receiving account. */
  country: string;
  bank: string;
  account: string;
  amount: Amount;
  currency: string;
  memo?: string | null;
}

/** By which the clearing house of Vietnam knows a bank. */
const vietnameseBanks: Record<string, string> = {
  Vietcombank: '970436',
  Techcombank: '970407',
  BIDV: '970418',
};
/** The ISO number of each currency, and where in its country the exchange is. */
const places: Record<string, [number: string, city?: string]> = {
  VND: ['704'],
  NGN: ['566', 'Lagos'],
  ZAR: ['710', 'Johannesburg'],
  INR: ['356', 'Mumbai'],
  KES: ['404', 'Nairobi'],
  VES: ['928', 'Caracas'],
  KHR: ['116', 'Phnom Penh'],
};

/** Two digits that name it, two for its length, and the value. What is empty is left out. */
const field = (id: string, value = '') => value && `${id}${String(value.length).padStart(2, '0')}${value}`;

/** CRC-16 with the polynomial 0x1021, begun with 0xFFFF. */
export function checksum(text: string) {
  let crc = 0xffff;
  for (const byte of Buffer.from(text)) {
    crc ^= byte << 8;
    for (let bit = 0; bit < 8; bit++) crc = ((crc << 1) ^ (crc & 0x8000 ? 0x1021 : 0)) & 0xffff;
  }
  return crc.toString(16).toUpperCase().padStart(4, '0');
}

/**
 * What a banking app reads from the picture: where to, how much, and with which words. All countries follow the EMV
 * rules for codes of merchants; Vietnam's banks have a field of their own in them, which makes it a VietQR.
 */
export function transferQr({ country, bank, account, amount, currency, memo }: Transfer) {
  const [number, city] = places[currency] ?? [];
  const vietnamese =
    field('00', 'A000000727') +
    field('01', field('00', vietnameseBanks[bank]) + field('01', account)) +
    field('02', 'QRIBFTTA');
  const elsewhere = field('00', 'example.vantorix') + field('01', account) + field('02', bank);
  const code = [
    field('00', '01'),
    field('01', '12'), // for this one payment
    country === 'vn' ? field('38', vietnamese) : field('26', elsewhere) + field('52', '6012'),
    field('53', number),
    field('54', String(amount)),
    field('58', country.toUpperCase()),
    city && field('59', 'VANTORIX') + field('60', city),
    field('62', field('08', memo ?? '')),
    '6304',
  ].join('');
  return code + checksum(code);
}
