/*
 * Both tests render the identity flow with a real store and press through it by the words and
 * buttons a user sees. The first goes through the embedded flow with canned server answers: start,
 * country, choice of document, back, verified, out. The second renders the entry alone and changes
 * the user's status under it. The user is put into the store only after rendering, so the screens
 * have to follow the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { selectPageTitle } from '@/core/env';
import { pageTitleSlice } from '@/core/env/pageTitle';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { EkycEntry, VantorixEkyc } from '..';
// Loaded before a test begins to wait for them.
import '../provider/AccountVerifyWithEKyc';
import './EkycEntry';
import './PhoneFlow';
import './VantorixEkyc';

/**
 * Later dispatches spread this user and change doc_status alone, so the id stays 6 and the change
 * reads as news about the same person.
 */
const hoa = { id: 6, username: 'hoa', doc_country: 'vn', doc_status: 'empty', using_vantorix_ekyc: true };

test('inside another feature the flow has its own way back, leaves the title alone and tells when it is done', async () => {
  server.answers('/api/v1/users/allow_app_version', { verify_doc: '1.0.0' });
  server.answers('/api/v1/users/document', {
    user_document: { doc_status: 'empty', document_statuses: { id: 'empty', liveness_detection_face: 'empty' } },
  });
  // The test never picks a country: Continue becomes pressable with "vn", the only code offered
  // here and also the user's doc_country.
  server.answers('/api/v2/verifications/countries', { country_codes: ['vn'] });
  server.answers('/api/v2/verifications/requirements', {
    required_documents: [{ value: 'national_id', label: 'ID card', sides: 2 }],
  });
  server.answers('/api/v2/verifications/update_country', true, { method: 'POST' });
  const onAccountVerified = jest.fn();
  const { store } = renderApp(<VantorixEkyc onAccountVerified={onAccountVerified} />, sessionFeature, {
    slices: [pageTitleSlice],
  });
  act(() => void store.dispatch(setCurrentUser(hoa)));

  fireEvent.press(await screen.findByRole('button', { name: 'Verify now' }));
  // Only once the countries are there can one be chosen.
  fireEvent.press(await screen.findByRole('button', { name: 'Continue', disabled: false }));
  expect(await screen.findByRole('button', { name: 'ID card' })).toBeOnTheScreen();
  // Read on the second screen after the start, so a title set by an earlier screen would show up
  // too.
  expect(selectPageTitle(store.getState())).toBe('');
  const back = () => fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  back();
  expect(await screen.findByText('Which country is your ID from?')).toBeOnTheScreen();

  // Exactly one call also proves that the earlier "empty" status didn't trigger it. Nothing waits
  // here, so the callback has to run within this act.
  act(() => void store.dispatch(setCurrentUser({ ...hoa, doc_status: 'verified' })));
  expect(onAccountVerified).toHaveBeenCalledTimes(1);
  back();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Back' })).not.toBeOnTheScreen());
});

test.each([
  ['awaiting_review', "We're checking your documents"],
  ['permanently_rejected', "We couldn't accept your documents"],
])('in the middle of a trade nobody is asked for documents that are %s', async (doc_status, words) => {
  const { store } = renderApp(<EkycEntry />, sessionFeature, { slices: [pageTitleSlice] });
  act(() => void store.dispatch(setCurrentUser(hoa)));
  expect(await screen.findByRole('button', { name: 'Verify now' })).toBeOnTheScreen();
  // The entry stays mounted while the status changes. The words are looked up without waiting, so
  // the new status must show in the same update, and the button seen above must be gone with it.
  act(() => void store.dispatch(setCurrentUser({ ...hoa, doc_status })));
  expect(screen.getByText(words)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Verify now' })).toBeNull();
});
