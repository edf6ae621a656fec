import { buffers } from 'redux-saga';
import { actionChannel, call, put, select, take } from 'typed-redux-saga';
import { gtmTracker } from '@/core/analytics';
import { cacheFlashMessage } from '@/core/flash';
import { tellOnNextPage } from '@/core/flash/tellOnNextPage';
import { ApiError, failureOf, outcomeOf, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import { selectUserId } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { investmentDetails } from '../../details/slice';
import type { InvestmentRecord } from '../../records';
import { isUnderWay } from '../../standing';
import { createInvestment } from './actions';
import { type KeptInvestment, pendingInvestmentStore as store } from './pendingInvestmentStore';

export function* watchInvestmentCreateProceed() {
  // Who goes back while one is being opened may confirm another: it has its turn.
  const confirmed = yield* actionChannel(createInvestment, buffers.sliding(1));
  while (true) yield* call(handleCreateInvestment, yield* take(confirmed));
}

function* handleCreateInvestment({ payload: { baseCoin } }: ActionOf<typeof createInvestment>) {
  const found = yield* call(store.getInvestment);
  if (!found || found.stage === 'refused') return;
  // It stays with whoever is signed in now, even if their session ends before the answer comes.
  const kept = { ...found, owner: yield* select(selectUserId) };
  const isStillHere = stayedHere();
  try {
    const { ref } = yield* openOnce(kept);
    const isLast = yield* call(store.cleanUp, kept);
    gtmTracker.addEvent('createInvestment', { category: 'investment' });
    const text = translate('investment_created_successfully');
    if (!isLast || !isStillHere()) return noticeSuccess(text);
    tellOnNextPage(text, state => {
      const { investment } = investmentDetails.select(state);
      return investment?.ref !== ref || isUnderWay(investment);
    });
    yield* put(stateGo({ type: 'root.investmentDetails', payload: { ref } }));
  } catch (error) {
    // The session has ended. The login leads back here, and then it goes on.
    if (error instanceof ApiError && error.status === 401)
      return void (yield* call(store.moveTo, kept, 'confirmed' as const));
    const isLast = yield* call(store.moveTo, kept, 'refused' as const);
    const { message } = failureOf(error, 'other_something_went_wrong');
    if (!isLast || !isStillHere()) return noticeError(message);
    cacheFlashMessage({ type: 'danger', text: message });
    store.goBack({ coin: baseCoin });
  }
}

/** What was sent before the page was loaded anew is asked after, and never sent again. */
function* openOnce(kept: KeptInvestment): Generator<unknown, InvestmentRecord> {
  if (kept.stage === 'confirmed') {
    yield* call(store.moveTo, kept, 'sent' as const);
    return yield* postOnce<InvestmentRecord>('/api/v1/investments', kept.investment, kept.requestKey);
  }
  const opened = yield* outcomeOf<InvestmentRecord>(kept.requestKey);
  if (!opened) throw new ApiError(translate('invest_not_started'));
  return opened;
}
