import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingPanel } from '../base/menu/FloatingPanel';
import { useOpenHandle } from '../base/modal/useOpenHandle';
import type { OpenHandle } from '../base/props';

export interface ToggleDropdownProps {
  ref?: Ref<OpenHandle>;
  /** The edge of the toggle that the menu is in line with. */
  align?: 'left' | 'right';
  /** Takes the full width. */
  block?: boolean;
  toggle: ReactNode;
  menu: ReactNode;
  onOpen?: () => void;
  onClose?: () => void;
  testID?: string;
}

/** A menu that floats beside its toggle. `useDropdown` opens and closes it. */
export function ToggleDropdown({ ref, align, block, toggle, menu, onOpen, onClose, testID }: ToggleDropdownProps) {
  const anchor = useRef<View>(null);
  const { isOpen, close } = useOpenHandle(ref, onClose);
  const opened = useRef(onOpen);
  opened.current = onOpen;
  useEffect(() => {
    if (isOpen) opened.current?.();
  }, [isOpen]);
  return (
    <View ref={anchor} collapsable={false} testID={testID} style={!block && styles.fit}>
      {toggle}
      {isOpen && (
        <FloatingPanel anchor={anchor} align={align} onClose={close}>
          {menu}
        </FloatingPanel>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fit: { alignSelf: 'flex-start' } });
