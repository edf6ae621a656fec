import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** Why a stranger can leave money here. */
export const Reassurance = () => (
  <View style={styles.list}>
    <Reason icon="lock" title={translate('login_promise_locked')} text={translate('login_promise_locked_text')} />
    <Reason icon="invoice" title={translate('login_promise_fees')} text={translate('login_promise_fees_text')} />
    <Reason icon="headset" title={translate('login_promise_support')} text={translate('login_promise_support_text')} />
  </View>
);

const Reason = ({ icon, title, text }: Record<'icon' | 'title' | 'text', string>) => (
  <View style={styles.reason}>
    <View style={styles.icon}>
      <Icon name={icon} size={20} color="primaryA" />
    </View>
    <View style={styles.words}>
      <VText bold>{title}</VText>
      <VText color="text600">{text}</VText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 20 },
  reason: { flexDirection: 'row', gap: 12 },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.white,
  },
  words: { flex: 1, gap: 2 },
});
