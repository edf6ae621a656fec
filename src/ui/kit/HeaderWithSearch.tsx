/*
 * Stacks an optional title, a SegmentTab and a line that holds an Input beside a Button; the
 * title, tabs, field and button are left out when nothing is given for them. It keeps no state:
 * the text, the current tab and the loading flag belong to the caller, who hears of changes
 * through the callbacks in the three groups of props.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { TabEntry } from '../base/props';
import { Button, type ButtonProps } from './Button';
import { Input, type InputProps } from './Input';
import { SegmentTab } from './SegmentTab';
import { VText } from './VText';

export interface HeaderWithSearchProps {
  title?: ReactNode;
  tabProps?: {
    currentTab?: number;
    tabs?: TabEntry[];
    onChangeTab?(index: number): void;
    onChangeTabEnd?(index: number): void;
  };
  /**
   * The placeholder also becomes the field's accessibility label, since no visible label is
   * passed.
   */
  inputProps?: Pick<InputProps, 'placeholder' | 'value' | 'onChangeText' | 'onSubmitEditing' | 'testID'>;
  buttonProps?: Pick<ButtonProps, 'title' | 'onPress' | 'loading' | 'testID'> & { disable?: boolean };
  testID?: string;
}

/** The head of a list: its kinds side by side, a field and what is done with the text in it. */
export const HeaderWithSearch = ({ title, tabProps, inputProps, buttonProps, testID }: HeaderWithSearchProps) => (
  <View testID={testID} style={{ gap: 16 }}>
    {title && (
      <VText type="h4" heading={2}>
        {title}
      </VText>
    )}
    {tabProps && (
      <View style={{ maxWidth: 480 }}>
        <SegmentTab
          {...tabProps}
          onChangeTab={index => {
            // This handler stands after the spread and so replaces tabProps.onChangeTab; one press
            // calls both callbacks with the same index, onChangeTab first.
            tabProps.onChangeTab?.(index);
            tabProps.onChangeTabEnd?.(index);
          }}
        />
      </View>
    )}
    <View style={{ flexDirection: 'row', gap: 8 }}>
      {inputProps && (
        <View style={{ flex: 1 }}>
          <Input {...inputProps} accessibilityLabel={inputProps.placeholder} />
        </View>
      )}
      {buttonProps && <Button {...buttonProps} disabled={buttonProps.disable} />}
    </View>
  </View>
);
