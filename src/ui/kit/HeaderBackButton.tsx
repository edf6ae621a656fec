import { View } from 'react-native';
import { translate } from '@/i18n/translate';
import { isNativeApp, isWebviewApp } from '@/platform/target';
import { goBack } from '../base/goBack';
import type { PressHandler } from '../base/props';
import { Button } from './Button';
import { Icon } from './Icon';

export interface HeaderBackButtonProps {
  /** One step back in the browser's history when absent. */
  onPress?: PressHandler;
}

/** The way back as a button, on the website only: the phone's headers have their own. */
export const HeaderBackButton = ({ onPress = goBack }: HeaderBackButtonProps) =>
  isNativeApp || isWebviewApp ? null : (
    <View style={{ flexDirection: 'row', marginLeft: -16 }}>
      <Button
        testID="back-button"
        type="text"
        size="large"
        title={translate('back')}
        left={<Icon name="back" size={20} color="primaryA" />}
        onPress={onPress}
      />
    </View>
  );
