import type { DocumentType } from '@/features/verification/records';
import { refuse } from '../core/refuse';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { papers } from './papers';

/** Pictures and videos that show something written or said for this very occasion. */
export const instructions = service(sandbox => {
  const shown = new Map<string, string>();
  return {
    /** Notes what a file that has just arrived is said to show. It has to arrive while the instruction is good. */
    note(user: SandboxUser, { document_type, random_instruction }: Record<string, string>, address: string) {
      if (!random_instruction) return;
      if (!papers(sandbox).isInstructed(user, document_type as DocumentType, random_instruction))
        refuse('document_uploading_time_has_expired');
      shown.set(address, random_instruction);
    },
    isShownIn: (address = '', instruction?: string) => shown.get(address) === instruction,
  };
});
