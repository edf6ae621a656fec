/*
 * Shows what is chosen in a field and, when it is pressed, offers the choices in a bottom sheet.
 * The sheet is opened and closed through its handle; `isOpen` only mirrors that for the field, set
 * by the press and reset by the sheet's `onClose`. A choice goes to the caller's `onPress` and
 * isn't kept here, so the field changes once the caller passes a new `chosen`.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { BottomSheet, type BottomSheetProps } from '../../kit/BottomSheet';
import type { OpenHandle } from '../props';
import { ChoiceField } from './ChoiceField';
import { ChoiceList, type ChoiceListProps } from './ChoiceList';

interface SheetSelectProps<Value> extends ChoiceListProps<Value> {
  height: number;
  /** What the field shows. */
  chosen?: ReactNode;
  placeholder?: string;
  /** Stands above the list. */
  title?: ReactNode;
  disabled?: boolean;
  modalProps?: Partial<BottomSheetProps>;
  testID?: string;
}

/** A field that is filled from a list in a sheet. The first choice closes the list, unless several can be made. */
export function SheetSelect<Value>({
  title = ' ',
  modalProps,
  onPress,
  isMultiple,
  ...props
}: SheetSelectProps<Value>) {
  // The field's own props are taken out by name, and the rest goes to the list.
  const { height, chosen, placeholder, disabled, testID, ...list } = props;
  const sheet = useRef<OpenHandle>(null);
  const [isOpen, setOpen] = useState(false);
  const close = () => sheet.current?.close();
  const open = () => {
    setOpen(true);
    sheet.current?.open();
  };
  return (
    <>
      <ChoiceField {...{ height, chosen, placeholder, disabled, testID, isOpen }} onOpen={open} />
      <BottomSheet
        ref={sheet}
        title={title}
        onClose={() => setOpen(false)}
        scroll={false}
        bodyStyle={styles.body}
        actionButtons={isMultiple ? [{ title: translate('ui_done'), onPress: close }] : []}
        {...modalProps}
      >
        <ChoiceList
          {...list}
          isMultiple={isMultiple}
          onPress={value => {
            onPress(value);
            // The caller has the value before the sheet begins to close. With several choices the
            // button in the sheet closes it instead.
            if (!isMultiple) close();
          }}
        />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({ body: { flexShrink: 1, paddingHorizontal: 0, paddingTop: 0 } });
