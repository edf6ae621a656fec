import { StyleSheet, View } from 'react-native';
import type { PageModule } from '@/core/location/records';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { colorValue } from '@/ui/base/palette';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { useReopening } from './useReopening';

/** What stands in place of every page while the exchange is being worked on. */
export default function MaintenancePage() {
  useReopening();
  const isWide = useMdScreen();
  const picture = isWide ? { width: 546, height: 317 } : { width: 330, height: 217 };
  return (
    <View style={styles.page}>
      <VText heading={PAGE_HEADING} size={isWide ? 40 : 32} bold align="center" color="text900">
        {translate('system_maintenance_title')}
      </VText>
      <VText type="l2" align="center">
        {translate('system_maintenance_content')}
      </VText>
      <View style={styles.picture}>
        <ImageSVG icon="maintenance" {...picture} />
      </View>
    </View>
  );
}

export const words: PageModule['words'] = [];

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', gap: 24, padding: 32, backgroundColor: colorValue('gray-lightest') },
  picture: { padding: 24 },
});
