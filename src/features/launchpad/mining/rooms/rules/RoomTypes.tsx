import { View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Li, Ul } from '@/ui/markup';
import { styles } from '../styles';

/** Who is who in a room. */
export const RoomTypes = () => (
  <View style={styles.wide}>
    <VText>
      <VText bold>{translate('room_veteran')}</VText>: {translate('veteran_description')}
    </VText>
    <View>
      <VText bold>{translate('room_newbie')}</VText>
      <Ul>
        <Li>{translate('newbie_description')}</Li>
        <Li>{translate('newbie_description2')}</Li>
      </Ul>
    </View>
    <VText>
      <VText bold>{translate('room_new_signup')}</VText>: {translate('new_signup_description')}
    </VText>
  </View>
);
