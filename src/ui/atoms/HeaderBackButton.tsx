/*
 * Draws a back link with an icon, on the website alone: in the native app and in a webview it
 * renders nothing, so a layout can't count on its height.
 */
import { View } from 'react-native';
import { translate } from '@/i18n/translate';
import { isNativeApp, isWebviewApp } from '@/platform/target';
import { goBack } from '../base/goBack';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { IconWithText } from '../components/IconWithText';
import { VText } from '../components/VText';

export interface HeaderBackButtonProps {
  /**
   * Replaces `goBack` rather than running before it, so a handler has to navigate by itself.
   */
  onClick?: PressHandler;
  /**
   * Colours the icon and the text alike.
   */
  color?: AnyColor;
  icon?: string;
  testID?: string;
}

/** The way back on the website; the phone's headers have their own. */
export const HeaderBackButton = ({
  onClick,
  testID = 'header-back-text',
  color = 'gray-darkest',
  icon = 'back',
}: HeaderBackButtonProps) =>
  isNativeApp || isWebviewApp ? null : (
    <View style={{ marginLeft: -4, alignSelf: 'flex-start' }}>
      <IconWithText testID={testID} icon={icon} iconProps={{ size: 20, color }} onClick={onClick ?? goBack}>
        <VText color={color}>{translate('back')}</VText>
      </IconWithText>
    </View>
  );
