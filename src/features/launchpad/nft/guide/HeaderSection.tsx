/*
 * Draws the guide's banner: a title and a line in white over a picture.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { Section } from '@/ui/classic/Section';
import { useLgScreen } from '@/ui/kit/config/screens';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';

export function HeaderSection() {
  // Narrow screens get '/artuvo-live-support-banner-mobile.png', wide ones the same name without
  // '-mobile'. Lazy loading is off for both, as the banner heads the page and is seen at once.
  const isWide = useLgScreen();
  return (
    <Section
      size="lg"
      negative
      backgroundImage={`/artuvo-live-support-banner${isWide ? '' : '-mobile'}.png`}
      backgroundImageLazyload={false}
    >
      <View style={{ gap: 8 }}>
        <LandingTitle color="white">{translate('artuvo_investment_guide')}</LandingTitle>
        <VText color="white">{translate('artuvo_live_and_detailed_support')}</VText>
      </View>
    </Section>
  );
}
