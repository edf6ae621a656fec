/*
 * Checks the pages of open positions in both forms: the list with whole texts, as vn has it, and
 * the list of links with a page for each position, as za has it.
 */
import { useSite } from '../testing';
import { firstJobs } from './firstJobs';

const { viewOf } = useSite();

test('open positions can be read without code: whole on the older pages, on the newer ones each on its own', async () => {
  const view = viewOf(firstJobs);
  const vietnam = await view('/home/vn-en/careers');
  expect(vietnam?.body).toContain('<li>Measure our app on slow phones and lines</li>');
  expect(vietnam?.body).toContain('payments &amp; wallets');
  expect(vietnam?.body).not.toContain('Thailand');
  expect((await view('/home/za/careers'))?.body).toContain('href="/home/za/careers/android-engineer"');

  const job = await view('/home/za/careers/android-engineer');
  expect(job).toMatchObject({ title: 'Android engineer', body: expect.stringContaining('<li>Measure our app') });
  expect(job?.head).toContain('content="Make our app quick on phones that cost 100 dollars."');
  expect(await view('/home/za/careers/astronaut')).toMatchObject({ status: 404 });
  // The same position exists for za, but vn has no pages for single positions, so this is a 404.
  expect(await view('/home/vn/careers/android-engineer')).toMatchObject({ status: 404 });
  expect(await view('/home/vn/press')).toBeUndefined();
});
