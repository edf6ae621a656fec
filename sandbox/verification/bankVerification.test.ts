/*
 * Checks that a bank account in the user's own name leads to level 3, and that wrong names use up
 * a limited number of attempts.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
const path = '/api/v1/bank_verifications';
const account = { bank_name: 'Vietcombank', account_number: '0071001234567', proof_attachment_url: null };

test("the user's own name brings the third level, written as banks write it", async () => {
  const linh = exchange.as('linh');
  // Capitals, missing accents and a doubled space must not count as another name.
  const { body } = await linh('POST', path, { ...account, account_name: 'TRAN  THI LINH' });
  expect(body.bank_verification.status).toBe('verifying');
  // The check takes 5000 milliseconds on the sandbox clock.
  exchange.sandbox.clock.advance(5000);
  expect((await linh('GET', path)).body.bank_verification.status).toBe('verified');
  expect((await linh('GET', '/api/v1/users/me')).body.level).toBe(3);
});

test('the third other name ends it, and nobody without documents begins', async () => {
  const linh = exchange.as('linh');
  const attempt = async () => (await linh('POST', path, { ...account, account_name: 'NGUYEN VAN AN' })).body;
  expect(await attempt()).toMatchObject({ rejected_count: 1, disabled: false });
  await attempt();
  expect(await attempt()).toMatchObject({ disabled: true, bank_verification: { status: 'permanently_rejected' } });
  // Even the right name comes too late once the third wrong one has closed the check.
  expect((await linh('POST', path, { ...account, account_name: 'TRAN THI LINH' })).status).toBe(422);
  expect((await exchange.as('hoa')('POST', path, { ...account, account_name: 'LE THI HOA' })).status).toBe(422);
});
