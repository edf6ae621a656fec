/*
 * Shows the items as option rows in a modal. The caller holds both the open state and the choice:
 * a press only calls `onSelect` with the item's value, and nothing here closes the dialog
 * afterwards. The title bar and the modal share one `onClose`.
 */
import { type ReactNode, useId } from 'react';
import { View } from 'react-native';
import { LISTBOX } from '../base/menu/listbox';
import { TitleBar } from '../base/modal/TitleBar';
import { OptionRow } from '../base/OptionRow';
import type { ModalSize } from '../base/props';
import { VModal } from '../components/VModal';
import { Body } from '../kit/Body';

export interface SelectDialogProps<Value = unknown> {
  title?: ReactNode;
  isOpened?: boolean;
  onClose?: () => void;
  modalSize?: ModalSize;
  items: { value: Value; label: ReactNode; testID?: string }[];
  /**
   * Compared by `===`, so an object must be the same instance as in `items` to be marked. Items
   * with equal values are marked together.
   */
  value?: Value;
  onSelect?(value: Value): void;
  testID?: string;
}

/** A list to pick one entry from. */
export function SelectDialog<Value>({
  title,
  isOpened,
  onClose,
  modalSize = 'sm',
  items,
  value,
  onSelect,
  testID,
}: SelectDialogProps<Value>) {
  // Joined with the index to make the keys, because a `Value` of any type may not serve as one.
  // Rows are therefore matched by position.
  const id = useId();
  return (
    <VModal open={isOpened} onClose={onClose} size={modalSize} backdropClose testID={testID}>
      <TitleBar title={title} onClose={onClose} />
      <Body scroll style={{ paddingBottom: 16 }}>
        <View role={LISTBOX}>
          {items.map((item, index) => (
            <OptionRow
              key={`${id}${index}`}
              testID={item.testID}
              label={item.label}
              isChosen={item.value === value}
              onPress={() => onSelect?.(item.value)}
            />
          ))}
        </View>
      </Body>
    </VModal>
  );
}
