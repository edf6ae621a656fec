/*
 * Names the service whose operation waits for approval and shows in a lozenge the time for which
 * the approval is scheduled. Both facts come with the operation; nothing is read from the store.
 */
import { formatDateTime } from '@/core/dates';
import type { DelayedOperation } from '@/core/session/records';
import { translate, withSpace } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { AccountAlert } from './AccountAlert';

export const DelayedApprovalMessage = ({ operation }: { operation: DelayedOperation }) => (
  <AccountAlert variant="info" testID="delayed-approval-message">
    {withSpace(translate('service_delayed_approval_message', { service: operation.service }))}
    <Lozenge variant="success" size="md">
      {formatDateTime(operation.approve_scheduled_at_timestamp)}
    </Lozenge>
  </AccountAlert>
);
