/*
 * Draws an upload field for videos and, once an answer with an address has come back, a player
 * with the file's name next to it. The preview comes from the server's answer, not from the file
 * on the device.
 */
import { useState } from 'react';
import type { UploadAnswer } from '@/core/file-upload/records';
import { VideoFile } from '@/platform/VideoFile';
import { addDomainIfEligible } from '../base/pictureAddress';
import { VideoFrame } from '../base/VideoFrame';
import { Col } from '../classic/Col';
import { PlainText } from '../classic/PlainText';
import { Row } from '../classic/Row';
import { VerticalLayout } from '../classic/VerticalLayout';
import { FileUpload } from './FileUpload';

export interface VideoUploadWithPreviewProps {
  path?: string;
  extraData?: Record<string, string>;
  onUploadSuccess?(result: UploadAnswer): void;
}

/** Takes a video to the server and plays what has arrived there. */
export function VideoUploadWithPreview({
  path = '/api/v1/videos',
  extraData = {},
  onUploadSuccess,
}: VideoUploadWithPreviewProps) {
  // Name and address are set together, so both belong to the same upload. An empty `url` means
  // that there is no preview.
  const [{ filename, url }, setVideo] = useState({ filename: '', url: '' });
  return (
    <VerticalLayout itemSpacing="md">
      <FileUpload
        type="video"
        name="video"
        path={path}
        extraData={extraData}
        onUploadSuccess={answer => {
          // An answer without an address also takes away the preview of an earlier upload.
          setVideo({ filename: answer.filename, url: answer.attachment_url ?? '' });
          // The caller gets the whole answer, even when it has no address to show.
          onUploadSuccess?.(answer);
        }}
      />
      {url !== '' && (
        <Row verticalSpacing="md">
          <Col xs={12} lg={6}>
            <VideoFrame>
              <VideoFile address={addDomainIfEligible(url)} title={filename} />
            </VideoFrame>
          </Col>
          <Col xs={12} lg={6}>
            <PlainText>{filename}</PlainText>
          </Col>
        </Row>
      )}
    </VerticalLayout>
  );
}
