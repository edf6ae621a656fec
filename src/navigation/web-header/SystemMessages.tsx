import Badge, { SystemMessagesDialog } from '../system-messages';

/** What the operator tells everybody, behind a badge. */
export const SystemMessages = () => (
  <>
    <Badge />
    <SystemMessagesDialog />
  </>
);
