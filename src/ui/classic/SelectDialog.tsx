/*
 * Shows a list of options under a title bar in a modal. The caller owns both the open state and
 * the chosen value: a pick is only passed on to onSelect, and closing afterwards is up to the
 * caller.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ChoiceList } from '../base/menu/ChoiceList';
import { TitleBar } from '../base/modal/TitleBar';
import type { ModalSize } from '../base/props';
import { VModal } from './VModal';

export interface SelectDialogProps<Value = unknown> {
  title?: ReactNode;
  isOpened?: boolean;
  onClose?: () => void;
  modalSize?: ModalSize;
  /**
   * The search field appears above 12 entries: 12 show none, 13 do.
   */
  items: { value: Value; label: ReactNode; testID?: string }[];
  /**
   * Compared by ===, so an object must be the same instance as the one in the items.
   */
  value?: Value;
  onSelect?(value: Value): void;
  testID?: string;
}

/** From so many entries on, one rather searches than scrolls. */
const MANY = 12;

/** A list to pick one entry from. */
export const SelectDialog = <Value,>({
  title,
  isOpened,
  onClose,
  modalSize = 'sm',
  items,
  value,
  onSelect,
  testID,
}: SelectDialogProps<Value>) => (
  <VModal open={isOpened} onClose={onClose} size={modalSize} backdropClose testID={testID}>
    <TitleBar title={title} onClose={onClose} />
    <ChoiceList
      options={items}
      isChosen={item => item === value}
      onPress={item => onSelect?.(item)}
      showSearch={items.length > MANY}
    />
    <View style={{ height: 16 }} />
  </VModal>
);
