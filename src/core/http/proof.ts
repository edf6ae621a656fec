import type { ApiError } from './ApiError';

/** Sends the refused request again, with more headers. */
type SendAgain = (headers: Record<string, string>) => Promise<unknown>;

/**
 * Some commands need a code: money goes to somebody else with them. Who asks the user for it stands above this layer, and
 * connects itself here. It gives the answer of the request that brought the right one.
 */
export const proof: {
  ask?: (refusal: ApiError, send: SendAgain) => Promise<unknown>;
  /** The question stands there: what was pressed waits for its user, not for the line. */
  isAsking?: boolean;
} = {};
