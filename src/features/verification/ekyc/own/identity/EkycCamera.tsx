import { useEffect, useState } from 'react';
import { useOwnWayBack } from '@/navigation';
import { forgetFile } from '@/platform/filePicker';
import type { TakenPicture } from '@/platform/pictureCameraRecord';
import type { RequiredDocument } from '../../../records';
import { CameraAccess } from '../CameraAccess';
import { type Tracked, withTrackingConversion } from '../withTrackingConversion';
import { PicturePreview } from './PicturePreview';
import { sideOf } from './sides';
import { useSendSide } from './useSendSide';
import { Viewfinder } from './Viewfinder';

interface Props {
  document: RequiredDocument;
  /** 1 is the front. */
  subStep: number;
  stepType: string;
  onBack?(): void;
}

function SideCamera({ document, subStep, stepType, onBack, trackActionOnPage }: Props & Tracked) {
  const [picture, setPicture] = useState<TakenPicture>();
  const { send, drop, isSending } = useSendSide({ document, subStep, stepType });
  const { description, name } = sideOf(document, subStep);
  // Nobody else who uses this device finds the picture of a document on it.
  useEffect(() => picture && (() => forgetFile(picture)), [picture]);
  const takeAgain = () => {
    trackActionOnPage('retake');
    drop();
    setPicture(undefined);
  };
  useOwnWayBack(picture ? takeAgain : onBack);

  if (!picture)
    return (
      <CameraAccess>
        {onFail => <Viewfinder description={description} side={name} onTaken={setPicture} onFail={onFail} />}
      </CameraAccess>
    );
  return (
    <PicturePreview
      picture={picture}
      title={name}
      isSending={isSending}
      onRetake={takeAgain}
      onSend={() => {
        trackActionOnPage('upload');
        send(picture);
      }}
    />
  );
}

/** Photographs one side of a document, and sends it once its owner has seen that it can be read. */
export const EkycCamera = withTrackingConversion(SideCamera);
