/** What a place for files can ask for. The pictures of iPhones stand apart: few browsers show them to anybody else. */
export type Media = 'image' | 'heic' | 'video' | 'pdf';

interface FileKind {
  media: Media;
  type: string;
  /** How such a file begins, after so many bytes. */
  begins: string[];
  after?: number;
}

/** The files that we take, by the names that people know them by. */
const FILE_KINDS: Record<string, FileKind> = {
  JPG: { media: 'image', type: 'image/jpeg', begins: ['\xff\xd8\xff'] },
  PNG: { media: 'image', type: 'image/png', begins: ['\x89PNG\r\n\x1a\n'] },
  WEBP: { media: 'image', type: 'image/webp', begins: ['WEBP'], after: 8 },
  HEIC: { media: 'heic', type: 'image/heic', begins: ['ftyphei', 'ftyphev', 'ftypmif1', 'ftypmsf1'], after: 4 },
  MP4: {
    media: 'video',
    type: 'video/mp4',
    begins: ['ftypiso', 'ftypmp4', 'ftypavc1', 'ftypM4V', 'ftypMSNV', 'ftypdash', 'ftyp3g'],
    after: 4,
  },
  MOV: { media: 'video', type: 'video/quicktime', begins: ['ftypqt', 'moov', 'wide'], after: 4 },
  WEBM: { media: 'video', type: 'video/webm', begins: ['\x1a\x45\xdf\xa3'] },
  PDF: { media: 'pdf', type: 'application/pdf', begins: ['%PDF-'] },
};

/** As many bytes tell what a file is. */
export const BEGINNING = 16;

/** What a file is by its own first bytes. Its name, and what its sender says about it, can be anything. */
export function typeOfFile(beginning: Uint8Array): string {
  const text = String.fromCharCode(...beginning.subarray(0, BEGINNING));
  const isOne = ({ begins, after }: FileKind) => begins.some(sign => text.startsWith(sign, after));
  return Object.values(FILE_KINDS).find(isOne)?.type ?? 'application/octet-stream';
}

/** Names and types of what such a place takes. */
export const kindsOf = (media: readonly Media[]) =>
  Object.entries(FILE_KINDS).flatMap(([name, kind]) => (media.includes(kind.media) ? [{ name, type: kind.type }] : []));
