/*
 * Opens the careers list and the page of a single job against a test server, in the newer or the
 * older design, and checks what is drawn, asked for and opened. The helper opens either page and
 * then sets the country and the design. The server's answers are set before that, since opening a
 * page starts its loads.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { rootSlice, updateServerEnvAction } from '@/core/env';
import { SERVER_ENV } from '@/core/env/globals';
import { openURL } from '@/platform/openURL';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as careers from '.';
import { jobItem } from './example';
import * as job from './job';

// The mock keeps a mail program from being opened and records the address for the test to read.
jest.mock('@/platform/openURL', () => ({ openURL: jest.fn() }));

const PATH = '/api/v1/job_items';

function open(page: typeof careers | typeof job, { isNewer = true, slug = '' } = {}) {
  // The root slice is added to the page's own, for the design is switched through its state.
  const features = [...page.features, { slices: [rootSlice] }];
  const opened = openPage({ ...page, features }, { slug });
  // The country and the design are both set before the test first waits for anything.
  SERVER_ENV.country = 'vn';
  act(() => void opened.store.dispatch(updateServerEnvAction({ about_us_v2_enabled: isNewer })));
  return opened;
}

test('the jobs of a country stand by department, each in its order', async () => {
  // Codes without 'vn' (6) and missing codes (7) keep a job out, while an empty list of codes
  // means every country. The department 'null' counts as none, so Cook joins Writer. The groups
  // follow their first jobs: Tech from 1, the nameless one from 2, Ops from 5.
  server.answers(PATH, [
    jobItem({ id: 1, job_title: 'Coder', department: 'Tech', country_codes: ['vn', 'th'] }),
    jobItem({ id: 2, job_title: 'Writer' }),
    jobItem({ id: 3, job_title: 'Cook', department: 'null' }),
    jobItem({ id: 4, job_title: 'Tester', department: 'Tech' }),
    jobItem({ id: 5, job_title: 'Guard', department: 'Ops' }),
    jobItem({ id: 6, job_title: 'Elsewhere', country_codes: ['th'] }),
    jobItem({ id: 7, job_title: 'Nowhere', country_codes: undefined }),
  ]);
  const { moves } = open(careers);
  await screen.findByText('Tech');
  const groups = screen.getAllByTestId('job-department');
  expect(
    groups.map(group =>
      within(group)
        .getAllByText(/^[A-Z]\w+( jobs)?$/)
        .map(text => text.props.children),
    ),
  ).toEqual([
    ['Tech', 'Coder', 'Tester'],
    ['Other jobs', 'Writer', 'Cook'],
    ['Ops', 'Guard'],
  ]);
  fireEvent.press(screen.getByText('Cook'), { nativeEvent: {} });
  // The jobs made here all keep the example's slug, so Cook leads to 'designer' too.
  expect(moves).toMatchObject([{ type: 'root.careerDetails', payload: { slug: 'designer' } }]);
});

test('a broken line is no lack of jobs', async () => {
  server.refuses(PATH, 'Not now.');
  open(careers, { isNewer: false });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText(/looking for anyone/)).toBeNull();
  // The same page now gets an empty answer, and only this one may say that nobody is wanted.
  server.answers(PATH, []);
  fireEvent.press(retry);
  expect(await screen.findByText(/looking for anyone/)).toBeOnTheScreen();
});

test('one applies by a mail that names the job, and sees up to three others', async () => {
  const shown = jobItem({ job_title: 'R&D lead', department: 'null' });
  // Five jobs in the list: the shown one, with id 1, is left out, and of the other four three are
  // drawn.
  server.answers(PATH, [shown, ...[2, 3, 4, 5].map(id => jobItem({ id, job_title: `Job ${id}` }))]);
  server.answers(`${PATH}/designer`, shown);
  open(job, { slug: 'designer' });
  // Neither term is set on the job, so both defaults are shown, and the department 'null' leaves
  // no empty place before them.
  expect(await screen.findByText('Full-time / From anywhere')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Apply' }));
  // An unescaped & would end the subject after the R.
  expect(openURL).toHaveBeenCalledWith('mailto:jobs@exchange.test?subject=R%26D%20lead');
  await screen.findByText('Job 2');
  expect(screen.getAllByText(/^Job \d/)).toHaveLength(3);
});

test('a job that nobody answers for cannot be applied for', async () => {
  const shown = jobItem({ contact_email: '' });
  // The list holds nothing but the job itself, so there are no others to offer and their heading
  // is missing as well.
  server.answers(PATH, [shown]);
  server.answers(`${PATH}/designer`, shown);
  open(job, { slug: 'designer' });
  await screen.findByText('You draw screens.');
  expect(screen.queryByRole('button', { name: 'Apply' })).toBeNull();
  expect(screen.queryByText(/also looking for/)).toBeNull();
});

test('only a job that is gone is not there; the older pages have none of its own', async () => {
  server.answers(PATH, []);
  server.refuses(`${PATH}/designer`, 'Not now.');
  open(job, { slug: 'designer' });
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeOnTheScreen();
  // The same address now fails with 404, and the page turns from offering a retry to saying that
  // the job does not exist.
  server.refuses(`${PATH}/designer`, 'Gone.', { status: 404 });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText("This page doesn't exist")).toBeOnTheScreen();
  screen.unmount();

  // With the first page unmounted and the log emptied, any request found below could only come
  // from the older design.
  server.requests = [];
  open(job, { isNewer: false, slug: 'designer' });
  expect(screen.getByText("This page doesn't exist")).toBeOnTheScreen();
  expect(server.requests).toEqual([]);
});
