import { formatDateTime } from '@/core/dates';
import type { DelayedOperation } from '@/core/session/records';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { AccountAlert } from './AccountAlert';

export const DelayedApprovalMessage = ({ operation }: { operation: DelayedOperation }) => (
  <AccountAlert variant="info" testID="delayed-approval-message">
    {`${translate('service_delayed_approval_message', { service: operation.service })}\u00a0`}
    <Lozenge variant="success" size="md">
      {formatDateTime(operation.approve_scheduled_at_timestamp)}
    </Lozenge>
  </AccountAlert>
);
