import { call, put, select, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import type { PageModule } from '@/core/location/records';
import { defineSlice, type Feature, type RootState, untilLogout } from '@/core/store';
import { type Action, action } from '@/core/store/action';

export interface Loading<Answer, Query = unknown> {
  /** What was asked for last: an answer belongs to its question alone. */
  query?: Query;
  data?: Answer;
  isLoading: boolean;
  /** In words for the user. What was loaded before stays beside it. */
  error?: string;
}

interface Asked<Query> {
  query?: Query;
  refreshingScreen?: string;
}

export interface Load<Answer, Query extends object> {
  /** For the page's `features`. */
  feature: Feature;
  select(state: RootState): Loading<Answer, Query>;
  /** Asks, or asks again. The last question counts, whichever answer comes last. */
  ask(asked: Asked<Query>): Action;
  /** For the page's `refresh`: a pull on the phone asks the last question again. */
  refresh: NonNullable<PageModule['refresh']>;
}

/**
 * Declares what a page reads from the server, by its state key and the request's path:
 *
 *     export const signIns = defineLoad<{ sign_ins: SignIn[] }>('signIns', '/api/v1/sign_ins');
 *
 * `useLoad(signIns)` asks when the page is shown and gives what `Loaded` draws. Where there is more to ask than one path,
 * a function of the query takes its place.
 */
export function defineLoad<Answer, Query extends object = object>(
  key: string,
  source: string | ((query: Query) => Promise<Answer>),
): Load<Answer, Query> {
  const type = (name: string) => `vantorix/load/${key}/${name}`;
  const ask = action<Asked<Query>>(type('ASK'));
  const succeeded = action<Answer>(type('SUCCEEDED'));
  const failed = action<string>(type('FAILED'));

  const slice = defineSlice<Loading<Answer, Query>>({
    key,
    initial: { isLoading: false },
    on: on => {
      on(ask, (state, { query = state.query }) => {
        const data = isSameQuestion(query, state.query) ? state.data : undefined;
        return { query, data, isLoading: true };
      });
      on(succeeded, ({ query }, data) => ({ query, data, isLoading: false }));
      on(failed, (state, error) => ({ ...state, isLoading: false, error }));
    },
    resetAtLogout: true,
  });

  const request = (query?: Query) =>
    typeof source === 'string' ? get<Answer>(source, query as Record<string, string>) : source(query ?? ({} as Query));

  function* load() {
    const { query } = yield* select(slice.select);
    try {
      yield* put(succeeded(yield* call(request, query)));
    } catch (error) {
      yield* put(failed(failureOf(error).message));
    }
  }

  return {
    feature: {
      slices: [slice],
      routines: {
        [key]: untilLogout(function* () {
          yield* takeLatest(ask, endsRefresh(load));
        }),
      },
    },
    select: slice.select,
    ask,
    refresh: (_, refreshingScreen) => ask({ refreshingScreen }),
  };
}

export const isSameQuestion = (one?: object, other?: object) => JSON.stringify(one) === JSON.stringify(other);
