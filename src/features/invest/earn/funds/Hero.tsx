import { View } from 'react-native';
import { translate } from '@/i18n';
import { Section } from '@/ui/classic/Section';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';

/** Our slogan for the funds. */
export const Hero = () => (
  <Section negative size="lg">
    <View style={{ gap: 24 }}>
      <LandingTitle>{translate('earn_hero_title')}</LandingTitle>
      <VText size={18}>{translate('earn_hero_text')}</VText>
    </View>
  </Section>
);
