import { View } from 'react-native';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Section } from '@/ui/classic/Section';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

export const HeaderSection = () => (
  <Section
    size="lg"
    negative
    backgroundImage={`/artuvo-live-support-banner${useLgScreen() ? '' : '-mobile'}.png`}
    backgroundImageLazyload={false}
  >
    <View style={{ gap: 8 }}>
      <VText size={24} bold heading={PAGE_HEADING} color="white">
        {translate('artuvo_investment_guide')}
      </VText>
      <VText color="white">{translate('artuvo_live_and_detailed_support')}</VText>
    </View>
  </Section>
);
