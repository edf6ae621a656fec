/*
 * Draws a skip link with its icon, on the website alone; the native app and webviews get nothing.
 */
import { View } from 'react-native';
import { translate } from '@/i18n/translate';
import { isNativeApp, isWebviewApp } from '@/platform/target';
import type { PressHandler } from '../base/props';
import { IconWithText } from '../components/IconWithText';

export interface HeaderSkipButtonProps {
  /**
   * Without it the link is still drawn, but a press does nothing.
   */
  onClick?: PressHandler;
  testID?: string;
}

export const HeaderSkipButton = ({ onClick, testID = 'header-skip-text' }: HeaderSkipButtonProps) =>
  isNativeApp || isWebviewApp ? null : (
    <View style={{ marginLeft: -4 }}>
      <IconWithText testID={testID} icon="right-open-big" iconProps={{ size: 20 }} reverse onClick={onClick ?? ignore}>
        {translate('skip')}
      </IconWithText>
    </View>
  );

/**
 * May stand below the component, as it is read only on rendering, when the module has loaded.
 */
const ignore = () => {};
