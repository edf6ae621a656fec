/*
 * Shows the title and text of the about-us page, centred, with larger type on large screens.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/** What this is, in one sentence. */
export function AboutUsOpening() {
  const isWide = useLgScreen();
  return (
    <View style={styles.opening}>
      <VText heading={PAGE_HEADING} type={isWide ? 'd4' : 'h2'} color="white" align="center">
        {translate('about_us_title')}
      </VText>
      <VText type={isWide ? 'l1' : 'l2'} color="lightPurple800" align="center">
        {translate('about_us_text')}
      </VText>
    </View>
  );
}

/**
 * The width limit keeps lines short on wide screens. No background is set, so the white title
 * needs a dark one from its parent.
 */
const styles = StyleSheet.create({ opening: { alignSelf: 'center', maxWidth: 640, gap: 16 } });
