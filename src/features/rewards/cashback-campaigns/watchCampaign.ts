/*
 * Builds the saga that answers a campaign's load requests and, from subscribe to unsubscribe,
 * passes socket updates on to the slice. The request and the channel's name differ between
 * campaigns, so they come in as generators.
 */
import { fork, join, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { failureOf } from '@/core/http';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import type { CampaignActions } from './campaignActions';
import type { CashbackCampaign } from './records';

interface Options extends CampaignActions {
  ask(): Generator<unknown, CashbackCampaign | null>;
  channelOf(id: number): Generator<unknown, string>;
}

export const watchCampaign = ({ load, update, ask, channelOf }: Options) =>
  function* () {
    // A newer request cancels the one under way, so a late answer can't overwrite a newer one.
    yield* takeLatest(load.request, function* () {
      try {
        yield* put(load.requestSuccess(yield* ask()));
      } catch (error) {
        yield* put(load.requestError({ error: failureOf(error) }));
      }
    });
    yield* takeEvery(update.subscribe, function* ({ payload: { id } }: ActionOf<typeof update.subscribe>) {
      // Forked, so that the request below goes out while listening goes on; a plain call would
      // hold it back until listening ends.
      const hearing = yield* fork(hearUntil<CashbackCampaign>, update.unsubscribe.type, {
        channel: yield* channelOf(id),
        event: 'update',
        *callback(campaign: SocketMessage<CashbackCampaign>) {
          yield* put(update.updateCampaign(campaign));
        },
      });
      yield* put(load.request()); // less may have been left before we listened
      yield* join(hearing);
    });
  };
