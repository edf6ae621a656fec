import { View } from 'react-native';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Section } from '@/ui/classic/Section';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

export function HeaderSection() {
  const isWide = useLgScreen();
  return (
    <Section
      size="lg"
      negative
      backgroundImage={`/artuvo-live-support-banner${isWide ? '' : '-mobile'}.png`}
      backgroundImageLazyload={false}
    >
      <View style={{ gap: 8 }}>
        <VText type={isWide ? 'd4' : 'h2'} heading={PAGE_HEADING} color="white">
          {translate('artuvo_investment_guide')}
        </VText>
        <VText color="white">{translate('artuvo_live_and_detailed_support')}</VText>
      </View>
    </Section>
  );
}
