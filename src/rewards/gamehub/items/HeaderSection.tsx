/*
 * Draws a coloured banner with the page's heading and a line about the game hub, and a picture
 * beside them on large screens. The colour lies on the outer view and the `Container` inside it,
 * so the background is not held to the width of the content.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { VImage } from '@/ui/components/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/** What the game hub is. */
export function HeaderSection() {
  // Decides both the size of the heading and whether the picture is drawn. Without the picture,
  // the words are the only `flex: 1` child and fill the row.
  const isLgScreen = useLgScreen();
  return (
    <View style={styles.banner}>
      <Container>
        <View style={styles.row}>
          <View style={[styles.half, styles.words]}>
            <VText heading={PAGE_HEADING} type={isLgScreen ? 'd4' : 'h2'} color="white">
              {translate('cano_h1_gamehub')}
            </VText>
            <VText type="l2" color="lightPurple800">
              {translate('gamehub_description')}
            </VText>
          </View>
          {isLgScreen && (
            <View style={styles.half}>
              <VImage src="/gamehub-banner-background.png" height={250} lazyload={false} />
            </View>
          )}
        </View>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { backgroundColor: COLORS.violet1000 },
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  words: { gap: 12, paddingVertical: 32 },
});
