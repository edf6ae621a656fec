/*
 * Uploads a picture as an attachment and, from that upload's callback, records the returned url as
 * one side of the document. `wanted` ties the two steps together: it holds the address sent last,
 * and `drop` clears it.
 */
import { useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { TakenPicture } from '@/platform/pictureCameraRecord';
import type { RequiredDocument } from '../../../records';
import { uploadAttachment, uploadIdentity } from '../../actions';
import { verifyWithEKyc } from '../../slice';
import { countSides } from './sides';

interface Side {
  document: RequiredDocument;
  subStep: number;
  stepType: string;
}

/** Sends the picture of a side. One that doesn't arrive can be sent again. */
export function useSendSide({ document, subStep, stepType }: Side) {
  const dispatch = useDispatch();
  const { attachmentUploadError } = useSelector(verifyWithEKyc.select);
  // Success doesn't reset this; `EkycIdentity` keys the camera by `subStep`, so the next side
  // starts with fresh state.
  const [isSent, setSent] = useState(false);
  const wanted = useRef<string>(undefined);
  return {
    isSending: isSent && !attachmentUploadError,
    /** The picture no longer counts, even if it arrives. */
    drop() {
      setSent(false);
      wanted.current = undefined;
    },
    send({ address }: TakenPicture) {
      setSent(true);
      wanted.current = address;
      const side = { subStep, documentType: document, stepType, maxStep: countSides(document) };
      dispatch(
        uploadAttachment({
          uri: address,
          type: 'id_image',
          prefix: 'id',
          name: `${document.value}_${subStep}.jpg`,
          // Compared on arrival: a ref shows the callback the present value, where state would
          // show the one from when it was sent.
          callback: ({ url }) => wanted.current === address && dispatch(uploadIdentity({ ...side, originalUrl: url })),
        }),
      );
    },
  };
}
