import { translate } from '@/i18n';
import type { EkycDocumentEntry, RequiredDocument } from '../../../records';

/** The sides of an identity document, in the order in which they are photographed. */
const SIDES = [
  { key: 'frontside_step', description: 'ekyc_capture_side_description', name: 'ekyc_frontside_of_identity' },
  { key: 'backside_step', description: 'ekyc_capture_side_description', name: 'ekyc_backside_of_identity' },
] as const;

/** None: it is typed. A card has two, where nothing is said about it. */
export const countSides = ({ sides, meta }: RequiredDocument) => sides ?? (meta?.fields?.length ? 0 : SIDES.length);

export function sideOf(document: RequiredDocument, subStep: number) {
  const { key, description, name } = SIDES[subStep - 1] ?? SIDES[0];
  // A passport has no front or back, but one page that matters.
  const side = countSides(document) === 1 ? 'ekyc_photo_page' : name;
  return { key, description: translate(description), name: translate(side) };
}

export const sidesOf = (document: RequiredDocument) =>
  Array.from({ length: countSides(document) }, (_, index) => index + 1);

/** The side that is to be photographed next. */
export const missingSide = (document: RequiredDocument, entry?: EkycDocumentEntry) =>
  sidesOf(document).find(side => !entry?.attachments?.[`id_${side}`]?.originalUrl);

export const isComplete = (document: RequiredDocument, entry?: EkycDocumentEntry) =>
  countSides(document) > 0 ? !missingSide(document, entry) : Object.keys(entry?.docInfo ?? {}).length > 0;
