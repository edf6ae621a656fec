import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
import type { PageModule } from '../records';

/** What stands in place of every page while the exchange is being worked on. */
export default function MaintenancePage() {
  return (
    <Container>
      <View style={styles.page}>
        <VText type="h2" align="center">
          {translate('system_maintenance_title')}
        </VText>
        <VText type="l2" color="text600" align="center">
          {translate('system_maintenance_content')}
        </VText>
      </View>
    </Container>
  );
}

export const words: PageModule['words'] = [];

const styles = StyleSheet.create({ page: { alignItems: 'center', gap: 16, paddingVertical: 80 } });
