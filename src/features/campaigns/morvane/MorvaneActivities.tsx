import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { BesideButton, CampaignSection, Cards, PictureCard } from '../landing';
import { activitiesData } from './activitiesData';

/** What there is to take part in, now and soon. */
export const MorvaneActivities = () => (
  <CampaignSection title={translate('mrv_activities_title')}>
    <Cards step={2}>
      {activitiesData().map(({ id, payload, ...words }) => (
        <PictureCard key={id} {...words}>
          {payload ? (
            <BesideButton to={payload} title={translate('mrv_join_now')} />
          ) : (
            <Button disabled title={translate('mrv_comming_soon')} />
          )}
        </PictureCard>
      ))}
    </Cards>
  </CampaignSection>
);
