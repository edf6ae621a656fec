import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { usePageLink } from '../pageLink';
import type { PageModule } from '../records';

const home = { type: 'root.landing', payload: { mode: 'home' } };

/** An address that no page has. */
export default function NotFoundPage() {
  const { onPress } = usePageLink(home);
  return (
    <Container>
      <View style={styles.page}>
        <VText type="h2" align="center">
          {translate('page_not_found')}
        </VText>
        <VText type="l2" color="text600" align="center">
          {translate('page_not_found_2')}
        </VText>
        <Button title={translate('go_to_vantorix')} onPress={onPress} />
      </View>
    </Container>
  );
}

export const words: PageModule['words'] = [];

const styles = StyleSheet.create({ page: { alignItems: 'center', gap: 16, paddingVertical: 80 } });
