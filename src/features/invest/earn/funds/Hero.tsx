import { View } from 'react-native';
import { translate } from '@/i18n';
import { Section } from '@/ui/classic/Section';
import { VText } from '@/ui/kit/VText';

/** Our slogan for the funds. */
export const Hero = () => (
  <Section negative size="lg">
    <View style={{ gap: 24 }}>
      <VText heading={1} type="d4">
        {translate('earn_hero_title')}
      </VText>
      <VText size={18}>{translate('earn_hero_text')}</VText>
    </View>
  </Section>
);
