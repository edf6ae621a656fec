import { createAppStore, reinitializeReducers } from '@/core/store';
import { setToaster } from '@/core/toast';
import * as files from '@/platform/localFile';
import { server } from '@/testing/server';
import { documentWizardFeature, verifyDocumentWizard } from '../documents/wizard';
import {
  fetchDocumentRequirements,
  recapturePhotoData,
  submitBvn,
  submitDocuments,
  uploadIdentity,
  uploadLiveness,
} from './actions';
import { ekycFeature } from './feature';
import { verifyWithEKyc } from './slice';

const uploads = '/api/v1/uploaded_documents';
const card = { value: 'national_id' };
const side = (subStep: number, originalUrl = `https://x/${subStep}.jpg`) =>
  uploadIdentity({ subStep, originalUrl, documentType: card, stepType: 'id', maxStep: 2 });

let notices: unknown[];
beforeEach(() => {
  notices = [];
  setToaster({ show: text => void notices.push(text), hide: () => {} });
  jest.spyOn(files, 'localFile').mockImplementation(async uri => new Blob([uri]));
  jest.spyOn(console, 'error').mockImplementation(() => {}); // failures are reported there
});

function start() {
  const report = (bug: unknown) => {
    throw bug;
  };
  const { appStore } = createAppStore({ features: [ekycFeature, documentWizardFeature], report });
  return { ...appStore, ekyc: () => verifyWithEKyc.select(appStore.getState()) };
}
const settled = () => new Promise(resolve => setTimeout(resolve, 50));

test('a document is ready when each of its sides is there, in whatever order they were taken', () => {
  const { dispatch, ekyc } = start();
  dispatch(side(2));
  expect(ekyc().isReadyForNextStep).toBe(false);
  dispatch(side(1));
  expect(ekyc().isReadyForNextStep).toBe(true);

  dispatch(recapturePhotoData({ documentType: card, subStep: 1 }));
  expect(ekyc().isReadyForNextStep).toBe(false);
  dispatch(side(1, 'https://x/sharper.jpg'));
  expect(ekyc()).toMatchObject({
    isReadyForNextStep: true,
    documents: [
      {
        type: 'id',
        attachments: { id_1: { originalUrl: 'https://x/sharper.jpg' }, id_2: { originalUrl: 'https://x/2.jpg' } },
      },
    ],
  });
});

test('a number that is typed needs at least one field', () => {
  const { dispatch, ekyc } = start();
  dispatch(submitBvn({ docInfo: {}, documentType: 'bvn', stepType: 'id' }));
  expect(ekyc()).toMatchObject({ isReadyForNextStep: false, documents: [{ value: 'bvn' }] });
  dispatch(submitBvn({ docInfo: { bvn: '22200011122' }, documentType: 'bvn', stepType: 'id' }));
  expect(ekyc()).toMatchObject({ isReadyForNextStep: true, documents: [{ docInfo: { bvn: '22200011122' } }] });
});

test('a face counts once all its pictures have arrived; what was lost is said once', async () => {
  const { dispatch, ekyc } = start();
  const face = uploadLiveness({ uriLiveness: ['a', 'b', 'c'], type: 'liveness_detection_face', maxStep: 1 });
  server.isAway();
  dispatch(face);
  await settled();
  expect(ekyc()).toMatchObject({ documentUploadFailed: true, documents: [] });
  expect(notices).toHaveLength(1);

  server.answers(uploads, { attachment_full_url: 'https://x/face.jpg' }, { method: 'POST' });
  dispatch(face);
  await settled();
  expect(ekyc()).toMatchObject({
    documentUploadFailed: false,
    isReadyForNextStep: true,
    documents: [
      {
        attachments: {
          liveness: { photoUrl: 'https://x/face.jpg', frameUrls: ['https://x/face.jpg', 'https://x/face.jpg'] },
        },
      },
    ],
  });
});

test('what the server refuses stays here and is not taken for accepted', async () => {
  const { dispatch, ekyc, getState } = start();
  dispatch(side(1));
  const callback = jest.fn();
  const submission = submitDocuments({ documents: ekyc().documents, callback, isFinalStep: true });
  const path = '/api/v1/documents/upload_documents';
  server.answers(path, { success: false, doc_status: 'uploading' }, { method: 'POST' });
  dispatch(submission);
  dispatch(submission);
  await settled();
  expect(server.requests).toHaveLength(1);
  expect(callback).toHaveBeenLastCalledWith(expect.objectContaining({ success: false }));
  expect(notices).toHaveLength(1);
  expect(ekyc()).toMatchObject({ documentUploadFailed: true, documents: [{ value: 'national_id' }] });

  server.answers(path, { success: true, doc_status: 'awaiting_review' }, { method: 'POST' });
  dispatch(submission);
  await settled();
  expect(ekyc()).toMatchObject({ documentUploadFailed: false, documents: [] });
  expect(verifyDocumentWizard.select(getState()).userDocument?.doc_status).toBe('awaiting_review');
});

test('a country whose documents are not known offers none of the last one', async () => {
  const { dispatch, ekyc } = start();
  const path = '/api/v2/verifications/requirements';
  server.answers(path, { required_documents: [card] });
  dispatch(fetchDocumentRequirements({ countryCode: 'vn' }));
  await settled();
  expect(ekyc().documentRequirements.required_documents).toEqual([card]);

  server.isAway();
  dispatch(fetchDocumentRequirements({ countryCode: 'ng' }));
  await settled();
  expect(ekyc()).toMatchObject({ requirementsMissing: true, documentRequirements: { required_documents: [] } });
});

test('nothing of somebody who left is there for the next one', async () => {
  const { dispatch, ekyc } = start();
  server.answers(uploads, { attachment_full_url: 'https://x/face.jpg' }, { method: 'POST', delay: 20 });
  dispatch(side(1));
  dispatch(uploadLiveness({ uriLiveness: ['a'], type: 'liveness_detection_face', maxStep: 1 }));
  dispatch(reinitializeReducers());
  await settled();
  expect(ekyc().documents).toEqual([]);
});
