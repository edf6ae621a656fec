/*
 * Runs the upload feature in a rendered app against a test server, without the upload screen. Each
 * test sets the server's answer, dispatches one upload, and then checks both the order of the
 * callbacks and the state of the slice.
 */
import { act, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { uploadDocument } from './actions';
import { uploadDocumentFeature } from './feature';
import { uploadDocumentSlice } from './slice';

const path = '/api/v1/uploaded_documents';

/**
 * told collects the callbacks in the order they come. standing is a function so that it reads the
 * store afresh each time.
 */
function start() {
  const { store } = renderApp(<View />, uploadDocumentFeature);
  const told: string[] = [];
  const begin = () =>
    act(() => {
      store.dispatch(
        uploadDocument({
          path,
          data: new FormData(),
          type: 'id_over_paper',
          onSuccess: ({ filename }) => told.push(filename),
          onError: () => told.push('error'),
          onCompleted: () => told.push('end'),
        }),
      );
    });
  return { told, begin, standing: () => uploadDocumentSlice.select(store.getState()) };
}

// Each row holds the server's message, the text expected in the store and whether the instruction
// has expired. The first has the marker within a sentence and gets the translation; the second has
// none and comes through word for word.
test.each([
  ['The time is over (document_uploading_time_has_expired).', /^Time ran out/, true],
  ['The file is broken.', /^The file is broken\.$/, false],
])('a refusal says whether the document has to be made anew: %s', async (message, text, instructionExpired) => {
  server.refuses(path, message, { method: 'POST' });
  const { told, begin, standing } = start();
  begin();
  // Holds right after the dispatch, because the reducer runs before any answer can come.
  expect(standing()).toMatchObject({ uploading: true, error: null });
  await waitFor(() => expect(told).toEqual(['error', 'end']));
  // No more waiting is needed: the error is in the store before the callbacks run. The percentage
  // is back at 0, whatever the ticks had made of it.
  expect(standing()).toEqual({
    uploading: false,
    error: expect.stringMatching(text),
    instructionExpired,
    percentage: 0,
  });
});

test('something moves while people wait, and stops when the document is there', async () => {
  // At 80 to 159 ms a tick, 400 ms leave room for about two to five ticks, 20 to 50 percent: more
  // than 0, and well short of 100.
  server.answers(path, { filename: 'id.jpg' }, { method: 'POST', delay: 400 });
  const { told, begin, standing } = start();
  begin();
  await waitFor(() => expect(standing().percentage).toBeGreaterThan(0));
  expect(standing().percentage).toBeLessThan(100);
  await waitFor(() => expect(told).toEqual(['id.jpg', 'end']));
  // The 100 comes from the success action, not from the ticks.
  expect(standing()).toEqual({ uploading: false, error: null, instructionExpired: false, percentage: 100 });
});
