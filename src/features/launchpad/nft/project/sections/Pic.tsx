import { StyleSheet, View } from 'react-native';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { STATUS } from '../../constants';
import { useProjectTitle } from '../../pieces/useProjectTitle';
import { getCurrentLocaleArtuvo } from '../../translator/getCurrentLocaleArtuvo';
import { useOpenProject } from '../useOpenProject';

/** The project's poster. It is shown from the first day of the sale on; until then a drawing stands there. */
export function Pic() {
  const isLarge = useLgScreen();
  const title = useProjectTitle(useOpenProject());
  const { pic, status } = useOpenProject();
  const poster = pic?.[getCurrentLocaleArtuvo()];
  if (poster && status !== STATUS.COMING_SOON) {
    const [maxWidth, height] = isLarge ? [478, 728] : [347, 523];
    return (
      <View style={[styles.frame, { maxWidth, aspectRatio: maxWidth / height }, !isLarge && styles.centred]}>
        <VImage src={poster.src} alt={title} height="100%" borderRadius={4} />
      </View>
    );
  }
  return (
    <View style={[styles.frame, styles.wall, isLarge ? styles.large : styles.small]}>
      <ImageSVG
        icon={isLarge ? 'artuvo-project-pic' : 'artuvo-project-pic-mobile'}
        width="100%"
        height={isLarge ? 200 : 120}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%' },
  centred: { alignSelf: 'center' },
  // Where the poster will hang.
  wall: { justifyContent: 'center', borderRadius: 4, backgroundColor: COLORS.white },
  large: { maxWidth: 585, height: 552 },
  small: { maxWidth: 356, height: 200, alignSelf: 'center' },
});
