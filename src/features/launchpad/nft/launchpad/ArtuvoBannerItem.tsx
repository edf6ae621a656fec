import { StyleSheet, View } from 'react-native';
import { getCurrentLocale } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { getCurrentLocaleArtuvo } from '../translator/getCurrentLocaleArtuvo';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';
import type { ArtuvoBanner } from './bannerList';

interface Props {
  banner: ArtuvoBanner;
  /** The narrower form of the picture. */
  isMobile?: boolean;
}

const HEIGHT = 200;

/**
 * A picture with words in it; whoever doesn't see it is told them. There are such pictures in few languages: in any other
 * one we write the words ourselves.
 */
export const ArtuvoBannerItem = ({ banner: { index, scene, to }, isMobile }: Props) => {
  const words = useArtuvoTranslate()(`projects.banner.${index}`);
  const locale = getCurrentLocaleArtuvo();
  return (
    <RootLink to={to} variant="none" block>
      {locale === getCurrentLocale() ? (
        <VImage
          src={`/artuvo-launchpad-banner-${index}-${locale}${isMobile ? '-mobile' : ''}.png`}
          alt={words}
          height={HEIGHT}
          resizeMode="contain"
          lazyload={false}
        />
      ) : (
        <View style={styles.scene}>
          <VImage src={scene} height={HEIGHT} lazyload={false} />
          <View style={styles.words}>
            <VText type="h4" color="white" align="center">
              {words}
            </VText>
          </View>
        </View>
      )}
    </RootLink>
  );
};

const styles = StyleSheet.create({
  scene: { width: '100%', maxWidth: 2 * HEIGHT, alignSelf: 'center' },
  words: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(29,22,39,0.45)',
  },
});
