/*
 * Sends a picture to the server as a form and tells the user when that fails. The action's handler
 * merely passes its payload on; the sending is a saga of its own so that others can call it and
 * wait for the answer.
 */
import { call, put } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import type { UploadAnswer } from '@/core/file-upload/records';
import { failureOf, upload } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { localFile } from '@/platform/localFile';
import { type uploadAttachment, uploadAttachmentError } from '../actions';
import type { AttachmentUpload } from '../records';
import { EKYC_UPLOAD_TYPES } from '../uploadTypes';

export function* handleUploadAttachment({ payload }: ActionOf<typeof uploadAttachment>) {
  yield* callUploadAttachment(payload);
}

/** Sends one picture. Gives back the server's answer, or nothing when it didn't arrive: that was said by then. */
export function* callUploadAttachment({ uri, type, name, prefix, callback, ...fields }: AttachmentUpload) {
  // The type picks the endpoint, the content type and whether the failure also goes to the store.
  // An unknown type is sent as `default`.
  const { api, contentType, needShowError } = EKYC_UPLOAD_TYPES[type] ?? EKYC_UPLOAD_TYPES.default;
  try {
    // The prefix `liveness` and the name `photo_0.jpg` give `liveness_photo_0.jpg`.
    const fileName = `${prefix}_${name}`;
    const form = new FormData();
    form.append('file', yield* call(localFile, uri, contentType, fileName), fileName);
    // Any property not named in the parameters lands in the form as text, so one that is present
    // but `undefined` is sent as the word "undefined".
    for (const [field, value] of Object.entries(fields)) form.append(field, String(value));
    const answer = yield* call(upload<UploadAnswer>, api, form);
    // An answer without an address still calls back, with an empty string. An error thrown by the
    // callback would be handled as a failed upload.
    callback?.({ url: answer.attachment_full_url ?? '' });
    return answer;
  } catch (error) {
    // The error ends here and the saga returns `undefined`, so a caller has to look at the answer
    // and can't rely on an exception.
    reportError(error, { feat: 'vantorix_ekyc' });
    yield* call(noticeError, translate('mde_cannot_process_file'));
    if (needShowError) yield* put(uploadAttachmentError({ error: failureOf(error).message }));
  }
}
