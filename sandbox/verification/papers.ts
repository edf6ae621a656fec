import type { DocumentStatuses, DocumentType, UserDocument, VerificationStatus } from '@/features/verification/records';
import { said } from '../core/languages';
import { refuse } from '../core/refuse';
import type { Sandbox } from '../core/sandbox';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { serverSettings } from '../environment/settings';
import { prove } from './prove';

interface Instruction {
  text: string;
  /** Unix seconds. */
  until: number;
}

/** What the reviewers know of somebody. */
interface Folder {
  statuses: DocumentStatuses;
  reasons: NonNullable<UserDocument['document_reasons']>;
  /** The newest last. One that was replaced is good until its own time is over. */
  instructions: Partial<Record<DocumentType, Instruction[]>>;
  willBeBanned?: boolean;
}

interface Papers {
  /** As their pages see it, with instructions that last for so long. */
  of(user: SandboxUser, neededSeconds?: number): UserDocument;
  /**
   * Takes documents in. Reviewers look at them for a while; the files' names tell them what to think. What came by an
   * outside check has none.
   */
  handIn(user: SandboxUser, documents: Partial<Record<DocumentType, string[]>>): void;
  /** Whether somebody was told to write or say this beside a document, not more than three minutes ago. */
  isInstructed(user: SandboxUser, type: DocumentType, text: string): boolean;
  /** Decides about everything that is asked of somebody, whether it was handed in or not. */
  decide(user: SandboxUser, status: VerificationStatus, reason?: string): void;
  /** They prove who they are in another way from now on. */
  startAnew(user: SandboxUser): void;
}

export const INSTRUCTION_SECONDS = 180;

/** Documents that are asked for only together with something written or said. */
const INSTRUCTED: DocumentType[] = ['id_over_paper', 'man_hold_id_video'];

/** By country; elsewhere a paper with a few words is enough. */
const FULL_UPLOADS: Record<string, DocumentType[]> = {
  ng: ['id_over_paper', 'man_hold_id_video'],
  in: ['id_over_paper', 'front_voter_id', 'back_voter_id'],
};

/** What is asked of somebody, for the level in between and for the second one. */
function askedOf(sandbox: Sandbox, { record }: SandboxUser): { basic: DocumentType[]; full: DocumentType[] } {
  const country = record.doc_country ?? '';
  const ofIndia: DocumentType[] = country === 'in' ? ['pan_card'] : [];
  if (record.using_passbase_ekyc || record.using_sumsub_ekyc) return { basic: [], full: ['id'] };
  if (record.using_vantorix_ekyc) return { basic: [], full: ['id', 'liveness_detection_face'] };
  if (record.using_liveness_detection) return { basic: [], full: [...ofIndia, 'id', 'liveness_detection_face'] };
  const { level_1b_enabled } = serverSettings(sandbox).of(record.country_code ?? '');
  return {
    basic: level_1b_enabled ? ['id', 'face', ...ofIndia] : [],
    full: FULL_UPLOADS[country] ?? ['id_over_paper'],
  };
}

const worstFirst: VerificationStatus[] = [
  'permanently_rejected',
  'rejected',
  'awaiting_review',
  'verifying',
  'temporarily_verified',
];

/** What several documents come to. */
function together(statuses: VerificationStatus[]): VerificationStatus {
  if (statuses.every(status => status === 'empty')) return 'empty';
  const refused = worstFirst.slice(0, 2).find(status => statuses.includes(status));
  if (refused) return refused;
  if (statuses.includes('empty')) return 'uploading';
  return worstFirst.find(status => statuses.includes(status)) ?? 'verified';
}

/** What the reviewers say to a picture whose name holds this word. */
const verdicts: Record<string, { status: VerificationStatus; reason: string }> = {
  blurred: {
    status: 'rejected',
    reason: said(
      "We can't read this photo. Take it again in good light.",
      'Ảnh không đọc được. Hãy chụp lại ở nơi đủ sáng.',
    ),
  },
  forged: {
    status: 'permanently_rejected',
    reason: said('This document has been changed.', 'Giấy tờ này đã bị chỉnh sửa.'),
  },
  stolen: {
    status: 'rejected',
    reason: said('This document belongs to someone else.', 'Giấy tờ này là của người khác.'),
  },
};

