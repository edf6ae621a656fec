import type { ApiError } from './ApiError';

/** Told how a request went: with its answer, or with what went wrong. */
export type Callback<Answer> = (...outcome: [isDone: true, answer: Answer] | [isDone: false, error: ApiError]) => void;
