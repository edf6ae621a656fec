import { View } from 'react-native';
import { Section } from '@/ui/classic/Section';
import { ArtuvoFeatureToggleGuard } from '../pieces/ArtuvoFeatureToggleGuard';
import { Guide } from '../pieces/Guide';
import { ArtuvoProjectsList } from '../projects/ArtuvoProjectsList';
import { ArtuvoNewsList } from './news/ArtuvoNewsList';
import { Opening } from './Opening';
import { Tokenomics } from './Tokenomics';

/** Creative projects whose NFTs can be bought, and what there is to know about them. */
export const ArtuvoLaunchpadView = () => (
  <ArtuvoFeatureToggleGuard>
    <Opening />
    <Section>
      <View style={{ gap: 32 }}>
        <ArtuvoProjectsList />
        <Guide title="artuvo_investment_guide" />
        <Tokenomics />
        <ArtuvoNewsList />
      </View>
    </Section>
  </ArtuvoFeatureToggleGuard>
);
