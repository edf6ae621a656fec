import type { ApiError, Callback } from '@/core/http';
import { action } from '@/core/store/action';
import type { Article } from './records';

const type = (name: string) => `vantorix/forum/${name}`;

/** The form and its draft are kept until the article has arrived. */
export const submitPost = action<
  Omit<Article, 'country_code'> & { countryCode?: string; callback?: Callback<unknown> }
>(type('SUBMIT_POST'));
export const submitPostSuccess = action(type('SUBMIT_POST_SUCCESS'));
export const submitPostError = action<{ error: ApiError }>(type('SUBMIT_POST_ERROR'));
