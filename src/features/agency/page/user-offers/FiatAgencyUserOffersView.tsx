/*
 * Chooses between an invitation to create a first offer and the agent's page with bonus, yearly
 * estimate and offers. The bonus and the estimate ask for their own data, and they are mounted
 * only for someone with an offer, so nobody else causes those requests.
 */
import { StyleSheet, View } from 'react-native';
import { currentFiatToken, toUpperCase } from '@/core/amounts';
import type { OwnOffer } from '@/features/p2p/offers/records';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { CreateFiatAdsSection } from '../CreateFiatAdsSection';
import { EstimatedApr } from './estimated-apr/EstimatedApr';
import { FiatAgencyAdsTabs } from './FiatAgencyAdsTabs';
import { FiatAgencyUserOffersOverview } from './overview/FiatAgencyUserOffersOverview';

/**
 * Both sides of the agent's offers; a side without offers is an empty record, not a missing one.
 */
export interface AgentsOffers {
  userSellOffers: Record<string, OwnOffer>;
  userBuyOffers: Record<string, OwnOffer>;
}

export const FiatAgencyUserOffersView = withComponentMemo((offers: AgentsOffers) => {
  const token = toUpperCase(currentFiatToken());
  // One offer on either side is enough: no sell offers and one buy offer make an agent. The check
  // runs over all props, so a further prop would be counted as a side too.
  const isAgent = Object.values(offers).some(side => Object.keys(side).length > 0);
  if (!isAgent)
    return (
      <Card size="xl">
        <View style={styles.parts}>
          <VText type="h4" heading={2}>
            {translate('please_create_fiat_ads_to_become_agent', { fiat_token: token })}
          </VText>
          <CreateFiatAdsSection />
        </View>
      </Card>
    );
  return (
    <View style={styles.parts}>
      <FiatAgencyUserOffersOverview />
      <EstimatedApr />
      <FiatAgencyAdsTabs {...offers} currency={token} />
    </View>
  );
}, 'FiatAgencyUserOffersView');

const styles = StyleSheet.create({ parts: { gap: 16 } });
