import { call, select } from 'typed-redux-saga';
import { serverNow } from '@/core/clock';
import { parseMoment } from '@/core/dates';
import { selectCurrentUserName } from '@/core/session';
import { getAsyncStorageItem, saveItem } from '@/core/storage';
import { noticeWarning } from '@/core/toast';
import { translate } from '@/i18n/translate';
import type { TradeWithRole } from '../records';

/** The trade for which this was said last. */
const WARNED_OF = 'alreadyShowWarningFailedAutoSuggestionRef';

/** Tells whoever has just opened a trade that the money goes to another bank than the one they chose. */
export function* showBankWarning({ trade, payment_details }: TradeWithRole) {
  if (!trade || (yield* call(getAsyncStorageItem<string>, WARNED_OF)) === trade.ref) return;
  const age = Math.floor(serverNow() / 1000) - (parseMoment(trade.created_at)?.unix() ?? 0);
  const bank_name = trade.source_data?.from_bank_name;
  const suggested_bank_name = payment_details?.bank_name;
  const isOwner = trade.offer_data?.username === (yield* select(selectCurrentUserName));
  if (age > 60 || !bank_name || !suggested_bank_name || bank_name === suggested_bank_name || isOwner) return;

  yield* call(saveItem, WARNED_OF, trade.ref);
  noticeWarning(translate('mesh_bank_name_failed_auto_suggestion', { bank_name, suggested_bank_name }));
}
