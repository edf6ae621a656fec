/*
 * Starts detached followers for the channels that concern the signed-in user and turns their
 * messages into changes of the store. A message about balances only says what to load again; one
 * about the user carries new values, which go through updateUser into the stored record. The
 * session's `subscribed` flag lets one set of followers run at a time, and logUserOut both clears
 * it and ends them.
 */
import { call, put, select, spawn, take } from 'typed-redux-saga';
import {
  fetchCoinAccount,
  fetchCoinAccounts,
  fetchFiatAccountByCurrency,
  fetchFiatAccountIfApplicable,
} from '@/core/accounts/actions';
import { isFiatCurrencyType } from '@/core/amounts';
import { reportError } from '@/core/analytics';
import { selectServerEnv } from '@/core/env';
import { handleNotification } from '@/core/notifications';
import { fetchNotifications } from '@/core/notifications/actions';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { RootState } from '@/core/store';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { logUserOut, subscribeUserInfoSuccess } from './actions';
import type { CurrentUserRecord } from './records';
import { selectInfoSubscribed, selectUserId } from './selectors';
import { updateUser } from './updateUser';

/** Looks for notifications and follows what the exchange tells this user: once per sign-in, until the logout. */
export function* startUserChannels() {
  const id = yield* select(selectUserId);
  if (id === undefined || (yield* select(selectInfoSubscribed))) return;
  // Set before the first spawn, so that a second call stops at the check above while the followers
  // run. A call without an id returns earlier and leaves a later one free to start.
  yield* put(subscribeUserInfoSuccess());
  yield* put(fetchNotifications());

  const coin = yield* select((state: RootState) => selectServerEnv(state, 'coin_currency'));
  // For id 7 this gives "7:user_balance_channel_7"; the leading "7:" is what isPrivate looks for.
  const balance = `${id}:user_balance_channel_${id}`;
  const user = `${id}:user_${id}`;
  const notifications = `${id}:user_notifications_${id}`;
  // Spawned, not forked: this routine can end while the followers go on, and one that fails does
  // not take the others with it.
  yield* spawn(follow, balance, 'update_coin_transaction', handleBalanceChange);
  yield* spawn(follow, balance, 'update', handleBalanceChange);
  yield* spawn(follow, user, 'active_trades_count_changed', handleTradeActivesChange);
  yield* spawn(follow, user, 'phone_number_status_changed', handlePhoneNumberStatusChange);
  yield* spawn(follow, user, 'basic_doc_status_changed', handleFactsChange);
  yield* spawn(follow, user, 'doc_status_changed', handleFactsChange);
  yield* spawn(follow, user, 'coin_transfers_stopped', handleFactsChange);
  yield* spawn(follow, notifications, 'new', handleNotification);
  // The currency was read once, above: with "btc" the event stays "new-btc" until the logout.
  yield* spawn(follow, notifications, `new-${coin}`, handleNotification);
}

function* follow(channel: string, event: string, callback: (message: never) => unknown) {
  try {
    const release = yield* subscribe({ channel, event, callback: callback as (message: SocketMessage) => unknown });
    yield* take(logUserOut);
    release();
  } catch (error) {
    reportError(error, { event });
  }
}

/** One step of a trade moves several balances, each with a message of its own. */
function* handleBalanceChange({ currency }: SocketMessage<{ currency?: string }>) {
  if (!currency) {
    yield* put(fetchCoinAccounts());
    yield* put(fetchFiatAccountIfApplicable());
  } else if (isFiatCurrencyType(currency)) yield* put(fetchFiatAccountByCurrency({ currency }));
  // Also the NFTs of projects, which no list of coins names.
  else yield* put(fetchCoinAccount({ coinCurrency: currency }));
}

function* handleTradeActivesChange({
  active_trades_count,
}: SocketMessage<Pick<CurrentUserRecord, 'active_trades_count'>>) {
  yield* updateUser({ active_trades_count });
}

type PhoneStatus = Pick<CurrentUserRecord, 'phone_number_status' | 'phone_number_verified'>;

function* handlePhoneNumberStatusChange(message: SocketMessage<PhoneStatus>) {
  const { phone_number_status, phone_number_verified } = message;
  yield* updateUser({ phone_number_status, phone_number_verified });
  // Comes after the update, so the record already holds the new status when the user reads the
  // notice.
  if (phone_number_verified) yield* call(noticeSuccess, translate('phone_verified'));
}

type Facts = Pick<CurrentUserRecord, 'basic_doc_status' | 'doc_status' | 'level' | 'coin_transfers_stopped_until'>;

/** Whatever has changed comes as it stands in the user's record. */
function* handleFactsChange({ channel: _, event: __, ...facts }: SocketMessage<Facts>) {
  // The channel and event were taken out above, since updateUser would spread them into the user's
  // record.
  yield* updateUser(facts);
}
