import { Pressable } from 'react-native';
import { isNativeApp, isWebviewApp } from '@/platform/target';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { tallTarget } from '../base/touchTarget';
import { IconWithText } from './IconWithText';
import { PlainText } from './PlainText';

interface HeaderActionProps {
  icon: string;
  label: string;
  color?: AnyColor;
  /** The icon comes after the label. */
  reverse?: boolean;
  onClick?: PressHandler;
  testID: string;
}

/** A way out of a page in its head, on the website: the phone's headers bring their own. */
export const HeaderAction = ({ icon, label, color, reverse, onClick, testID }: HeaderActionProps) =>
  isNativeApp || isWebviewApp ? null : (
    <Pressable
      testID={testID}
      role="button"
      onPress={onClick}
      style={[tallTarget(20), { marginLeft: -4, alignSelf: 'flex-start' }]}
    >
      <IconWithText icon={icon} iconProps={{ size: 20, color }} reverse={reverse}>
        <PlainText color={color} webSelectable={false}>
          {label}
        </PlainText>
      </IconWithText>
    </Pressable>
  );
