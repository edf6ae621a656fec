import { View } from 'react-native';
import { translate } from '@/i18n';
import { Switch } from '@/ui/kit/Switch';
import { VText } from '@/ui/kit/VText';
import { styles } from '../styles';
import { PrivateRoomInfoBody } from './PrivateRoomInfoBody';

/** Only for those who are invited. What that means stands below once it is chosen. */
export const PrivateSwitch = ({ value, onChange }: { value: boolean; onChange(value: boolean): void }) => (
  <View style={styles.block}>
    <View style={styles.ends}>
      <VText bold>{translate('room_private')}</VText>
      <Switch testID="private-room" accessibilityLabel={translate('room_private')} value={value} onChange={onChange} />
    </View>
    {value && <PrivateRoomInfoBody />}
  </View>
);
