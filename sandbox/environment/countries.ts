/** A market of the exchange. */
export interface Country {
  /**
   * An upper-case code, because `money.ts` looks up formats and dollar rates under exactly this
   * spelling. Where lower case is needed it is derived: `countrySettings` sends 'VND' as 'vnd'.
   */
  currency: string;
  /** The language of people who name none. */
  locale: string;
  /**
   * Date only. `countrySettings` appends the time itself, so 'DD/MM/YYYY' also becomes 'DD/MM/YYYY
   * HH:mm'; a time in here would show up twice.
   */
  dateFormat: string;
  /**
   * A zone name and no fixed offset, since the offset can change within a year: Europe/London is
   * at UTC+0 in winter and UTC+1 in summer. `countrySettings` does not send it along.
   */
  timeZone: string;
  /** The exchange's own token of the country's money; only countries with one have a fiat wallet. */
  fiatToken?: string;
  /**
   * `moneySettings` offers these for fiat wallets, and wallets are built only from countries with
   * a `fiatToken`. For the others, such as `id` or `gb`, the list does not reach
   * `fiat_wallet_banks`.
   */
  banks: string[];
  /** Other ways in which people here send each other money. */
  paymentServices: string[];
}

/**
 * Shared by all entries below except `za`, which starts with the year, and `ph`, which starts with
 * the month.
 */
const dayFirst = 'DD/MM/YYYY';

/** By code; the first one also serves everybody from elsewhere. */
export const countries: Record<string, Country> = {
  vn: {
    currency: 'VND',
    locale: 'vi',
    dateFormat: dayFirst,
    timeZone: 'Asia/Ho_Chi_Minh',
    fiatToken: 'vndk',
    banks: [
      'Vietcombank',
      'Techcombank',
      'BIDV',
      'VietinBank',
      'MB Bank',
      'ACB',
      'VPBank',
      'Sacombank',
      'TPBank',
      'Agribank',
    ],
    paymentServices: ['MoMo', 'ZaloPay', 'Viettel Money'],
  },
  ng: {
    currency: 'NGN',
    locale: 'en',
    dateFormat: dayFirst,
    timeZone: 'Africa/Lagos',
    fiatToken: 'ngnk',
    banks: ['GTBank', 'Access Bank', 'Zenith Bank', 'First Bank', 'UBA', 'Kuda Bank', 'Sterling Bank', 'Wema Bank'],
    paymentServices: ['OPay', 'PalmPay', 'Moniepoint'],
  },
  za: {
    currency: 'ZAR',
    locale: 'en',
    dateFormat: 'YYYY/MM/DD',
    timeZone: 'Africa/Johannesburg',
    fiatToken: 'zark',
    banks: ['FNB', 'Standard Bank', 'Capitec', 'Absa', 'Nedbank', 'TymeBank', 'Investec'],
    paymentServices: ['PayShap', 'SnapScan'],
  },
  in: {
    currency: 'INR',
    locale: 'en',
    dateFormat: dayFirst,
    timeZone: 'Asia/Kolkata',
    fiatToken: 'inrk',
    banks: [
      'HDFC Bank',
      'ICICI Bank',
      'State Bank of India',
      'Axis Bank',
      'Kotak Mahindra Bank',
      'Punjab National Bank',
    ],
    paymentServices: ['UPI', 'Paytm', 'PhonePe'],
  },
  ke: {
    currency: 'KES',
    locale: 'en',
    dateFormat: dayFirst,
    timeZone: 'Africa/Nairobi',
    fiatToken: 'kesk',
    banks: ['Stanbic Bank', 'Equity Bank', 'KCB', 'Co-operative Bank', 'NCBA'],
    paymentServices: ['M-PESA', 'Airtel Money'],
  },
  ve: {
    currency: 'VES',
    locale: 'es',
    dateFormat: dayFirst,
    timeZone: 'America/Caracas',
    fiatToken: 'vesk',
    banks: ['Banesco', 'Banco de Venezuela', 'Mercantil', 'BBVA Provincial', 'Bancaribe'],
    paymentServices: ['pago_movil'],
  },
  kh: {
    currency: 'KHR',
    locale: 'km',
    dateFormat: dayFirst,
    timeZone: 'Asia/Phnom_Penh',
    fiatToken: 'khrk',
    banks: ['ABA Bank', 'ACLEDA Bank', 'Canadia Bank'],
    paymentServices: ['Wing', 'Alipay'],
  },
  id: {
    currency: 'IDR',
    locale: 'id',
    dateFormat: dayFirst,
    timeZone: 'Asia/Jakarta',
    banks: ['BCA', 'Bank Mandiri', 'BRI', 'BNI', 'CIMB Niaga'],
    paymentServices: ['GoPay', 'OVO', 'DANA'],
  },
  ph: {
    currency: 'PHP',
    locale: 'en',
    dateFormat: 'MM/DD/YYYY',
    timeZone: 'Asia/Manila',
    banks: ['BDO', 'BPI', 'Metrobank', 'UnionBank', 'Landbank'],
    paymentServices: ['GCash', 'Maya'],
  },
  la: {
    currency: 'LAK',
    locale: 'lo',
    dateFormat: dayFirst,
    timeZone: 'Asia/Vientiane',
    banks: ['BCEL', 'LDB', 'JDB'],
    paymentServices: ['U-Money'],
  },
  th: {
    currency: 'THB',
    locale: 'th',
    dateFormat: dayFirst,
    timeZone: 'Asia/Bangkok',
    banks: ['Kasikornbank', 'SCB', 'Bangkok Bank', 'Krungthai Bank', 'Krungsri'],
    paymentServices: ['PromptPay', 'TrueMoney'],
  },
  gb: {
    currency: 'GBP',
    locale: 'en',
    dateFormat: dayFirst,
    timeZone: 'Europe/London',
    banks: ['Barclays', 'HSBC', 'Lloyds', 'NatWest', 'Monzo', 'Starling'],
    paymentServices: ['Revolut', 'Wise', 'PayPal'],
  },
};

/**
 * Keeps the order in which the entries are written, so the first code is 'vn', and the environment
 * route falls back to it for unknown countries. Putting another entry on top moves the home
 * market.
 */
export const countryCodes = Object.keys(countries);

/**
 * Split at single spaces, so a doubled space would add an empty code. None of these is a key of
 * `countries`: they are sent to the app as a plain list, and somebody who asks for 'fr' still gets
 * the first market.
 */
export const eurozoneCountries = 'at be bg cy de ee es fi fr gr hr ie it lt lu lv mt nl pt si sk'.split(' ');

/** One value for each country, by its code. */
export const byCountry = <Value>(value: (country: Country, code: string) => Value) =>
  Object.fromEntries(Object.entries(countries).map(([code, country]) => [code, value(country, code)]));
