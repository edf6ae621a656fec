/*
 * Offers the countries and documents to choose from, and takes in what people photographed or
 * typed. An upload is checked as a whole, its pictures are gathered by document type, and `papers`
 * has them reviewed. The chosen country is kept on the user's record, where `papers` reads it to
 * decide what to ask for.
 */
import type { DocumentRequirements, SubmittedDocuments } from '@/features/verification/ekyc/records';
import type {
  DocumentType,
  EkycAttachments,
  EkycDocumentEntry,
  RequiredDocument,
} from '@/features/verification/records';
import { said } from '../core/languages';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { papers } from './papers';

const COUNTRIES = ['vn', 'ng', 'in', 'za'];
/**
 * The only types an upload may hold; one entry of another type makes the whole upload fail.
 */
const STEPS = ['id', 'liveness_detection_face'];

const idCard = (): RequiredDocument => ({
  value: 'national_id',
  label: said('ID card', 'Căn cước công dân'),
  sides: 2,
});

/**
 * It has no sides to photograph: the typed number alone makes such an entry complete.
 */
const bvn = (): RequiredDocument => ({
  value: 'bvn',
  label: said('Bank verification number (BVN)', 'Số xác minh ngân hàng (BVN)'),
  sides: 0,
  meta: {
    fields: [
      {
        key: 'bvn',
        label: 'BVN',
        validation_regexes: [{ regex: '^\\d{11}$', error_message: said('has 11 digits.', 'gồm 11 chữ số.') }],
      },
    ],
  },
});

const passport = (): RequiredDocument => ({ value: 'passport', label: said('Passport', 'Hộ chiếu'), sides: 1 });

/** Every picture that somebody took, by its address. */
const picturesOf = ({ liveness, ...sides }: EkycAttachments = {}): string[] => [
  ...Object.values(sides).map(side => side.originalUrl),
  ...(liveness ? [...liveness.frameUrls, liveness.photoUrl] : []),
];

/** Documents and faces that people take with the app's own camera. */
export const ownCamera: SandboxFeature = sandbox => {
  const { api } = sandbox;
  // `handIn` can be taken off its object because it doesn't use `this`.
  const { handIn } = papers(sandbox);

  api.get('/api/v2/verifications/countries', async () => ({ country_codes: COUNTRIES }));

  api.get<{ Querystring: { country_code?: string } }>(
    '/api/v2/verifications/requirements',
    async ({ query }): Promise<DocumentRequirements> => ({
      required_documents: query.country_code === 'ng' ? [idCard(), bvn()] : [idCard(), passport()],
    }),
  );

  api.post<{ Body: { country_code: string } }>('/api/v2/verifications/update_country', async request => {
    const { record } = signedIn(request);
    if (!COUNTRIES.includes(request.body.country_code))
      refuse("We can't check documents of this country.", 'Chúng tôi chưa kiểm tra được giấy tờ của quốc gia này.');
    // This changes what `papers` asks for in an upload: `ng` adds a video to the paper with a
    // code, `in` adds both sides of a voter ID.
    record.doc_country = request.body.country_code;
    return true;
  });

  /** What is neither seen nor typed proves nothing. */
  const isComplete = ({ type, attachments, docInfo }: EkycDocumentEntry) => {
    const pictures = picturesOf(attachments);
    // `every` is true for an empty list, so the length has to be checked too. Two frames with an
    // empty `photoUrl` don't count as shown.
    const isShown = pictures.length > 0 && pictures.every(Boolean);
    return STEPS.includes(type) && (isShown || Object.values(docInfo ?? {}).some(Boolean));
  };

  api.post<{ Body: { documents?: EkycDocumentEntry[] } }>(
    '/api/v1/documents/upload_documents',
    async (request): Promise<SubmittedDocuments> => {
      const user = signedIn(request);
      const { documents = [] } = request.body;
      // All or nothing: one incomplete entry, or an empty list, hands in nothing and leaves the
      // status as it was.
      const success = documents.length > 0 && documents.every(isComplete);
      if (success) {
        const pictures: Partial<Record<DocumentType, string[]>> = {};
        // Entries of one type are joined, so two for `id` with two pictures and one become a
        // single list of three. An entry that was only typed adds an empty list.
        for (const { type, attachments } of documents)
          pictures[type as DocumentType] = [...(pictures[type as DocumentType] ?? []), ...picturesOf(attachments)];
        handIn(user, pictures);
      }
      // Read after `handIn`, which has already moved the documents to `awaiting_review` and
      // settled the status.
      return { success, doc_status: user.record.doc_status as SubmittedDocuments['doc_status'] };
    },
  );
};
