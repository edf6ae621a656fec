/*
 * Adapts the kit's sheet to a handle with `show`, which forwards to `open` on the inner ref.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { OpenHandle } from '../base/props';
import { BottomSheet as KitBottomSheet } from '../kit/BottomSheet';

export interface BottomSheetProps {
  ref?: Ref<{ show(): void }>;
  height?: number;
  initialShow?: boolean;
  children?: ReactNode;
}

/** A sheet that is opened through its ref. */
export function BottomSheet({ ref, height = 300, initialShow = false, children }: BottomSheetProps) {
  const sheet = useRef<OpenHandle>(null);
  const show = () => sheet.current?.open();
  useImperativeHandle(ref, () => ({ show }));
  useEffect(() => {
    // Effects run after refs are attached, so the sheet can be reached here. Turning `initialShow`
    // off later does not close it.
    if (initialShow) sheet.current?.open();
  }, [initialShow]);
  return (
    <KitBottomSheet ref={sheet} height={height} title=" ">
      {children}
    </KitBottomSheet>
  );
}
