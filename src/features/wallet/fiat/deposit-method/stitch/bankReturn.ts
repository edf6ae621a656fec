import { saveItem } from '@/core/storage';
import { readOwnAddress } from '@/navigation/ownHosts';
import { openURL } from '@/platform/openURL';
import type { BankReturn } from './records';

/** The deposit that the linked account is wanted for. */
export interface DepositToLinkFor {
  fiatAmount: number | string;
  currency: string;
}

const RETURN_PATH = '/fiat-deposit-creation/stitch-lba-redirect';

/** What the bank says when it sends its customer back to the exchange; nothing for every other address. */
export function readBankReturn(address: string): BankReturn | undefined {
  const url = readOwnAddress(address, RETURN_PATH);
  if (!url) return undefined;
  const { code, state } = Object.fromEntries(url.searchParams) as BankReturn;
  return { code, state };
}

/** On the website the bank's page takes the place of ours. The page of that address leads back to the deposit. */
export async function leaveForBank(address: string, { fiatAmount, currency }: DepositToLinkFor) {
  await saveItem('link_stitch_account_temp_currency', currency);
  await saveItem('link_stitch_account_temp_amount', fiatAmount);
  await openURL(address, '_self');
}
