/*
 * Takes the pictures of an ID, a face and other basic papers, in one request or several, and hands
 * them to the papers for review. Everything is checked before the user's name or country is
 * changed, so a refused request leaves the record as it was.
 */
import type { BasicDocumentValues } from '@/features/verification/documents/basic/records';
import type { DocumentType } from '@/features/verification/records';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { papers } from './papers';

/**
 * Which field of the request carries the picture of which document type.
 */
const PICTURES = {
  id: 'id_document_url',
  face: 'face_document_url',
  pan_card: 'pan_card_document_url',
  dob_proof: 'dob_proof_document_url',
} satisfies Partial<Record<DocumentType, keyof BasicDocumentValues>>;

const ADULT = 18;

/** Pictures that people upload one by one, with what stands on the document. */
export const basicDocuments: SandboxFeature = sandbox => {
  const { api, clock, files } = sandbox;
  const { handIn } = papers(sandbox);

  /** Nobody hands in an address that was never uploaded as a picture. */
  const isPicture = (address: string) => files.find(address, 'image', 'heic') !== undefined;

  function checkPerson({ first_name, last_name, date_of_birth, id_number }: Partial<BasicDocumentValues>) {
    // Text of nothing but spaces counts as missing.
    if (![first_name, last_name, date_of_birth, id_number].every(text => text?.trim()))
      refuse('Tell us your name, date of birth and ID number.', 'Hãy nhập họ tên, ngày sinh và số giấy tờ.');
    const birthday = new Date(`${date_of_birth}T00:00:00Z`);
    birthday.setUTCFullYear(birthday.getUTCFullYear() + ADULT);
    // The 18th birthday itself is enough: born on 2008-03-01, one may trade from 2026-03-01,
    // midnight UTC. The comparison is turned round on purpose, since a date that can't be read
    // gives NaN, which would slip through a plain "later than now".
    if (!(birthday.getTime() <= clock.now()))
      refuse('You need to be 18 or older to trade here.', 'Bạn cần đủ 18 tuổi để giao dịch tại đây.');
  }

  api.post<{ Body: Partial<BasicDocumentValues> }>('/api/v1/documents/upload_basic_documents', async request => {
    const user = signedIn(request);
    const given = request.body;
    const pictures = Object.entries(PICTURES)
      .map(([type, field]) => [type, given[field]] as const)
      .filter((one): one is [string, string] => Boolean(one[1]));
    if (pictures.length === 0) refuse('Add a photo.', 'Hãy thêm ảnh.');
    if (!pictures.every(([, address]) => isPicture(address)))
      refuse("We don't have this photo. Upload it again.", 'Chưa có ảnh này. Hãy tải lại.');
    // Personal details are needed only with the ID; a face or another proof can follow alone.
    if (given.id_document_url) {
      checkPerson(given);
      // Bank accounts are compared with this name, so it stays fixed once the documents are
      // verified.
      if (user.record.basic_doc_status !== 'verified') user.realName = `${given.first_name} ${given.last_name}`;
    }
    // The country decides what else is asked for.
    if (given.proposed_country_code) user.record.doc_country = given.proposed_country_code;
    handIn(user, Object.fromEntries(pictures.map(([type, address]) => [type, [address]])));
    return { basic_doc_status: user.record.basic_doc_status };
  });
};
