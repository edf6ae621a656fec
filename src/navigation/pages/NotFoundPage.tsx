import { StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import type { PageModule } from '@/core/location/records';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { colorValue } from '@/ui/base/palette';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { Button } from '@/ui/kit/Button';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

const home = { type: 'root.landing', payload: { mode: 'home' } };

/** An address that no page has. Pages that have nothing to show draw it in their own place. */
export default function NotFoundPage() {
  const { onPress } = usePageLink(home);
  const isWide = useMdScreen();
  const picture = isWide ? { width: 546, height: 317 } : { width: 346, height: 217 };
  return (
    <View style={styles.page}>
      <VText heading={PAGE_HEADING} size={isWide ? 40 : 32} bold align="center" color="text900">
        {translate('page_not_found')}
      </VText>
      <VText type="l2" align="center">
        {translate('page_not_found_2')}
      </VText>
      <Button title={translate('go_to_vantorix')} onPress={onPress} />
      <ImageSVG icon="not-found" alt="404 not found" {...picture} />
    </View>
  );
}

export const words: PageModule['words'] = [];

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', gap: 24, padding: 22, backgroundColor: colorValue('gray-lightest') },
});
