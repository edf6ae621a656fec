/*
 * Draws the dark band with the title, a line about the sale and the project's links, next to two
 * overlapping pictures. On a large screen words and pictures share a row half and half; on a
 * smaller one the pictures come below.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';
import { ProjectLinks } from './ProjectLinks';
import { PROJECT, TOKEN } from './project';

/** The project in a few words and pictures, and where it speaks for itself. */
export function Opening() {
  // When this is false, the `isWide && ...` entries are false too, which React Native ignores as a
  // style.
  const isWide = useLgScreen();
  return (
    <View style={styles.band}>
      <Container>
        <View style={isWide && styles.row}>
          <View style={[styles.words, isWide && styles.half]}>
            <LandingTitle color="white">{`${PROJECT}: cùng nhau sở hữu nhà cho thuê`}</LandingTitle>
            <VText type="l1" color="lightPurple800">
              {`Mua token ${TOKEN} bằng USDT trong đợt mở bán công khai của dự án.`}
            </VText>
            <ProjectLinks />
          </View>
          <View aria-hidden style={[styles.pictures, isWide && styles.half]}>
            <View style={styles.imgViewWrapper}>
              <Image source={{ uri: '/launchpad-city.png' }} style={styles.imgBg} />
              <Image source={{ uri: '/launchpad-token.png' }} style={styles.imgAbsoluteBg} />
            </View>
          </View>
        </View>
      </Container>
    </View>
  );
}

/**
 * The box of the city picture has this height, and both pictures repeat it, so the offsets below
 * work out.
 */
const HEIGHT = 250;
/** The token stands above the city by this much. */
const RAISED = 120;

/**
 * The token covers 0 to 250 and the city 120 to 370. The padding of 120 makes room above, and the
 * negative margin takes back the same padding below.
 */
const styles = StyleSheet.create({
  band: { paddingVertical: 40, backgroundColor: COLORS.violet1000 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 40 },
  half: { flex: 1 },
  words: { gap: 16 },
  pictures: { paddingVertical: RAISED },
  imgViewWrapper: { position: 'relative', height: HEIGHT, marginBottom: -RAISED },
  imgBg: { width: '100%', height: HEIGHT, borderRadius: 10 },
  imgAbsoluteBg: { width: '100%', position: 'absolute', height: HEIGHT, borderRadius: 10, top: -RAISED },
});
