import { newRequestKey } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { promptForLogin, selectIsLoggedIn, selectUserId, setAfterLoginState } from '@/core/session';
import { getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from '@/core/storage';
import { dispatchAction, getState } from '@/core/store';
import type { PendingInvestment } from '../../records';

const KEY = 'pendingInvestment';
const HALF_AN_HOUR = 1_800_000;

/**
 * "confirmed": nobody has been asked for it yet. "sent": the exchange has, and may have opened it. "refused": it fills
 * the form again, and only another press sends it.
 */
type Stage = 'confirmed' | 'sent' | 'refused';

export interface KeptInvestment {
  investment: PendingInvestment;
  /** With it the exchange opens the investment once, however often it is asked. */
  requestKey: string;
  stage: Stage;
  /** Nobody, for what a stranger has confirmed. */
  owner?: number;
}

const keep = (kept: KeptInvestment) => setAsyncStorageItem(KEY, kept, { TTL: HALF_AN_HOUR });

const isStillKept = async ({ requestKey }: KeptInvestment) =>
  (await getAsyncStorageItem<KeptInvestment>(KEY))?.requestKey === requestKey;

const isSame = (a: PendingInvestment, b: PendingInvestment) =>
  a.baseCoin === b.baseCoin && a.counterAmount === b.counterAmount && a.marginLeverage === b.marginLeverage;

/**
 * The investment that the user has confirmed, until it is opened. It lies on the device: the mail with the login link
 * opens a new page.
 */
export const pendingInvestmentStore = {
  /** Keeps it and moves on: a stranger logs in first, and then it goes on without another press. */
  async prepare(investment: PendingInvestment) {
    const before = await pendingInvestmentStore.getInvestment();
    // Somebody went back while the exchange was opening it, and pressed again: that is still the same investment.
    if (before?.stage !== 'sent' || !isSame(before.investment, investment))
      await keep({ investment, requestKey: newRequestKey(), stage: 'confirmed', owner: selectUserId(getState()) });

    const type = 'root.investmentCreateProceed';
    const query = { coin: investment.baseCoin };
    if (selectIsLoggedIn(getState())) return void dispatchAction(stateGo({ type, query }));
    setAfterLoginState({ type, query });
    promptForLogin();
  },

  /** What is kept for whoever uses the app now. */
  async getInvestment(): Promise<KeptInvestment | undefined> {
    const kept = await getAsyncStorageItem<KeptInvestment>(KEY);
    return kept?.owner === undefined || kept.owner === selectUserId(getState()) ? kept : undefined;
  },

  /** Says whether it is still this one: another that was confirmed meanwhile stays as it is. */
  async moveTo(kept: KeptInvestment, stage: Stage) {
    const isKept = await isStillKept(kept);
    if (isKept) await keep({ ...kept, stage });
    return isKept;
  },

  /** It is opened. Says whether it was still this one. */
  async cleanUp(kept: KeptInvestment) {
    const isKept = await isStillKept(kept);
    if (isKept) await removeAsyncStorageItem(KEY);
    return isKept;
  },

  goBack: (payload: { coin: string }) => void dispatchAction(stateGo({ type: 'root.investmentCreate', payload })),
};
