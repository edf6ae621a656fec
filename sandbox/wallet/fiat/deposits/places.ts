import type { ServerEnv } from '@/core/env/records';
import { countries } from '../../../environment/countries';

/** How people of a country pay money in. */
interface Place {
  /** The first of the country's banks receive deposits. Where one does there is nothing to choose. */
  receivingBanks: number;
  /** What the transfer says, so that it is found. */
  hasMemo: boolean;
  /** The channels that a proof of payment can name. */
  payVia?: string[];
  /** What the proof has to say. */
  proof?: string[];
  /** The page of a partner on which people can pay instead. */
  partner?: string;
  virtualAccounts?: boolean;
  /** What names the receiving account, beside its bank, number and owner. */
  details?: Record<string, string>;
}

export const places: Record<string, Place> = {
  vn: { receivingBanks: 3, hasMemo: true, payVia: ['mobile_banking', 'ibank', 'cash_deposit'], proof: ['pay_via'] },
  ng: {
    receivingBanks: 1,
    hasMemo: true,
    payVia: ['mobile_banking', 'ussd', 'internal_bank', 'other_bank'],
    proof: ['pay_via'],
    partner: 'gtcollection',
  },
  za: { receivingBanks: 2, hasMemo: false },
  in: { receivingBanks: 2, hasMemo: true, virtualAccounts: true, details: { ifsc_code: 'HDFC0000240' } },
  ke: { receivingBanks: 1, hasMemo: true, payVia: ['mpesa', 'mobile_banking'], proof: ['pay_via'] },
  ve: {
    receivingBanks: 1,
    hasMemo: true,
    details: { phone_number: '04145550142', document_id_number: 'J-409912206' },
  },
  kh: { receivingBanks: 1, hasMemo: true, proof: ['bank_account_number', 'bank_account_name'] },
};

/** Takes money only now and then: whoever chooses it is told of another. */
export const CLOSED_BANK = countries.vn?.banks[2];

export const receivingBanksOf = (country: string) =>
  countries[country]?.banks.slice(0, places[country]?.receivingBanks) ?? [];

/** The bank that will receive a deposit from somebody who pays from this one. */
export function receivingBank(country: string, from?: string) {
  const banks = receivingBanksOf(country);
  return banks.find(bank => bank === from && bank !== CLOSED_BANK) ?? (banks[0] as string);
}

/** The exchange's own account at a bank. */
export const receivingAccount = (country: string, bank_name: string) => ({
  bank_name,
  bank_account_number: `102938${String(receivingBanksOf(country).indexOf(bank_name) + 1).padStart(4, '0')}`,
  bank_account_name: 'VANTORIX',
  ...places[country]?.details,
});

/** What a proof has to name, by the channel through which was paid. */
export const proofOfChannel: Record<string, string[]> = {
  mobile_banking: ['bank_account_number', 'bank_account_name'],
  ibank: ['bank_account_number', 'bank_account_name'],
  mpesa: ['sending_phone_number'],
  ussd: ['sending_phone_number'],
  cash_deposit: ['payment_receipt'],
  other_bank: ['payment_receipt'],
};

export const depositSettings: ServerEnv = {
  country_fiat_deposits: Object.fromEntries(
    Object.entries(places).map(([code, { payVia, virtualAccounts }]) => [
      code,
      { banks: receivingBanksOf(code), pay_via: payVia ?? [], use_virtual_account: virtualAccounts ?? false },
    ]),
  ),
  re_use_pay_from_banks_arr: countries.vn?.banks.slice(0, 2),
  display_banking_qr_code: true,
};
