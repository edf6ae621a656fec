/*
 * Draws a field that shows a choice and opens the list where it is made. ChoiceField gives the
 * height to the box and everything else to Opener, which fills it with a pressable row. Whether
 * the list is open is up to the caller: a press only calls onOpen.
 */
import { type ReactNode, useContext } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../classic/Icon';
import { VTextWrapper } from '../../classic/VTextWrapper';
import { FieldBox } from '../field/FieldBox';
import { FieldContext } from '../field/FieldContext';
import { useOpener } from './useOpener';

interface ChoiceFieldProps {
  height: number;
  /** What is chosen. */
  chosen?: ReactNode;
  placeholder?: string;
  isOpen: boolean;
  onOpen(): void;
  disabled?: boolean;
  testID?: string;
}

/** A field that is filled from a list. */
export const ChoiceField = ({ height, disabled, ...opener }: ChoiceFieldProps) => (
  <FieldBox height={height} isDisabled={disabled}>
    <Opener {...opener} disabled={disabled} />
  </FieldBox>
);

function Opener({ chosen, placeholder, isOpen, onOpen, disabled, testID }: Omit<ChoiceFieldProps, 'height'>) {
  // Read below FieldBox, which is why Opener is a component of its own: in ChoiceField the context
  // would come from above the box.
  const { onFocus, onBlur } = useContext(FieldContext);
  // Only undefined and empty text bring the placeholder. A chosen 0 counts as a choice.
  const isEmpty = chosen === undefined || chosen === '';
  return (
    <Pressable
      testID={testID}
      {...useOpener(isOpen, chosen)}
      disabled={disabled}
      onPress={onOpen}
      onFocus={onFocus}
      onBlur={onBlur}
      style={styles.opener}
    >
      <View style={styles.chosen}>
        <VTextWrapper size={16} color={isEmpty || disabled ? 'text500' : 'text800'} webSelectable={false}>
          {isEmpty ? placeholder : chosen}
        </VTextWrapper>
      </View>
      <Icon icon="chevron-down" size={20} color="text500" />
    </Pressable>
  );
}

/**
 * The cast lets an outline style through that the type of native views doesn't know.
 */
const styles = StyleSheet.create({
  opener: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    outlineStyle: 'none',
  } as unknown as ViewStyle,
  chosen: { flex: 1, paddingVertical: 8 },
});
