/*
 * A page with one button that opens a video modal through a ref, so whether the modal is open is
 * not kept here.
 */
import { useRef } from 'react';
import { Container } from '@/ui/base/Container';
import type { OpenHandle } from '@/ui/base/props';
import { Button } from '@/ui/kit/Button';
import { Space } from '@/ui/kit/Space';
import { VideoModal } from '@/ui/kit/VideoModal';

const SAMPLE = 'https://www.youtube.com/watch?v=aqz-KE-bpKQ';

/** Test builds only: a video over the page. */
export default function TestVideoModalUI() {
  // Null until the modal has mounted, hence the optional call in onPress.
  const video = useRef<OpenHandle>(null);
  return (
    <Container>
      <Space size="2x" />
      <Button title="Open video modal" testID="show-video-modal-btn" onPress={() => video.current?.open()} />
      <VideoModal ref={video} url={SAMPLE} />
    </Container>
  );
}
