/*
 * Carries the commands of the linked accounts pages to the servers and puts the answers into the
 * slice. Linking and renewing both run through leaveForBank, which obtains the address of the
 * bank's page and opens it; when somebody returns, bringBack hands in the bank's word. Answers
 * about a single account and socket messages end in the same updateClientStatus, so the newest one
 * to arrive wins.
 */
import { call, put, select, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { siteAddress } from '@/core/env/siteAddress';
import { failureOf, get, postOnce, putOnce, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { buildLocation } from '@/navigation';
import { openURL } from '@/platform/openURL';
import type { ConsentRequest, P2pBankingClient } from '../records';
import {
  addP2pBankingClient,
  bringBackConsent,
  deleteP2pBankingClient,
  deleteP2pBankingClientError,
  deleteP2pBankingClientSuccess,
  fetchP2pBankingClients,
  fetchP2pBankingClientsError,
  fetchP2pBankingClientsSuccess,
  leftForBank,
  reverifyP2pBankingClient,
  subscribeAccountStatusChange,
  unsubscribeAccountStatusChange,
  updateClientStatus,
} from './actions';
import { p2pBankingClientsSlice } from './slice';

const PATH = '/api/v1/p2p_banking_clients';

/**
 * A newer load replaces one that is still running. The commands use takeLeading instead, so a
 * second press during a request is dropped and doesn't link, renew or remove twice.
 */
export const watchP2pBankingClients = untilLogout(function* () {
  yield* takeLatest(fetchP2pBankingClients, endsRefresh(load));
  yield* takeLeading(addP2pBankingClient, add);
  yield* takeLeading(reverifyP2pBankingClient, renew);
  yield* takeLeading(bringBackConsent, bringBack);
  yield* takeLeading(deleteP2pBankingClient, remove);
  yield* takeEvery(subscribeAccountStatusChange, follow);
});

function* load() {
  try {
    yield* put(fetchP2pBankingClientsSuccess({ clients: yield* call(get<P2pBankingClient[]>, PATH) }));
  } catch (error) {
    failureOf(error); // a bug is reported; of the rest there is nothing to say but that it did not work
    yield* put(fetchP2pBankingClientsError({ error: translate('fetching_data_error') }));
  }
}

const add = ({ payload: { bank_name } }: ActionOf<typeof addP2pBankingClient>) =>
  leaveForBank(return_url => postOnce<ConsentRequest>(PATH, { bank_name, return_url }));

const renew = ({ payload: id }: ActionOf<typeof reverifyP2pBankingClient>) =>
  leaveForBank(return_url => putOnce<ConsentRequest>(`${PATH}/${segment(id)}/reverify`, { return_url }));

/** The bank asks on its own page, which takes the place of ours, and leads back here. */
function* leaveForBank(ask: (returnUrl: string) => Generator<unknown, ConsentRequest>) {
  // Taken before the request, since it has to remember the page from which the command was given.
  const isStillHere = stayedHere();
  try {
    const { pathname } = buildLocation({ type: 'root.p2pBanking', payload: {}, meta: { query: {} } });
    // The address of the bank's page is split off here, so the store keeps only the account
    // itself.
    const { consent_url, ...client } = yield* ask(siteAddress() + pathname);
    // Stored before the bank opens, because '_self' replaces this page.
    yield* put(updateClientStatus(client));
    if (isStillHere()) yield* call(() => openURL(consent_url, '_self'));
  } catch (error) {
    yield* tell(error);
  } finally {
    // Runs after a failure as well; otherwise isWorking would stay true and the buttons would go
    // on spinning.
    yield* put(leftForBank());
  }
}

function* bringBack({ payload: { id, state } }: ActionOf<typeof bringBackConsent>) {
  try {
    // The answer is the account with its new standing, which replaces the one in the store or adds
    // it if the list hasn't arrived yet.
    yield* put(updateClientStatus(yield* putOnce<P2pBankingClient>(`${PATH}/${segment(id)}/consent`, { state })));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}

function* remove({ payload: id }: ActionOf<typeof deleteP2pBankingClient>) {
  const isStillHere = stayedHere();
  // Read before the request: the success action drops the account from the slice, and the notice
  // afterwards still needs to know whether its consent held.
  const { clients } = yield* select(p2pBankingClientsSlice.select);
  try {
    yield* postOnce(`${PATH}/${segment(id)}/remove`, {});
  } catch (error) {
    yield* tell(error);
    // Ends the busy state and returns, so that neither the notice of success nor the way to the
    // list follows a refusal.
    return yield* put(deleteP2pBankingClientError());
  }
  yield* put(deleteP2pBankingClientSuccess({ deletingClientId: id }));
  // Of one that was never linked, or no longer, the bank has told nothing that could end now.
  if (clients[id]?.otp_activated) noticeSuccess(translate('auto_bank_accounts_notice_deleting_success'));
  // The address of a removed account has nothing left to show, so this leads to the list, unless
  // somebody has already gone elsewhere.
  if (isStillHere()) yield* put(stateGo({ type: 'root.p2pBanking' }));
}

function* tell(error: unknown) {
  const { message, status } = failureOf(error);
  noticeError(message);
  // It was removed in another window.
  if (status === 404) yield* put(fetchP2pBankingClients());
}

/**
 * Listens on the user's own channel until the unsubscribe action; the user id is read once, when
 * listening begins.
 */
function* follow() {
  const channel = `p2p-banking-client-${yield* select(selectUserId)}-status`;
  yield* hearUntil(unsubscribeAccountStatusChange, { channel, event: 'update', callback: handleStatusChangeEvent });
}

function* handleStatusChangeEvent({
  p2p_banking_client: client,
}: SocketMessage<{ p2p_banking_client: P2pBankingClient }>) {
  const { clients } = yield* select(p2pBankingClientsSlice.select);
  // Must be compared before the update below overwrites the stored status. From "verifying" to
  // "verified" is news, the same message again is not, and an account not in the store counts as
  // news whatever its status.
  const isNews = clients[client.id]?.status !== client.status;
  const { bank_name: bankName, bank_account_number: last4DigitAccountNumber, status_explanation } = client;
  // A verified account without a holding consent is stored silently, since nothing was gained.
  if (isNews && client.status === 'verified' && client.otp_activated)
    noticeSuccess(translate('auto_bank_accounts_notice_verify_success', { bankName, last4DigitAccountNumber }));
  if (isNews && client.status === 'verify_failed')
    noticeError(
      translate('auto_bank_accounts_notice_verify_failed', { bankName, statusExplanation: status_explanation ?? '' }),
    );
  yield* put(updateClientStatus(client));
}
