/*
 * Holds a modal whose text comes with the call that opens it, through a ref and not through props.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { isTestEnv } from '@/platform/target';
import type { OpenHandle } from '@/ui/base/props';
import { Modal } from '@/ui/kit/Modal';
import { VText } from '@/ui/kit/VText';

export interface InfoModalHandle {
  open(text: string): void;
  close(): void;
}

/** Explains whatever it is opened with. */
export function InfoModal({ ref }: { ref: Ref<InfoModalHandle> }) {
  // Drives the Modal itself; the parent gets only the handle that is built below.
  const modal = useRef<OpenHandle>(null);
  const [text, setText] = useState('');
  useImperativeHandle(ref, () => ({
    open(next) {
      // The text is set along with the opening. Closing leaves it as it is, and the next opening
      // replaces it.
      setText(next);
      modal.current?.open();
    },
    close: () => modal.current?.close(),
  }));
  return (
    <Modal ref={modal} title=" " height={585} scroll animation={!isTestEnv}>
      <VText type="l2">{text}</VText>
    </Modal>
  );
}
