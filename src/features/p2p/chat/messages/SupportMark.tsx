import { View } from 'react-native';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';

/** Only words of our support team have it. A name proves nothing: anybody can take one that looks like ours. */
export const SupportMark = () => (
  <View testID="support-mark" style={{ alignSelf: 'flex-start' }}>
    <Lozenge size="xs" variant="primary-light">
      {translate('chat_support_team')}
    </Lozenge>
  </View>
);
