import { messageLimits } from './messageLimits';
import { service } from './service';
import type { SandboxUser } from './users';

/** Within an hour. */
const MOST = 20;

/** Sends somebody a list that they asked for. Among hundreds of them a thief at an open browser could hide our warnings. */
export const mailList = service(sandbox => ({ id, record }: SandboxUser, subject: string, text: string) => {
  messageLimits(sandbox).count(`lists of ${id}`, MOST);
  sandbox.operator.send({ kind: 'mail', to: record.email, subject, text });
});
