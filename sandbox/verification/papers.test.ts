/*
 * Runs the reviewers of `papers` against the sandbox's clock, with picture names that decide their
 * verdict. The helper uploads one picture for each document, hands them in together and returns
 * the status before and after the review.
 */
import type { DocumentType } from '@/features/verification/records';
import { useExchange } from '../testing';
import { papers } from './papers';

const exchange = useExchange();

/** Hands in documents with pictures of these names, and waits for the reviewers. */
async function handIn(username: string, documents: Partial<Record<DocumentType, string>>) {
  const { sandbox } = exchange;
  const user = sandbox.users.named(username);
  const addressed: Partial<Record<DocumentType, string[]>> = {};
  for (const [type, name] of Object.entries(documents))
    addressed[type as DocumentType] = [await exchange.upload(username, name)];
  papers(sandbox).handIn(user, addressed);
  // Both strings are copied before the clock moves, while the review is still to come.
  const { doc_status, basic_doc_status } = user.record;
  // Longer than the six seconds after which the reviewers decide.
  sandbox.clock.advance(10_000);
  return { before: { doc_status, basic_doc_status }, after: user.record, papers: papers(sandbox).of(user) };
}

test('basic documents bring the level in between, a paper with a code the second', async () => {
  await exchange.operate('phone-status', { username: 'nam' });
  const basic = await handIn('nam', { id: 'id.png', face: 'face.png' });
  expect(basic.before.basic_doc_status).toBe('awaiting_review');
  expect(basic.after).toMatchObject({ level: 1.5, basic_doc_status: 'verified', doc_status: 'empty' });
  expect(basic.papers.required_document_specification).toMatchObject([
    { document_type: 'id_over_paper', random_instruction: expect.stringMatching(/^[A-Z]{6}$/) },
  ]);

  const full = await handIn('nam', { id_over_paper: 'paper.png' });
  expect(full.after).toMatchObject({ level: 2, doc_status: 'verified' });
  expect(full.papers.required_document_specification).toEqual([]);
});

// One refusal decides the sum: `rejected` beside two `verified` still comes to `rejected`.
test('a blurred picture is refused alone and with its reason; a stolen document ends it', async () => {
  const blurred = await handIn('diya', { id: 'blurred.png', pan_card: 'pan.png', liveness_detection_face: 'face.png' });
  expect(blurred.after.doc_status).toBe('rejected');
  expect(blurred.papers.document_statuses).toEqual({
    id: 'rejected',
    pan_card: 'verified',
    liveness_detection_face: 'verified',
  });
  expect(Object.keys(blurred.papers.document_reasons ?? {})).toEqual(['id']);

  // The other two kept their `verified`, so a new picture of the ID alone completes the set.
  expect((await handIn('diya', { id: 'id.png' })).after.level).toBe(2);
  expect((await handIn('hoa', { id: 'stolen.png' })).papers.will_be_banned_soon).toBe(true);
});

test('who changes to another way begins anew, and an old decision no longer counts', async () => {
  const { sandbox, as } = exchange;
  // An empty list has no name to judge, like a document from an outside check.
  papers(sandbox).handIn(sandbox.users.named('sizwe'), { id: [] });
  const sizwe = as('sizwe');
  expect((await sizwe('POST', '/api/v1/users/change_verify_method')).body.new_method).toBe('upload');
  // The steps due after two and six seconds still run, but they find that the folder they began
  // with is gone and change nothing.
  sandbox.clock.advance(10_000);
  expect((await sizwe('GET', '/api/v1/users/me')).body.doc_status).toBe('empty');
});
