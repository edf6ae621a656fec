import { socialAddresses } from '@/features/home/sections/community';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { CampaignHero, OutsideLink } from '../landing';

export const MainHeroBanner = () => (
  <CampaignHero title="Solvira" heading={PAGE_HEADING} folder="/solvira-visual">
    <VText bold transform="capitalize" color="violet150" size={useLgScreen() ? 24 : 20}>
      {[translate('solvira_confidence'), translate('solvira_self_control'), translate('solvira_earn_money')].join(
        ' - ',
      )}
    </VText>
    <VText color="white">{translate('solvira_intro_desc')}</VText>
    <OutsideLink address={socialAddresses().facebook} icon="facebook-squared" title={translate('solvira_join_fb')} />
  </CampaignHero>
);
