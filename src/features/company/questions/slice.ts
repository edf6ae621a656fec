import { defineSlice } from '@/core/store';
import {
  loadFrequentlyAskedQuestions,
  loadFrequentlyAskedQuestionsError,
  loadFrequentlyAskedQuestionsSuccess,
} from './actions';
import type { QuestionRecord } from './records';

/** The questions of the page that asked last: the same for everybody, so a logout leaves them on the screen. */
export const frequentlyAskedQuestions = defineSlice({
  key: 'frequentlyAskedQuestions',
  initial: {
    items: [] as QuestionRecord[],
    /** Whose they are. */
    pageId: null as string | null,
    loading: false,
    error: null as string | null,
  },
  on: on => {
    on(loadFrequentlyAskedQuestions, (_, { pageId }) => ({ items: [], pageId, loading: true, error: null }));
    on(loadFrequentlyAskedQuestionsSuccess, (state, items) => ({ ...state, items, loading: false, error: null }));
    on(loadFrequentlyAskedQuestionsError, (state, { error }) => ({ ...state, loading: false, error }));
  },
});
