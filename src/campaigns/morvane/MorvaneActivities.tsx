import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { CampaignSection, Cards, PictureCard, usePageBeside } from '../landing';
import { activitiesData } from './activitiesData';

/** What there is to take part in, now and soon. */
export const MorvaneActivities = () => (
  <CampaignSection title={translate('mrv_activities_title')}>
    <Cards step={2}>
      {activitiesData().map(({ id, payload, ...words }) => (
        <PictureCard key={id} {...words}>
          {payload ? <JoinButton to={payload} /> : <Button disabled title={translate('mrv_comming_soon')} />}
        </PictureCard>
      ))}
    </Cards>
  </CampaignSection>
);

/** Leads to the post that tells how to take part. */
const JoinButton = ({ to }: { to: RouteAction }) => (
  <Button type="light" title={translate('mrv_join_now')} onPress={usePageBeside(to)} />
);
