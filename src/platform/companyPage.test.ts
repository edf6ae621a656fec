/*
 * Plays the web sign-in from leaving to coming back without a real change of page: the spy on
 * `load` keeps the address, from which the tests read the state that a matching answer must carry.
 * The tests share the module's stored question and waiting answer, so an answer that
 * `cameBackFrom` accepts has to be used up by `askCompany` before the next `leave`.
 */
import { browserPage } from './browserPage';
import { askCompany, cameBackFrom } from './companyPage.web';
import { settings } from './settings';

const load = jest.spyOn(browserPage, 'load').mockImplementation(() => {});
const comeBack = jest.fn();
Object.assign(window, { addEventListener: comeBack });
Object.assign(settings, { GOOGLE_CLIENT_ID: 'G1' });

/** Leaves for Google's page, and gives what that is asked. */
function leave() {
  const left = askCompany('GOOGLE', { merchantProdRef: 'P1' });
  left.catch(() => {});
  const { origin, searchParams } = new URL(load.mock.lastCall?.[0] ?? '');
  return { left, origin, asked: Object.fromEntries(searchParams) };
}

test('the website leaves for the company, and goes on with its answer', async () => {
  const { origin, asked } = leave();
  expect(origin).toBe('https://accounts.google.com');
  expect(asked).toMatchObject({ client_id: 'G1', redirect_uri: 'https://vantorix.test/login' });

  const answer = `state=${asked.state}&id_token=T1`;
  expect(cameBackFrom(answer)).toMatchObject({ company: 'GOOGLE', details: { merchantProdRef: 'P1' } });
  await expect(askCompany('GOOGLE')).resolves.toBe('T1');
  // The first return took the question out of the tab's storage, so the same fragment has no state
  // left to match.
  expect(cameBackFrom(answer)).toBeUndefined();
});

test('an answer that nobody here asked for signs nobody in', () => {
  leave();
  expect(cameBackFrom('state=another&id_token=T1')).toBeUndefined();
});

test('whoever goes back, by a button of the company or of the browser, has only changed their mind', async () => {
  const { asked } = leave();
  cameBackFrom(`state=${asked.state}&error=access_denied`);
  await expect(askCompany('GOOGLE')).rejects.toEqual({ error: 'CANCELLED' });

  const { left } = leave();
  // The listener is the second argument of `addEventListener`; `persisted` means that the browser
  // shows the page again as it was left.
  comeBack.mock.lastCall[1]({ persisted: true });
  await expect(left).rejects.toEqual({ error: 'CANCELLED' });
});
