import { type ReactNode, type Ref, useLayoutEffect, useState } from 'react';
import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import { BaseModal } from '../base/modal/BaseModal';
import { ModalFrame } from '../base/modal/ModalFrame';
import { useOpenHandle } from '../base/modal/useOpenHandle';
import type { OpenHandle } from '../base/props';
import type { ButtonProps } from './Button';

export interface BottomSheetProps {
  ref?: Ref<OpenHandle>;
  title?: ReactNode;
  onClose?: () => void;
  actionButtons?: ButtonProps[];
  height?: DimensionValue;
  width?: DimensionValue;
  modalSize?: 'md' | 'lg';
  animation?: boolean;
  /** Unless false, a press beside the sheet closes it. */
  backDropClosable?: boolean;
  scroll?: boolean;
  bodyStyle?: StyleProp<ViewStyle>;
  /** Unless false, it stays closed while another sheet is open. */
  shouldPreventMultiModal?: boolean;
  noFooterBorder?: boolean;
  showTopHandler?: boolean;
  /** False: only what the sheet holds can close it. */
  closable?: boolean;
  testID?: string;
  children?: ReactNode;
}

const WIDTHS = { md: 480, lg: 800 };
/** What can be gripped to pull the sheet down: nothing that could be pressed lies there. */
const WITH_TITLE = 44;
const EDGE = 24;

/** A sheet that rises from the lower edge of a phone; in a wide window it stands in the middle. */
export function BottomSheet({
  ref,
  onClose,
  modalSize = 'md',
  width = WIDTHS[modalSize],
  height,
  animation,
  backDropClosable = true,
  shouldPreventMultiModal = true,
  showTopHandler = true,
  closable = true,
  testID,
  ...frame
}: BottomSheetProps) {
  const { isOpen, close } = useOpenHandle(ref, onClose);
  const closeByUser = closable ? close : undefined;
  return (
    <BaseModal
      isOpen={useMayOpen(isOpen, shouldPreventMultiModal, close)}
      onClose={closeByUser}
      closesOutside={backDropClosable}
      place="sheet"
      width={width}
      height={height}
      gripHeight={showTopHandler ? (frame.title ? WITH_TITLE : EDGE) : undefined}
      isAnimated={animation}
      testID={testID}
    >
      <ModalFrame {...frame} onClose={closeByUser} hasFixedHeight={height !== undefined} />
    </BaseModal>
  );
}

const openSheets = new Set<object>();

/** Decided after drawing: a sheet that closes at the same moment no longer counts. */
function useMayOpen(isAsked: boolean, waitsForNone: boolean, refuse: () => void) {
  const [mayOpen, setMayOpen] = useState(false);
  useLayoutEffect(() => {
    if (!isAsked) return;
    if (waitsForNone && openSheets.size > 0) return refuse();
    const sheet = {};
    openSheets.add(sheet);
    setMayOpen(true);
    return () => {
      openSheets.delete(sheet);
      setMayOpen(false);
    };
  }, [isAsked, waitsForNone, refuse]);
  return isAsked && mayOpen;
}
