import type { LivenessVerification } from '@/features/verification/liveness/records';
import type { DocumentType } from '@/features/verification/records';
import { refuse } from '../core/refuse';
import { secretCode } from '../core/secrets';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { papers } from './papers';

interface Standing {
  verification: LivenessVerification | null;
  /** In a row. */
  failures: number;
}

/** With what the reviewers take afterwards, nobody waits longer than ten seconds. */
const RESULT_AFTER = 3000;

/** What the exchange does with the keys of a service that looks at one kind of document in its place. */
const outsideCheck = (document: DocumentType) =>
  service(sandbox => {
    const { clock, rooms } = sandbox;
    const keys = new Map<string, string>();
    const standings = new Map<number, Standing>();
    let nextFails = false;

    const of = ({ id }: SandboxUser) => {
      const standing = standings.get(id) ?? { verification: null, failures: 0 };
      standings.set(id, standing);
      return standing;
    };
    /** Pages that wait for a check, also on another device, hear that something has happened. */
    const tell = ({ id, record: { doc_status, level } }: SandboxUser) =>
      rooms.send(`${id}:user_${id}`, 'doc_status_changed', { doc_status, level });

    return {
      of,
      /** The service has seen what it looks for. */
      newKeyFor(username: string) {
        const key = secretCode(20);
        keys.set(key, username);
        return key;
      },
      /** The next one can't be finished. */
      failNext() {
        nextFails = true;
      },
      fail(user: SandboxUser) {
        of(user).failures += 1;
        tell(user);
        return { continuous_failed_count: of(user).failures };
      },
      take(user: SandboxUser, key: string) {
        // Each counts once, and for nobody else.
        if (keys.get(key) !== user.record.username)
          refuse('This check is over. Start a new one.', 'Lần kiểm tra này đã kết thúc. Hãy bắt đầu lại.');
        keys.delete(key);
        const verification = { status: 'verifying', identity_access_key: key };
        standings.set(user.id, { verification, failures: 0 });
        tell(user);
        const isError = nextFails;
        nextFails = false;
        clock.after(RESULT_AFTER, () => {
          const standing = of(user);
          if (standing.verification !== verification) return;
          if (isError) verification.status = 'error';
          else standing.verification = null;
          // Whoever proves who they are in another way by now is no longer asked for it.
          const isAsked = papers(sandbox).of(user).document_statuses?.[document] !== undefined;
          if (!isError && isAsked) papers(sandbox).handIn(user, { [document]: [] });
          tell(user);
        });
        return true;
      },
    };
  });

export const faceCheck = outsideCheck('liveness_detection_face');
export const idCheck = outsideCheck('id');
