/*
 * Checks which steps remain for given statuses, and from which step somebody who returns continues
 * and submits. The table compares whole lists, so order counts as much as membership. The last
 * test follows one list of steps through empty and then nearly complete values.
 */
import type { DocumentStatuses } from '../../records';
import { documentFlowValues } from './slice';
import { firstOpenStep, isSubmitStep, stepList } from './stepList';

/**
 * Here 'empty' means asked for but not handed in, whereas a status that is left out asks for
 * nothing: the first Vietnamese row has no `pan_card` and expects no PAN step.
 */
const everything: DocumentStatuses = {
  id: 'empty',
  face: 'empty',
  pan_card: 'empty',
  liveness_detection_face: 'empty',
};
const namesOf = (known: Parameters<typeof stepList>[0]) =>
  stepList(known).map(step => step.stepName.replace('_step', ''));

// With no country known, the PAN card is asked for even if its status is verified, as one row
// shows.
test.each<[string, Parameters<typeof stepList>[0], string[]]>([
  [
    'the first time, each country asks for its own',
    { docCountry: 'vn', documentStatuses: { id: 'empty', face: 'empty' } },
    ['select_country', 'select_id_type', 'upload_id_image', 'upload_face_image', 'enter_personal_info'],
  ],
  [
    'in India there is a PAN card, and no country to choose',
    { docCountry: 'in', documentStatuses: everything },
    [
      'upload_pan_card_image',
      'select_id_type',
      'upload_id_image',
      'upload_face_image',
      'enter_personal_info',
      'liveness_detection',
    ],
  ],
  [
    'a refused PAN card alone',
    {
      docCountry: 'in',
      documentStatuses: { id: 'verified', pan_card: 'rejected', liveness_detection_face: 'verified' },
    },
    ['upload_pan_card_image'],
  ],
  [
    'a refused face alone',
    { docCountry: 'vn', documentStatuses: { id: 'verified', face: 'rejected' } },
    ['upload_face_image'],
  ],
  [
    'nothing while reviewers look',
    { docCountry: 'vn', documentStatuses: { id: 'awaiting_review', face: 'verifying' } },
    [],
  ],
  [
    'a country that nobody knows yet',
    { documentStatuses: { id: 'verified', pan_card: 'verified' } },
    ['upload_pan_card_image'],
  ],
  [
    'a document without a date of birth',
    { docCountry: 'ng', documentStatuses: { id: 'verified' }, idType: 'nin_slip', documents: [] },
    ['upload_dob_proof'],
  ],
])('%s', (_, known, steps) => {
  expect(namesOf(known)).toEqual(steps);
});

test('whoever comes back with a new picture hands it in from there', () => {
  const { values: none } = documentFlowValues.select({});
  const steps = stepList({ docCountry: 'vn', documentStatuses: { id: 'rejected', face: 'verified' } });
  const picture = steps[2];
  if (!picture) throw new Error('There is no step for the picture.');
  expect(firstOpenStep(steps, none)?.stepName).toBe('select_country_step');
  // Personal info comes later and is still empty, so the picture can't be what submits.
  expect(isSubmitStep(picture, steps, none)).toBe(false);

  // Everything but `id_document_url` is filled, which leaves the picture as the only open step and
  // nothing unfilled after it.
  const told = {
    ...none,
    proposed_country_code: 'vn',
    id_type: 'passport',
    first_name: 'Nam',
    last_name: 'Tran',
    date_of_birth: '1990-01-01',
    id_number: '1',
  };
  expect(firstOpenStep(steps, told)).toBe(picture);
  expect(isSubmitStep(picture, steps, told)).toBe(true);
});