/** The documents of everybody, and the reviewers who look at them. */
export const papers = service((sandbox): Papers => {
  const { clock, files, notices, random } = sandbox;
  const folders = new Map<number, Folder>();

  function folderOf({ id }: SandboxUser) {
    const folder = folders.get(id) ?? { statuses: {}, reasons: {}, instructions: {} };
    folders.set(id, folder);
    return folder;
  }

  /** Every document that is asked for, and how it stands. */
  function statusesOf(user: SandboxUser): DocumentStatuses {
    const { basic, full } = askedOf(sandbox, user);
    const { basic_doc_status, doc_status } = user.record;
    const of = (types: DocumentType[], status?: string) =>
      types.map(type => [type, status === 'verified' ? 'verified' : 'empty']);
    return {
      ...Object.fromEntries([
        ...of(full, doc_status),
        ...of(basic, doc_status === 'verified' ? doc_status : basic_doc_status),
      ]),
      ...folderOf(user).statuses,
    };
  }

  /** Somebody's papers have moved: so may their level. */
  function settle(user: SandboxUser) {
    const { basic, full } = askedOf(sandbox, user);
    const statuses = statusesOf(user);
    const of = (types: DocumentType[]) => together(types.map(type => statuses[type] ?? 'empty'));
    prove(sandbox, user, {
      ...(basic.length > 0 && { basic_doc_status: of(basic) }),
      doc_status: of(full),
    });
  }

  function judge(user: SandboxUser, type: DocumentType, addresses: string[]) {
    const folder = folderOf(user);
    const names = addresses.map(address => files.find(address.split('/').pop() ?? '')?.name.toLowerCase() ?? '');
    const word = Object.keys(verdicts).find(one => names.some(name => name.includes(one)));
    const verdict = word ? verdicts[word] : undefined;
    folder.statuses[type] = verdict?.status ?? 'verified';
    if (verdict) folder.reasons[type] = verdict.reason;
    if (word === 'stolen') folder.willBeBanned = true;
  }

  /** Nobody has to wait on the page for it. */
  function tellOutcome(user: SandboxUser, types: DocumentType[]) {
    const { statuses } = folderOf(user);
    const outcome = together(types.map(type => statuses[type] ?? 'empty'));
    if (outcome !== 'verified' && !outcome.endsWith('rejected')) return;
    notices.notify(user.id, {
      message:
        outcome === 'verified'
          ? said('Your documents are accepted.', 'Giấy tờ của bạn đã được chấp nhận.')
          : said("One of your documents wasn't accepted.", 'Một giấy tờ của bạn chưa được chấp nhận.'),
      path: `/home/${user.record.country_code}/kyc`,
    });
  }

  const goodInstructions = (user: SandboxUser, type: DocumentType, neededSeconds = 0) =>
    folderOf(user).instructions[type]?.filter(({ until }) => until > clock.seconds() + neededSeconds) ?? [];

  function instructionFor(user: SandboxUser, type: DocumentType, neededSeconds?: number) {
    const known = goodInstructions(user, type, neededSeconds).at(-1);
    if (known) return known;
    const text = Array.from({ length: 6 }, () => random.pick([...'ABCDEFGHJKLMNPQRSTUVWXYZ'])).join('');
    const fresh = { text, until: clock.seconds() + INSTRUCTION_SECONDS };
    folderOf(user).instructions[type] = [...goodInstructions(user, type), fresh];
    return fresh;
  }

  return {
    of(user, neededSeconds) {
      const { basic, full } = askedOf(sandbox, user);
      const statuses = statusesOf(user);
      const { reasons, willBeBanned } = folderOf(user);
      const isMissing = (type: DocumentType) => ['empty', 'rejected'].includes(statuses[type] ?? '');
      const missing = basic.some(isMissing) ? basic.filter(isMissing) : full.filter(isMissing);
      return {
        document_statuses: statuses,
        document_reasons: reasons,
        required_basic_documents: basic,
        required_document_specification: missing.map(type => {
          if (!INSTRUCTED.includes(type)) return { document_type: type };
          const { text, until } = instructionFor(user, type, neededSeconds);
          return { document_type: type, random_instruction: text, expired_at_timestamp: until };
        }),
        will_be_banned_soon: willBeBanned,
        doc_status: user.record.doc_status as VerificationStatus,
        documents: Object.entries(statuses).map(([type, status]) => ({ document_type: type as DocumentType, status })),
      };
    },
    handIn(user, documents) {
      const folder = folderOf(user);
      if (folder.willBeBanned || user.record.doc_status === 'permanently_rejected')
        refuse("We can't take more documents from you.", 'Chúng tôi không thể nhận thêm giấy tờ của bạn.');
      const types = Object.keys(documents) as DocumentType[];
      const become = (status: VerificationStatus) => {
        for (const type of types) folder.statuses[type] = status;
        settle(user);
      };
      for (const type of types) delete folder.reasons[type];
      become('awaiting_review');
      // Whoever began anew meanwhile, or was decided about, has nothing left here to look at.
      const are = (status: VerificationStatus) =>
        folders.get(user.id) === folder && types.every(type => folder.statuses[type] === status);
      clock.after(2000, () => {
        if (are('awaiting_review')) become('verifying');
      });
      clock.after(6000, () => {
        if (!are('verifying')) return;
        for (const type of types) judge(user, type, documents[type] ?? []);
        settle(user);
        tellOutcome(user, types);
      });
    },
    isInstructed: (user, type, text) => goodInstructions(user, type).some(known => known.text === text),
    decide(user, status, reason) {
      const { basic, full } = askedOf(sandbox, user);
      const folder = folderOf(user);
      const isBasic = basic.length > 0 && user.record.basic_doc_status !== 'verified';
      for (const type of isBasic ? basic : full) {
        folder.statuses[type] = status;
        if (reason) folder.reasons[type] = reason;
        else delete folder.reasons[type];
      }
      settle(user);
      tellOutcome(user, isBasic ? basic : full);
    },
    startAnew(user) {
      folders.delete(user.id);
      settle(user);
    },
  };
});
