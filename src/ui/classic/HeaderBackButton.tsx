/*
 * Gives `HeaderAction` the defaults for going back, with a fixed label. In the native app and the
 * webview nothing is drawn, since `HeaderAction` returns null there.
 */
import { translate } from '@/i18n/translate';
import { goBack } from '../base/goBack';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { HeaderAction } from './HeaderAction';

export interface HeaderBackButtonProps {
  /** One step back in the browser's history when absent. */
  onClick?: PressHandler;
  color?: AnyColor;
  icon?: string;
  testID?: string;
}

export const HeaderBackButton = ({
  onClick = goBack,
  testID = 'header-back-text',
  color = 'gray-darkest',
  icon = 'back',
}: HeaderBackButtonProps) => <HeaderAction {...{ icon, color, onClick, testID }} label={translate('back')} />;
