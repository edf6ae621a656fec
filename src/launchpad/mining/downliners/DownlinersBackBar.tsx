import { Pressable, StyleSheet } from 'react-native';
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { chainCoinPage } from '../chainCoinPage';

export function DownlinersBackBar() {
  const stateGo = useStateGo();
  return (
    <Pressable role="link" style={styles.bar} onPress={() => stateGo(chainCoinPage)}>
      <Icon name="left-open-big" size={24} />
      <VText>{translate('back')}</VText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, minHeight: 44 },
});
