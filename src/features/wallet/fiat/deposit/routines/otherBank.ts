import { put } from 'typed-redux-saga';
import { translate } from '@/i18n/translate';
import { showMessageData } from '../actions';
import type { FiatDeposit } from '../records';

/** The bank that the user chose cannot take the deposit now: the money goes to an account at another one. */
export function* warnOfOtherBank({ fiat_deposit_details }: FiatDeposit, bank_name?: string) {
  const suggested_bank_name = fiat_deposit_details?.bank_name;
  if (!bank_name || !suggested_bank_name || bank_name === suggested_bank_name) return;
  const message = translate('mesh_bank_name_failed_auto_suggestion', { bank_name, suggested_bank_name });
  yield* put(showMessageData({ messageData: { type: 'warning', message } }));
}
