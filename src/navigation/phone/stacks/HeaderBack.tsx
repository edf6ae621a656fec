import { Pressable, StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { onPressBack } from '../onPressBack';

/** Leaves a feature from its first screen, where the stack itself offers no way back. */
export const HeaderBack = ({ tintColor = 'white' }: { tintColor?: string }) => (
  <Pressable role="button" accessibilityLabel={translate('back')} onPress={onPressBack} style={styles.target}>
    <Icon name="chevron-left" size={24} color={tintColor as 'white'} />
  </Pressable>
);

const styles = StyleSheet.create({ target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } });
