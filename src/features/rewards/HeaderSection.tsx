/*
 * Draws the violet banner at the head of a page, with words on the left and, in wide windows, a
 * picture on the right. Both halves have flex 1, so they share the row equally, and without the
 * picture the words take its whole width.
 */
import { StyleSheet, View } from 'react-native';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** On phones it stands in the header. */
  title: string;
  description: string;
  /** Stands beside them in wide windows. */
  picture: string;
}

/** What a page of games or gifts is about. */
export function HeaderSection({ title, description, picture }: Props) {
  // Decides whether the picture is mounted at all: a narrow window doesn't render it, rather than
  // hiding it.
  const isLgScreen = useLgScreen();
  return (
    <View style={styles.banner}>
      <Container>
        <View style={styles.row}>
          <View style={[styles.half, styles.words]}>
            {!isNativeApp && <LandingTitle color="white">{title}</LandingTitle>}
            <VText type="l2" color="lightPurple800">
              {description}
            </VText>
          </View>
          {isLgScreen && (
            <View style={styles.half}>
              <VImage src={picture} height={250} lazyload={false} />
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
