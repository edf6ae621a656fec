/*
 * One button opens a video over the page through the handle that the modal puts in a ref. The page
 * keeps no state of its own for open or closed.
 */
import { useRef } from 'react';
import { Container } from '../base/Container';
import type { OpenHandle } from '../base/props';
import { Button } from '../kit/Button';
import { Space } from '../kit/Space';
import { VideoModal } from '../kit/VideoModal';

const SAMPLE = 'https://www.youtube.com/watch?v=aqz-KE-bpKQ';

/** Test builds only: a video over the page. */
export default function TestVideoModalUI() {
  const video = useRef<OpenHandle>(null);
  return (
    <Container>
      <Space size="2x" />
      <Button title="Open video modal" testID="show-video-modal-btn" onPress={() => video.current?.open()} />
      <VideoModal ref={video} url={SAMPLE} />
    </Container>
  );
}
