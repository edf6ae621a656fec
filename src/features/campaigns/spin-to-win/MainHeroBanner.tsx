/*
 * Opens the Spin to Win page with a title, a line of text and a community link that carries the
 * campaign's query.
 */
import { withQuery } from '@/core/http/address';
import { socialAddresses } from '@/features/home/sections/community';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { CampaignHero, OutsideLink } from '../landing';
import { campaign } from './campaign';

export function MainHeroBanner() {
  // May be empty: the `&&` below then passes it on as it is and spares `withQuery` the call.
  const { twitter } = socialAddresses();
  return (
    <CampaignHero title={translate('spin_to_win')} folder="/spin-to-win">
      <VText color="white">{translate('spin_hero_text')}</VText>
      <OutsideLink
        address={twitter && withQuery(twitter, campaign)}
        icon="twitter-black"
        title={translate('spin_join_community')}
      />
    </CampaignHero>
  );
}
