import { View } from 'react-native';
import { Section } from '@/ui/classic/Section';
import { VText } from '@/ui/kit/VText';

/** A slogan of ours, the same in every language. */
export const Hero = () => (
  <Section negative size="lg">
    <View style={{ gap: 24 }}>
      <VText heading={1} type="d4">
        Earn money even while you sleep
      </VText>
      <VText size={18}>Enjoy increased leverage, no loans, no liquidations</VText>
    </View>
  </Section>
);
