/*
 * Names the campaign and its end date in one centred line; the date string goes in unformatted.
 */
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

export interface DueDateProps {
  campaignName: string;
  dueDate: string;
}

/** How long the draws go on. */
export const DueDate = ({ campaignName: campaign_name, dueDate: due_date }: DueDateProps) => (
  <VText align="center">{translate('lucky_trade_due_date', { campaign_name, due_date })}</VText>
);
