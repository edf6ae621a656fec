import { addPage, type Discussion, find, type Held, insertOwn, update } from '@/core/discussions';
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import {
  createSharingError,
  createSharingSuccess,
  likeSuccess,
  loadSharings,
  loadSharingsError,
  loadSharingsSuccess,
  type SharingsOfLesson,
  updateSharingsChange,
} from './actions';
import type { LaeSharing } from './records';

export type HeldSharing = Held<LaeSharing>;

export interface LessonSharings {
  loading: boolean;
  error: ApiError | null;
  sharings: Record<string, HeldSharing>;
  /** In the order in which they are read. */
  sharingIds: number[];
  /** Of the last page that came. */
  meta: PagingMeta;
  createSharingError?: ApiError;
}

export const initialSharingState: LessonSharings = {
  loading: false,
  error: null,
  sharings: {},
  sharingIds: [],
  meta: {},
};

/** By lesson. All are of one kind: lists of the other one go when it is asked for. */
interface Sharings {
  forQuestion?: boolean;
  [lessonId: number]: LessonSharings | undefined;
}

const ofKind = (state: Sharings, forQuestion: boolean): Sharings =>
  state.forQuestion === forQuestion ? state : { forQuestion };

/** Changes a lesson's list, where one is held. */
function change(state: Sharings, lessonId: number, next: (lesson: LessonSharings) => Partial<LessonSharings>) {
  const lesson = state[lessonId];
  return lesson ? { ...state, [lessonId]: { ...lesson, ...next(lesson) } } : state;
}

type Discussed = Discussion<LaeSharing>;

/** The same for the sharings alone. An answer is in place where its question or story is. */
function changeDiscussion(
  state: Sharings,
  sharing: LaeSharing,
  next: (held: Discussed, isWhole: boolean) => Discussed,
) {
  const { forQuestion } = state;
  if (!sharing.parent_id && (sharing.is_question ?? forQuestion) !== forQuestion) return state;
  return change(state, sharing.mlm_lesson_id, ({ sharings, sharingIds, meta }) => {
    const { entries, ids } = next({ entries: sharings, ids: sharingIds }, !meta.next_page);
    const total_items = (meta.total_items ?? 0) + ids.length - sharingIds.length;
    return { sharings: entries, sharingIds: ids, meta: { ...meta, total_items } };
  });
}

export const laeSharings = defineSlice<Sharings>({
  key: 'laeSharings',
  initial: {},
  on: on => {
    on(loadSharings, (state, { lessonId, forQuestion }) => {
      const kept = ofKind(state, forQuestion);
      return { ...kept, [lessonId]: { ...(kept[lessonId] ?? initialSharingState), loading: true, error: null } };
    });
    on(loadSharingsSuccess, (state, { lessonId, forQuestion, lae_sharings, meta }) => {
      const kept = ofKind(state, forQuestion);
      const lesson = kept[lessonId] ?? initialSharingState;
      const own = lae_sharings.filter(({ mlm_lesson_id }) => String(mlm_lesson_id) === String(lessonId));
      const { entries, ids } = addPage({ entries: lesson.sharings, ids: lesson.sharingIds }, own);
      const read = { sharings: entries, sharingIds: ids, meta, loading: false, error: null };
      return { ...kept, [lessonId]: { ...lesson, ...read } };
    });
    on(loadSharingsError, (state, { lessonId, error }) => change(state, lessonId, () => ({ loading: false, error })));

    on(createSharingSuccess, (state, sharing: LaeSharing) => {
      const next = changeDiscussion(state, sharing, held => insertOwn(held, sharing));
      return sharing.parent_id ? next : change(next, sharing.mlm_lesson_id, () => ({ createSharingError: undefined }));
    });
    on(createSharingError, (state, { lessonId, error }) =>
      change(state, lessonId, () => ({ createSharingError: error })),
    );

    on(updateSharingsChange, (state, { sharing }) =>
      changeDiscussion(state, sharing, (held, isWhole) => {
        const liked = find(held, sharing)?.liked;
        return update(held, { ...sharing, liked }, { isWhole });
      }),
    );
    on(likeSuccess, (state, { sharing }) =>
      changeDiscussion(state, sharing, held => {
        const known = find(held, sharing);
        if (!known || known.liked) return held;
        // The news of the new count can come before the answer to the like.
        const like_counts = Math.max(known.like_counts, sharing.like_counts + 1);
        return update(held, { ...known, liked: true, like_counts }, { isWhole: true });
      }),
    );
  },
  // What the user likes and what waits to be read is their own.
  resetAtLogout: true,
});

/** Nothing while the other kind is held. */
export function selectSharings(state: RootState, { lessonId, forQuestion }: SharingsOfLesson) {
  const held = laeSharings.select(state);
  return (held.forQuestion === forQuestion && held[lessonId]) || initialSharingState;
}
