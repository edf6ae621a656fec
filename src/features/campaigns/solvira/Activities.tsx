import { translate } from '@/i18n';
import { BesideButton, CampaignSection, Cards, PictureCard } from '../landing';
import { hotActionData } from './activitiesData';

/** What there is to take part in. */
export const Activities = () => (
  <CampaignSection
    title={translate('solvira_featured_activities')}
    text={`${translate('solvira_featured_activities_sub_one')}\n${translate('solvira_featured_activities_sub_two')}`}
  >
    <Cards step={3}>
      {hotActionData().map(({ payload, ...words }) => (
        <PictureCard key={words.src} {...words}>
          <BesideButton to={payload} title={translate('solvira_join_now')} />
        </PictureCard>
      ))}
    </Cards>
  </CampaignSection>
);
