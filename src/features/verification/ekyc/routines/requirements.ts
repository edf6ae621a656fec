/*
 * Loads the countries a user can choose and the documents that the chosen one requires, and saves
 * a change of country. Both loaders put their answer into the store, or raise requirementsMissed
 * when it doesn't come. Saving a country leaves the store alone and tells the caller through
 * callbacks instead.
 */
import { call, put } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import {
  type fetchDocumentRequirements,
  requirementsMissed,
  setAvailableCountryCodes,
  setDocumentRequirements,
  type updateCountryCode,
} from '../actions';
import type { DocumentRequirements } from '../records';

export function* handleFetchAvailableCountryCodes() {
  try {
    const { country_codes } = yield* call(get<{ country_codes: string[] }>, '/api/v2/verifications/countries');
    yield* put(setAvailableCountryCodes(country_codes));
  } catch (error) {
    reportError(error);
    yield* put(requirementsMissed());
  }
}

export function* handleFetchDocumentRequirements({ payload }: ActionOf<typeof fetchDocumentRequirements>) {
  // What the last country asked for is nothing to choose from in this one.
  yield* put(setDocumentRequirements({ required_documents: [] }));
  try {
    const query = { country_code: payload.countryCode };
    const requirements = yield* call(get<DocumentRequirements>, '/api/v2/verifications/requirements', query);
    yield* put(setDocumentRequirements(requirements));
  } catch (error) {
    reportError(error);
    // The list was emptied above and stays empty now. This flag is what tells "didn't come" from
    // "nothing required"; the next fetch action clears it in the slice.
    yield* put(requirementsMissed());
  }
}

export function* handleUpdateCountryCode({ payload }: ActionOf<typeof updateCountryCode>) {
  try {
    yield* call(post, '/api/v2/verifications/update_country', { country_code: payload.countryCode });
    payload.callback?.();
  } catch (error) {
    reportError(error);
    payload.onError?.();
    // Unlike the loaders, this one also shows the message to the user, after the caller's onError
    // has run.
    yield* call(noticeError, failureOf(error).message);
  }
}
