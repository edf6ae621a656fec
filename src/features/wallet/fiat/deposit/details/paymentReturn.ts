import { saveItem } from '@/core/storage';
import { readOwnAddress } from '@/navigation/ownHosts';
import { openURL } from '@/platform/openURL';
import type { FiatDeposit } from '../records';

const RETURN_PATH = '/fiat-deposit-details/stitch-pa-redirect';

/** What the bank says of a payment when it sends its customer back to us; nothing for every other address. */
export function readPaymentReturn(address: string): 'approved' | 'refused' | undefined {
  const url = readOwnAddress(address, RETURN_PATH);
  return url && (url.searchParams.get('status') === 'complete' ? 'approved' : 'refused');
}

/** On the website the bank's page takes the place of ours. The page to which it returns finds the deposit by its id. */
export async function leaveToPay({ id, payment_authorization_url = '' }: FiatDeposit) {
  await saveItem('stitch_fiat_deposit_details_id', id);
  await openURL(payment_authorization_url, '_self');
}
