/*
 * Keeps the open state that the dialog needs and lets the owner change it through a ref. A YouTube
 * address is turned into that of its embedded player, while any other address is shown as it is.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { useServerEnv } from '@/core/env';
import { isWeb } from '@/platform/target';
import { IframeDialog, type IframeDialogProps } from './IframeDialog';
import { youtubeId } from './youtubeId';

export interface VideoPopupHandle {
  show(): void;
  close(): void;
}

interface VideoPopupViewProps extends Omit<IframeDialogProps, 'isOpened' | 'url'> {
  ref?: Ref<VideoPopupHandle>;
  /** Of a video or any page. */
  url: string;
}

/** A page or video over the screen. Whoever shows it opens and closes it through the ref. */
export function VideoPopupView({ ref, url, onCancel, onClose, onConfirm, ...dialog }: VideoPopupViewProps) {
  const [isOpened, setOpened] = useState(false);
  // The state setter never changes, so a handle made once stays valid. Its `close` calls none of
  // the callbacks.
  useImperativeHandle(ref, () => ({ show: () => setOpened(true), close: () => setOpened(false) }), []);

  const playsOnPhones = useServerEnv('popup_video_autoplay_mobile_enabled', false);
  // Without an id, `player` is still built but not used.
  const id = youtubeId(url);
  const player = `https://www.youtube.com/embed/${id}${isWeb || playsOnPhones ? '?autoplay=1' : ''}`;

  // Wraps all three ways out, so the dialog closes even where the owner passed no callback; the
  // callback runs after the close is requested.
  const closeAnd = (then?: () => void) => () => {
    setOpened(false);
    then?.();
  };
  return (
    <IframeDialog
      {...dialog}
      isOpened={isOpened}
      url={id ? player : url}
      onCancel={closeAnd(onCancel)}
      onClose={closeAnd(onClose)}
      onConfirm={closeAnd(onConfirm)}
    />
  );
}
