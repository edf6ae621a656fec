/*
 * Presets a `HeaderAction` with an icon and the translated word for skipping; a caller supplies
 * the press handler and may replace the test ID.
 */
import { translate } from '@/i18n/translate';
import type { PressHandler } from '../base/props';
import { HeaderAction } from './HeaderAction';

export interface HeaderSkipButtonProps {
  onClick?: PressHandler;
  testID?: string;
}

export const HeaderSkipButton = ({ onClick, testID = 'header-skip-text' }: HeaderSkipButtonProps) => (
  <HeaderAction icon="right-open-big" reverse label={translate('skip')} onClick={onClick} testID={testID} />
);
