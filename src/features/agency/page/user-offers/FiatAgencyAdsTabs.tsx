/*
 * Shows the agent's own offers under two tabs, with a button to create another. The chosen side is
 * local state and decides three things: which tab is marked, which offers are listed and which
 * type a new offer gets. Offers are named for what the agent does and tabs for what the customer
 * does, so the agent's sell offers stand under deposits.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { currentFiatToken } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import type { OfferType } from '@/features/p2p/offers/records';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useMdScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { UnderlineTab } from '@/ui/kit/UnderlineTab';
import { FiatAgencyOfferRow } from './FiatAgencyOfferRow';
import type { AgentsOffers } from './FiatAgencyUserOffersView';

interface FiatAgencyAdsTabsProps extends AgentsOffers {
  /** "NGNK" */
  currency: string;
}

/** The agent's offers for those who deposit, and for those who withdraw. */
export function FiatAgencyAdsTabs({ userSellOffers, userBuyOffers, currency }: FiatAgencyAdsTabsProps) {
  const stateGo = useStateGo();
  // Decides between tab names with the currency in them and the short ones.
  const hasRoom = useMdScreen();
  // 'sell' is tab 0 and 'buy' is tab 1. The tabs, currentTab and onChangeTab must keep to this
  // order, or a tab would list the offers of the other side.
  const [side, setSide] = useState<OfferType>('sell');
  // The offer takes the side of the open tab: from the withdrawals it starts as 'buy'.
  const create = () => stateGo({ type: 'root.offerCreate', payload: { mode: currentFiatToken(), type: side } });
  return (
    <View>
      <UnderlineTab
        size="large"
        layout="flex-start"
        tabSpacing={24}
        tabs={[
          { name: hasRoom ? translate('supporting_deposit_ads', { currency }) : translate('deposit_ads') },
          { name: hasRoom ? translate('supporting_withdrawal_ads', { currency }) : translate('withdrawal_ads') },
        ]}
        currentTab={side === 'sell' ? 0 : 1}
        onChangeTab={index => setSide(index === 0 ? 'sell' : 'buy')}
        right={<Button testID="btn-create-ad" size="small" title={translate('escrow_create_offer')} onPress={create} />}
      />
      <Space size="4x" />
      {Object.values(side === 'sell' ? userSellOffers : userBuyOffers).map(offer => (
        <View key={`fiat-agency-offers-${offer.id}`}>
          <FiatAgencyOfferRow offer={offer} />
          <Space size="3x" />
        </View>
      ))}
    </View>
  );
}
