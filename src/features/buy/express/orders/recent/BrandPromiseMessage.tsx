/*
 * Shows a short promise about trading directly, for visitors who are not logged in and for users
 * without orders. The server settings decide whether a link to further reading follows the text.
 */
import { StyleSheet } from 'react-native';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { openLink } from '@/ui/base/openLink';
import { Card } from '@/ui/kit/Card';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** Stands where orders will be. */
export function BrandPromiseMessage() {
  // Without an address in the settings the default applies, and the link is left out.
  const more = useServerEnv<string>('forum_post_express', '');
  return (
    <Card style={styles.line}>
      <Icon name="lightning" size={28} color="primaryA" />
      <VText style={styles.words}>
        {translate('trade_directly_with_vantorix')}
        {more !== '' && (
          <VText color="primaryA" underline pressRole="link" onPress={() => openLink(more)}>
            {` ${translate('more_details')}`}
          </VText>
        )}
      </VText>
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
