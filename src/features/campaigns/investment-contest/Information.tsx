import { translate } from '@/i18n';
import { CampaignSection } from '../landing';

/** One thing to know before one signs up. */
export const Information = ({ about }: { about: 'capital' | 'profit' | 'risk' }) => (
  <CampaignSection
    title={translate(`investment_contest_${about}`)}
    text={translate(`investment_contest_${about}_text`)}
  />
);
