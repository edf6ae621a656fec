import { type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { OpenHandle } from '../props';

/** Opens and closes something through its ref. `onClose` hears of every closing, whoever asked for it. */
export function useOpenHandle(ref: Ref<OpenHandle> | undefined, onClose?: () => void) {
  const [isOpen, setOpen] = useState(false);
  const close = useCallback(() => setOpen(false), []);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }), [close]);

  const latest = useRef(onClose);
  latest.current = onClose;
  const wasOpen = useRef(false);
  useEffect(() => {
    if (wasOpen.current && !isOpen) latest.current?.();
    wasOpen.current = isOpen;
  }, [isOpen]);
  return { isOpen, close };
}
