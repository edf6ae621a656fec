import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { PressHandler, TabEntry } from '../base/props';
import { Button } from './Button';
import { Icon } from './Icon';
import { Input } from './Input';
import { UnderlineTab } from './UnderlineTab';
import { VText } from './VText';

export interface HeaderWithSearchProps {
  title?: ReactNode;
  tabProps?: { currentTab?: number; tabs?: TabEntry[]; onChangeTab?(index: number): void; onChangeTabEnd?: () => void };
  inputProps?: { placeholder?: string; onChangeText?(text: string): void; testID?: string };
  buttonProps?: { title?: ReactNode; onPress?: PressHandler; loading?: boolean };
  testID?: string;
}

/** The head of a list: its kinds as tabs, a search and one button. */
export const HeaderWithSearch = ({ title, tabProps, inputProps, buttonProps, testID }: HeaderWithSearchProps) => (
  <View testID={testID} style={{ gap: 16 }}>
    {title && <VText type="h4">{title}</VText>}
    {tabProps && (
      <UnderlineTab
        {...tabProps}
        onChangeTab={index => {
          tabProps.onChangeTab?.(index);
          tabProps.onChangeTabEnd?.();
        }}
      />
    )}
    <View style={{ flexDirection: 'row', gap: 8 }}>
      {inputProps && (
        <View style={{ flex: 1 }}>
          <Input {...inputProps} left={<Icon name="search" size={20} color="text500" />} />
        </View>
      )}
      {buttonProps && <Button {...buttonProps} />}
    </View>
  </View>
);
