/*
 * Draws the headline from a record in which fields may be missing. The title decides whether
 * anything is drawn; picture, subtitle and button then depend on their own fields, and the button
 * needs both a link and a text.
 */
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { getUrlWithUtmSource } from '../getUrlWithUtmSource';
import type { MainBannerRecord } from '../records';

export interface MainBannerProps {
  /**
   * Partial, because the hook hands in an empty record until a banner has come.
   */
  mainBanner: Partial<MainBannerRecord>;
  countryCode: string;
}

/** A picture with a headline over it, and one thing to do. */
export function MainBannerView({ mainBanner, countryCode }: MainBannerProps) {
  const isWide = useMdScreen();
  const { title, subtitle, button_text, link, image_url, mobile_image_url } = mainBanner;
  // Without a title the whole band goes, so that an empty record leaves no violet box behind.
  if (!title) return null;
  // A narrow window takes the mobile picture. When that address is empty, `||` falls through to
  // `image_url`, which wide windows use in any case.
  const picture = (!isWide && mobile_image_url) || image_url;
  return (
    <View testID={`main-banner-${countryCode}`} style={styles.band}>
      {picture && (
        <View style={StyleSheet.absoluteFill}>
          <VImage src={picture} height="100%" lazyload={false} />
        </View>
      )}
      <VText heading={2} type={isWide ? 'h2' : 'h4'} color="white">
        {title}
      </VText>
      {subtitle ? (
        <VText type="l2" color="lightPurple800">
          {subtitle}
        </VText>
      ) : null}
      {link && button_text ? (
        <ExternalLink href={getUrlWithUtmSource(link, 'homepage_main_banner')} variant="none">
          <View style={styles.button}>
            <VText type="h6" color="primaryA">
              {button_text}
            </VText>
          </View>
        </ExternalLink>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: 8,
    minHeight: 200,
    padding: 24,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.violet1000,
  },
  button: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
});
