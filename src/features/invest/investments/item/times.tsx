/*
 * Prints when an investment was bought and when it was sold, each as a label with a formatted
 * time. A timestamp of 0 draws nothing.
 */
import { formatDateTime } from '@/core/dates';
import { beforeValue, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import type { InvestmentRecord } from '../records';

type Swing = { swing: InvestmentRecord };

/**
 * Does not check the timestamp itself; both callers leave it out when there is none.
 */
const Time = ({ label, at }: { label: string; at: number }) => (
  <VText color="text500">{`${beforeValue(label)}${formatDateTime(at)}`}</VText>
);

/** When the coins were bought. */
export const StartedTime = ({ swing: { started_at_timestamp: at } }: Swing) =>
  at ? <Time label={translate('investment_started_time')} at={at} /> : null;

/** When they were sold. */
export const StoppedTime = ({ swing: { status, stopped_at_timestamp: at } }: Swing) =>
  at && status === 'stopped' ? <Time label={translate('investment_stopped_time')} at={at} /> : null;
