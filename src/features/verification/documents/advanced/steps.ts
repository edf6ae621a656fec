import { DOCUMENT_SOURCES_MAP, type DocumentType, type KycDocument } from '../../records';
import type { TakenDocument, TakenDocuments } from './records';

/** In the order in which they are asked for and handed in. The sides of a card go together or not at all. */
const STEPS = [
  { name: 'id_over_paper', types: ['id_over_paper'] },
  { name: 'voter_id', types: ['front_voter_id', 'back_voter_id'] },
  { name: 'man_hold_id_video', types: ['man_hold_id_video'] },
  { name: 'dob_proof', types: ['dob_proof'] },
] as const satisfies { name: string; types: DocumentType[] }[];

export type Step = (typeof STEPS)[number];

export const stepsFor = (asked: DocumentType[]): Step[] =>
  STEPS.filter(({ types }) => types.some(type => asked.includes(type)));

export const isTaken = ({ types }: Step, taken: TakenDocuments) => types.every(type => taken[type]?.address);

const toDocument = (document_type: DocumentType, { address, instruction }: TakenDocument): KycDocument => ({
  document_type,
  source: DOCUMENT_SOURCES_MAP.UPLOAD,
  [document_type === 'man_hold_id_video' ? 'remote_video_url' : 'remote_image_url']: address,
  ...(instruction && { random_instruction: instruction }),
});

/** What is handed in of what was taken. */
export const documentsFor = (asked: DocumentType[], taken: TakenDocuments): KycDocument[] =>
  stepsFor(asked)
    .filter(step => isTaken(step, taken))
    .flatMap(({ types }) => types.flatMap(type => (taken[type] ? toDocument(type, taken[type]) : [])));
