/*
 * Follows one paper with a handwritten code from the instruction to the finished review. The clock
 * is moved by hand, so each step depends on the time that earlier steps have used up.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a paper with a code counts while the code is good, and only with that code', async () => {
  const { as, operate, sandbox, upload } = exchange;
  await operate('user-level', { username: 'nam', level: '1.5' });
  const nam = as('nam');
  const asked = async (query = '') => (await nam('GET', `/api/v1/users/document${query}`)).body.user_document;
  const code = async (query?: string) => (await asked(query)).required_document_specification[0].random_instruction;
  const show = (random_instruction: string) =>
    upload('nam', 'paper.png', { document_type: 'id_over_paper', random_instruction });
  const handIn = (remote_image_url: string, random_instruction?: string) =>
    nam('POST', '/api/v1/documents/upload_advanced_documents', {
      documents: [{ document_type: 'id_over_paper', source: 'upload', remote_image_url, random_instruction }],
    });

  const old = await code();
  // This outlasts the code, so the upload is refused and its answer has no address to give.
  sandbox.clock.advance(181_000);
  expect(await show(old)).toBeUndefined();

  // Whoever begins gets a code that lasts; what others have written already counts all the same.
  const written = await code();
  sandbox.clock.advance(100_000);
  expect(await code('?needed_seconds=60')).toBe(written);
  // After 100 seconds the code has at least 60 left but fewer than 120: the first question keeps
  // it, this one brings a new one.
  const fresh = await code('?needed_seconds=120');
  expect(fresh).not.toBe(written);
  expect(await code()).toBe(fresh);
  expect(await show(written)).toBeDefined();
  const paper = await show(fresh);
  // This picture was uploaded without a code, so naming one now doesn't help.
  expect((await handIn(await upload('nam', 'other.png'), fresh)).status).toBe(422);
  expect((await handIn(paper)).status).toBe(422);
  expect((await handIn(paper, fresh)).body).toEqual({ doc_status: 'awaiting_review' });
  sandbox.clock.advance(10_000);
  expect(await asked()).toMatchObject({ doc_status: 'verified', required_document_specification: [] });
});
