import { withQuery } from '@/core/http/address';
import { socialAddresses } from '@/features/home/sections/community';
import { VText } from '@/ui/kit/VText';
import { CampaignHero, OutsideLink } from '../landing';
import { campaign } from './campaign';

export function MainHeroBanner() {
  const { twitter } = socialAddresses();
  return (
    <CampaignHero title="Spin to win" folder="/spin-to-win">
      <VText color="white">Need ZAR asap? Swap your crypto directly to ZAR within 2 seconds.</VText>
      <OutsideLink address={twitter && withQuery(twitter, campaign)} icon="twitter-black" title="Join Our Community" />
    </CampaignHero>
  );
}
