/*
 * Keeps the taken face pictures, has the last one checked for darkness and dispatches the
 * addresses of all of them in one upload. A dark last picture stops at `doubt`; `send` then passes
 * on the same frames without another look, and can also repeat an upload that failed. Replacing or
 * clearing `frames`, or unmounting, runs the effect's cleanup, which forgets the files.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { forgetFile } from '@/platform/filePicker';
import type { TakenPicture } from '@/platform/pictureCameraRecord';
import { lookAtPicture } from '@/platform/pictures';
import { uploadLiveness } from '../../actions';
import { verifyWithEKyc } from '../../slice';

/** Sends the pictures of a face. They are kept until they have arrived, and no longer than this screen. */
export function useSendFace(type: string) {
  const dispatch = useDispatch();
  const { documentUploadFailed } = useSelector(verifyWithEKyc.select);
  const [frames, setFrames] = useState<TakenPicture[]>();
  const [doubt, setDoubt] = useState<string>();
  // `documentUploadFailed` comes from the shared store, so a failure counts here only after this
  // hook has sent something.
  const [isSent, setSent] = useState(false);
  useEffect(() => frames && (() => frames.forEach(forgetFile)), [frames]);

  const sendThese = (taken: TakenPicture[]) => {
    setDoubt(undefined);
    setSent(true);
    dispatch(uploadLiveness({ uriLiveness: taken.map(({ address }) => address), type, maxStep: 1 }));
  };
  return {
    hasFrames: frames !== undefined,
    /** Why the pictures have not been sent yet. */
    doubt,
    hasFailed: isSent && documentUploadFailed,
    async take(taken: TakenPicture[]) {
      setFrames(taken);
      const last = taken.at(-1);
      const facts = last && (await lookAtPicture(last));
      if (facts?.isDark) setDoubt(translate('ekyc_face_too_dark'));
      else sendThese(taken);
    },
    send: () => frames && sendThese(frames),
    forget() {
      setFrames(undefined);
      setDoubt(undefined);
      setSent(false);
    },
  };
}
