/*
 * Gathers what the user has provided, step by step, into the list of documents in the store, and
 * works out whether the next step may open. Pictures of identity documents arrive here already
 * uploaded, while liveness frames are uploaded first. Both then go through `updateDocuments`,
 * which takes the test for "is it there" as a parameter; the BVN has no pictures and sets the
 * store directly.
 */
import { all, call, put, select } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import type { ActionOf } from '@/core/store';
import type { EkycAttachments, EkycDocumentEntry } from '../../records';
import {
  setDocuments,
  type submitBvn,
  uploadDocumentError,
  type uploadIdentity,
  type uploadLiveness,
} from '../actions';
import { withEntry } from '../collected';
import type { IsTaken } from '../records';
import { verifyWithEKyc } from '../slice';
import { callUploadAttachment } from './attachments';

/**
 * An entry without an address counts as missing, so a side whose upload gave an empty one keeps
 * the step closed.
 */
const isSideTaken: IsTaken = (attachments, side) => Boolean(attachments[`id_${side}`]?.originalUrl);
/**
 * Ignores the step number: one photo of the face answers for all steps.
 */
const isFaceTaken: IsTaken = ({ liveness }) => Boolean(liveness?.photoUrl);

export function* handleUploadIdentity({ payload }: ActionOf<typeof uploadIdentity>) {
  const { subStep, originalUrl, documentType, stepType, maxStep } = payload;
  // Side 1 is kept as `id_1` and side 2 as `id_2`, the same keys that `isSideTaken` looks up.
  const attachments: EkycAttachments = { [`id_${subStep}`]: { originalUrl } };
  yield* updateDocuments({ type: stepType, value: documentType.value, attachments }, isSideTaken, maxStep);
}

export function* handleUploadLiveness({ payload }: ActionOf<typeof uploadLiveness>) {
  const { uriLiveness, type, maxStep } = payload;
  try {
    // The frames go out side by side, but the addresses come back in the order of `uriLiveness`,
    // whichever arrives first. The next line depends on that.
    const urls = yield* all(uriLiveness.map((uri, place) => call(uploadFrame, uri, place)));
    // The last frame is the photo and those before it are the frames: of three addresses a, b and
    // c, the photo is c and the frames are a and b. With no frames the photo is empty, which
    // `isFaceTaken` reads as not taken.
    const liveness = { photoUrl: urls.at(-1) ?? '', frameUrls: urls.slice(0, -1) };
    yield* updateDocuments({ type, value: type, attachments: { liveness } }, isFaceTaken, maxStep);
  } catch (error) {
    reportError(error, { feat: 'vantorix_ekyc' });
    // The documents are left as they were, so a partly uploaded set never enters the store.
    yield* put(uploadDocumentError(true));
  }
}

/** Throws when it doesn't arrive, which also ends the other frames: one broken line is told once. */
function* uploadFrame(uri: string, place: number) {
  const answer = yield* callUploadAttachment({
    uri,
    name: `photo_${place}.jpg`,
    prefix: 'liveness',
    type: 'face_image',
  });
  // `callUploadAttachment` returns nothing on failure instead of throwing, so the failure is
  // turned back into an error here. An answer without an address is treated the same way.
  if (!answer?.attachment_full_url) throw new Error(`Frame ${place} did not arrive`);
  return answer.attachment_full_url;
}

/**
 * Ready as soon as `docInfo` has any key at all; the values are not looked at.
 */
export function* handleSubmitBvn({ payload: { docInfo, documentType, stepType } }: ActionOf<typeof submitBvn>) {
  const { documents } = yield* select(verifyWithEKyc.select);
  yield* put(
    setDocuments({
      documents: withEntry(documents, { type: stepType, value: documentType, docInfo }),
      isReadyForNextStep: Object.keys(docInfo).length > 0,
    }),
  );
}

/** Adds pictures to their document, which is ready once the pictures of all its steps are there. */
function* updateDocuments(entry: EkycDocumentEntry, isTaken: IsTaken, maxStep: number) {
  // The store is read only now, after any uploads, so the entry is added to the documents as they
  // stand at this moment and not as they stood when the upload began.
  const documents = withEntry((yield* select(verifyWithEKyc.select)).documents, entry);
  const { attachments = {} } = documents.find(({ value }) => value === entry.value) ?? {};
  // A `maxStep` of 2 gives the steps 1 and 2, so a document with only `id_1` is not ready. With 0
  // there are no steps to test and `every` answers true.
  const steps = Array.from({ length: maxStep }, (_, place) => place + 1);
  yield* put(setDocuments({ documents, isReadyForNextStep: steps.every(step => isTaken(attachments, step)) }));
}
