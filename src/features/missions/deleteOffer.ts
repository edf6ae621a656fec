import { call } from 'typed-redux-saga';
import { askUntilAnswered, deleteRequest, failureOf, get, mayHaveBeenDone, segment } from '@/core/http';

const isGone = (error: unknown) => failureOf(error).status === 404;

/** Frees what was locked for it. Where the answer got lost, or another tab was quicker, an offer that is gone is deleted. */
export function* deleteOffer(id: number | string) {
  const path = `/api/v1/my_mission_offers/${segment(id)}`;
  const isDeleted = () =>
    askUntilAnswered(function* () {
      try {
        yield* call(get, `${path}/edit`);
        return false;
      } catch (error) {
        if (isGone(error)) return true;
        throw error;
      }
    });
  try {
    yield* call(deleteRequest, path);
  } catch (error) {
    if (isGone(error) || (mayHaveBeenDone(error) && (yield* isDeleted()))) return;
    throw error;
  }
}
