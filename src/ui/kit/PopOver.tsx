/*
 * Keeps whether a panel is open and shows it in a FloatingPanel anchored to its own View. The
 * parent opens it by calling toggle on the ref; the panel can only ask to be closed.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { FloatingPanel } from '../base/menu/FloatingPanel';
import type { ToggleHandle } from '../base/props';

export interface PopOverProps {
  ref?: Ref<ToggleHandle>;
  children?: ReactNode;
}

/** A panel that floats below the place where it is written. */
export function PopOver({ ref, children }: PopOverProps) {
  // The View is not collapsable, so that Android keeps a native view behind this ref.
  const anchor = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  // The updater form reads the newest state, so a handle made once stays right.
  useImperativeHandle(ref, () => ({ toggle: () => setOpen(wasOpen => !wasOpen) }), []);
  return (
    <View ref={anchor} collapsable={false}>
      {isOpen && (
        <FloatingPanel anchor={anchor} onClose={() => setOpen(false)}>
          {children}
        </FloatingPanel>
      )}
    </View>
  );
}
