import { type Ref, useImperativeHandle, useState } from 'react';
import type { OpenHandle } from '../base/props';
import { VideoModal as OpenVideo } from '../classic/VideoModal';

export interface VideoModalProps {
  url: string;
  ref?: Ref<OpenHandle>;
}

/** Plays a video over the page when its `open()` is called. */
export function VideoModal({ url, ref }: VideoModalProps) {
  const [isOpen, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close: () => setOpen(false) }), []);
  return <OpenVideo url={url} open={isOpen} onClose={() => setOpen(false)} />;
}
