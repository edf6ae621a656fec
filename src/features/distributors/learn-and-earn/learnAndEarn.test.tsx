/*
 * Runs the pages against a faked server and a real store, and checks what is on the screen, which
 * requests were sent and where the navigation went. A test first sets the server's answers, then
 * opens a page and acts on it; changing an answer midway plays a change on the server. Waiting for
 * a text before checking that another is absent matters throughout, as nothing is there before the
 * answers come.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser, signUserIn } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed } from '@/core/socket/actions';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import type { WebPageProps } from '@/platform/webPageRecord';
import { openPage } from '@/testing/openPage';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { CourseDetailPage } from './course/CourseDetailPage';
import { mlmCourse, mlmLesson } from './example';
import { learnAndEarnFeature } from './feature';
import { fetchUserTrainingProgress, subscribeLae } from './home/actions';
import { CoursesContainer } from './home/CoursesContainer';
import { fetchMlmLesson } from './lesson/actions';
import { CongratulationPage } from './lesson/done/CongratulationPage';
import { LessonDetailPage } from './lesson/LessonDetailPage';
import { selectLessonDetail } from './slice';

let frame: WebPageProps | undefined;
// Takes the place of the web page: it draws nothing and keeps its last props, so that a test can
// read the address and send a message as the form would.
jest.mock('@/platform/WebPage', () => ({
  WebPage(props: WebPageProps) {
    frame = props;
    return null;
  },
}));

const features = [sessionFeature, learnAndEarnFeature];
const linh = { id: 3, username: 'linh', level: 2 };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The requests sent to exactly this path, to count them or to look at their bodies.
 */
const asked = (path: string) => server.requests.filter(request => request.path === path);

const answer = (content: string, correct = false) => ({ content, correct });
/**
 * The first question has one right answer and is drawn with radio buttons; the second has two and
 * gets checkboxes.
 */
const questions = [
  { id: 1, content: 'What is 1 PV?', answers: [answer('A trade'), answer('A dollar', true)] },
  { id: 2, content: 'What helps?', answers: [answer('Patience', true), answer('Haste'), answer('Honesty', true)] },
];

/**
 * CourseItemView asks for new_mlm to choose between its two cards.
 */
const publish = () =>
  setEnvConfig({ serverEnv: { published_features: { new_mlm: true, new_learn_and_earn_detail: true } } });

// Every test starts with no frame and with the answers that the session needs.
beforeEach(() => {
  frame = undefined;
  server.answers('/api/v1/users/me', linh);
  server.answers('/api/v1/loyalties/profile', {});
  publish();
});

afterEach(() => void jest.restoreAllMocks());

test('courses say how far their reader is, and stay when nobody knows that', async () => {
  const progress = '/api/v1/mlm_courses/user_training_progress';
  // The values of the progress bars in the order of the courses, or an empty list when no bar is
  // drawn.
  const bars = () => screen.queryAllByTestId('course-complete-percentage').map(bar => bar.props['aria-valuenow']);
  server.answers('/api/v1/mlm_courses', { mlm_courses: [mlmCourse(), mlmCourse({ id: 17, title: 'Coins' })] });
  server.refuses(progress, 'Closed.');
  jest.spyOn(console, 'error').mockImplementation(() => {}); // the refusal is reported there
  const { store } = renderApp(<CoursesContainer />, ...features);
  await screen.findByText('Coins');
  expect(asked(progress)).toHaveLength(0); // a stranger has none
  expect(screen.queryByText('Subscribe')).toBeNull();

  // Logging in changes what the container's effect depends on, so it loads again, and this time
  // the progress request goes out and is refused.
  act(() => void store.dispatch(setCurrentUser(linh)));
  await waitFor(() => expect(asked(progress)).toHaveLength(1));
  expect(screen.getByText('Coins')).toBeOnTheScreen();
  expect(bars()).toEqual([]);

  // One of two lessons makes 50. Course 17 is missing from the answer and counts as 0, now that
  // progress is known.
  server.answers(progress, { 16: 1 });
  act(() => void store.dispatch(fetchUserTrainingProgress()));
  await waitFor(() => expect(bars()).toEqual([50, 0]));

  // Of two tries the last one counts.
  const subscribe = () => act(() => void store.dispatch(subscribeLae()));
  // The action is dispatched here without the container's button, so no timer takes the messages
  // away during the test.
  server.refuses('/api/v1/lae_subscription', 'Busy.', { method: 'POST' });
  subscribe();
  // Has to be waited for: takeLeading ignores a second try while the first is running.
  await screen.findByText(translate('fetching_data_error'));
  server.answers('/api/v1/lae_subscription', true, { method: 'POST' });
  subscribe();
  await screen.findByText("You'll hear from us.");
  // The success also clears the failure of the try before.
  expect(screen.queryByText(translate('fetching_data_error'))).toBeNull();
});

// Opened without a user, the page shows the lesson and its questions but sends neither tracking
// nor a request for passed questions.
test('a stranger reads a lesson, and nothing is asked that only users may ask', async () => {
  server.answers('/api/v1/mlm_lessons/40', { mlm_lesson: mlmLesson({ mlm_questions: questions }) });
  openPage({ default: LessonDetailPage, features }, { id: '40', courseId: '16' });
  await screen.findByText('One PV is one dollar of revenue.');
  press('Answer the questions');
  expect(screen.getByRole('button', { name: 'Log in to answer' })).toBeOnTheScreen();
  // The filter leaves out the requests of the session, which have nothing to do with lessons.
  expect(server.requests.filter(({ path }) => path.includes('mlm_')).map(({ path }) => path)).toEqual([
    '/api/v1/mlm_lessons/40',
  ]);
});

describe('a lesson', () => {
  // Opens lesson 40 of course 16 as a user, with fields laid over the sample lesson. What passed()
  // sets should stand before this, so that the page finds it when it asks.
  const open = (fields = {}) => {
    server.answers('/api/v1/mlm_lessons/40', { mlm_lesson: mlmLesson({ mlm_questions: questions, ...fields }) });
    // These four requests succeed unless a test refuses one after opening. The answer to
    // completing the lesson isn't among them: each test that gets so far sets its own.
    for (const path of ['mlm_lessons/40/track', 'mlm_courses/16/track', 'mlm_questions/1/pass', 'mlm_questions/2/pass'])
      server.answers(`/api/v1/${path}`, true, { method: 'POST' });
    const page = openPage({ default: LessonDetailPage, features }, { id: '40', courseId: '16' }, linh);
    publish();
    return page;
  };
  // Sets which questions the server says were already answered right.
  const passed = (ids: number[]) => server.answers('/api/v1/mlm_lessons/40/mlm_questions/passed', { ids });

  test('is finished with every question answered right, and leads to the next one', async () => {
    passed([]);
    const { store, moves } = open();
    await screen.findByText('One PV is one dollar of revenue.');
    press('Answer the questions');
    // The counter tells the questions passed out of those there are.
    expect(screen.getByText('0/2')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('radio', { name: 'A dollar' }));
    press('Check my answer');

    // The second question appears only after the first one has been accepted, so it has to be
    // waited for.
    fireEvent.press(await screen.findByRole('checkbox', { name: 'Patience' }));
    press('Check my answer'); // half of it isn't right
    expect(screen.getByText("That isn't right yet. Choose again.")).toBeOnTheScreen();
    // Patience is still chosen after the wrong try, so adding Honesty makes the answer whole.
    fireEvent.press(screen.getByRole('checkbox', { name: 'Honesty' }));
    server.answers('/api/v1/mlm_lessons/40/complete', { next_pending_lesson_id: 41 }, { method: 'POST' });
    press('Check my answer');

    const payload = { id: 40, courseId: 16 };
    await waitFor(() => expect(moves).toContainEqual({ type: 'root.mlmTrainingCongrats', payload }));
    // Answers go out as positions counted from 0, by question id: "A dollar" is 1, "Patience" and
    // "Honesty" are 0 and 2.
    expect(asked('/api/v1/mlm_lessons/40/complete')).toMatchObject([{ body: { answers: { 1: [1], 2: [0, 2] } } }]);
    // The moves are only recorded, so the test draws the next page itself, on the same store.
    screen.rerender(
      <Provider store={store}>
        <CongratulationPage match={{ params: payload }} />
      </Provider>,
    );
    press('Next lesson');
    const next = { type: 'root.mlmTrainingCourseDetail', payload: { id: 16, lesson: 41, redirect: true } };
    expect(moves.at(-1)).toEqual(next);

    // Who comes back to the congratulation after the next lesson finds this one.
    server.answers('/api/v1/mlm_lessons/41', { mlm_lesson: mlmLesson({ id: 41 }) });
    // Puts lesson 41 in the store in place of 40, as if the next lesson had been opened.
    act(() => void store.dispatch(fetchMlmLesson(41)));
    await waitFor(() => expect(selectLessonDetail(store.getState()).mlmLesson.id).toBe(41));
    // The new key forces a fresh mount, as on coming back to the page.
    screen.rerender(
      <Provider store={store}>
        <CongratulationPage key="again" match={{ params: payload }} />
      </Provider>,
    );
    const again = { type: 'root.mlmTrainingCourseDetail', payload: { id: 16, lesson: 40, redirect: true } };
    // No button is pressed here: the page moves on by itself, and to lesson 40 from its address,
    // not to 41 from the store.
    expect(moves.at(-1)).toEqual(again);
  });

  test('goes on where it was left, and an answer that the server never got stays open', async () => {
    // With question 1 passed before, the lesson opens at 1/2 and with question 2.
    passed([1]);
    const { store } = open();
    await screen.findByText('One PV is one dollar of revenue.');
    press('Answer the questions');
    expect(await screen.findByText('1/2')).toBeOnTheScreen();
    // Set after open(), which had let this request succeed.
    server.refuses('/api/v1/mlm_questions/2/pass', 'The line is busy.', { method: 'POST' });
    for (const name of ['Patience', 'Honesty']) fireEvent.press(screen.getByRole('checkbox', { name }));
    press('Check my answer');
    expect(await screen.findByText('The line is busy.')).toBeOnTheScreen();
    expect(screen.getByText('1/2')).toBeOnTheScreen();
    // An answer that wasn't accepted must not finish the lesson.
    expect(asked('/api/v1/mlm_lessons/40/complete')).toHaveLength(0);

    // It was the answer alone that got lost: with the line, the question counts.
    passed([2]);
    server.answers('/api/v1/mlm_lessons/40/complete', { next_pending_lesson_id: 41 }, { method: 'POST' });
    // Plays the return of the connection, at which the passed questions are asked for again. The
    // answer names 2 alone, yet the lesson is completed, as 1 counts from before.
    act(() => void store.dispatch(messagesMissed()));
    await waitFor(() => expect(asked('/api/v1/mlm_lessons/40/complete')).toHaveLength(1));
  });

  test('is to be read again after three wrong answers in a row', async () => {
    passed([]);
    open();
    await screen.findByText('One PV is one dollar of revenue.');
    press('Answer the questions');
    const chooseWrong = () => fireEvent.press(screen.getByRole('radio', { name: 'A trade' }));
    chooseWrong();
    // Three presses on the same choice count as one wrong try.
    for (let time = 1; time <= 3; time++) press('Check my answer'); // one answer, however often it is pressed
    expect(screen.queryByText(/Read the lesson once more/)).toBeNull();
    // Two more tries, each with a new choice, make three, and the lesson's text comes back.
    for (let time = 2; time <= 3; time++) {
      chooseWrong();
      press('Check my answer');
    }
    expect(screen.getByText(/Read the lesson once more/)).toBeOnTheScreen();
    expect(screen.getByText('One PV is one dollar of revenue.')).toBeOnTheScreen();
  });

  test('whose answers the server finds wrong has that question open again', async () => {
    // Both questions count as passed, so the lesson is handed in without an answer being given
    // here.
    passed([1, 2]);
    // Has to be set before the page opens, for the same reason.
    server.answers('/api/v1/mlm_lessons/40/complete', { wrong_answer_ids: [2] }, { method: 'POST' });
    const { store } = open();
    await screen.findByText('One PV is one dollar of revenue.');
    press('Answer the questions');
    // The id in wrong_answer_ids opens question 2 again, so the counter falls from 2 to 1 and the
    // lesson stays undone.
    expect(await screen.findByText('2. What helps?')).toBeOnTheScreen();
    expect(screen.getByText('1/2')).toBeOnTheScreen();
    expect(selectLessonDetail(store.getState()).mlmLesson.completed).toBe(false);
  });

  test('asks what one thinks of the course, in a form of the operator alone and once', async () => {
    // Only addresses within this one may be framed.
    settings.FORMS_URL = 'https://forms.example/ours';
    passed([]);
    open({ feedback_url: 'https://forms.example/ours/to/course' });
    await screen.findByText('What do you think of this course?');
    // Plays the message that the form sends once it is filled in.
    act(() => frame?.onMessage?.('form-sent', 'https://forms.example/ours/to/course'));
    screen.unmount();
    expect(frame?.address).toBe('https://forms.example/ours/to/course');

    // The same host, but outside /ours, so no form is offered.
    open({ feedback_url: 'https://forms.example/login' });
    // The lesson has to be there first, or the missing form would prove nothing.
    await screen.findByText('One PV is one dollar of revenue.');
    expect(screen.queryByText('What do you think of this course?')).toBeNull();
  });
});

test('a course begins with the first lesson that is not done', async () => {
  // Lesson 40 is done and 41 isn't, so the button says "Continue" and leads to 41.
  const [first, second] = mlmCourse().lessons;
  const lessons = [{ ...first, completed: true }, second];
  server.answers('/api/v1/mlm_courses/16', { mlm_course: { ...mlmCourse(), lessons } });
  server.answers('/api/v1/mlm_courses/16/track', true, { method: 'POST' });
  const { moves } = openPage({ default: CourseDetailPage, features }, { id: '16' }, linh);
  publish();
  fireEvent.press(await screen.findByRole('button', { name: 'Continue' }));
  expect(moves).toEqual([{ type: 'root.mlmTrainingCourseDetail', payload: { id: 16, lesson: 41 } }]);
});

test('whoever has just reached level 2 is no longer asked to verify for the reward', async () => {
  server.answers('/api/v1/mlm_courses/16', { mlm_course: mlmCourse() });
  server.answers('/api/v1/mlm_courses/16/track', true, { method: 'POST' });
  // kyc_level stays 1 throughout, so the notice has to go by level to disappear.
  const newcomer = { ...linh, level: 1, kyc_level: 1 };
  const { store } = openPage({ default: CourseDetailPage, features }, { id: '16' }, newcomer);
  publish();
  await screen.findByText('KYC Level 2');
  act(() => void store.dispatch(setCurrentUser({ ...newcomer, level: 2 }))); // the news of it names the level alone
  expect(screen.queryByText('KYC Level 2')).toBeNull();
});

test('a lesson that is opened before its course has answered again keeps its questions', async () => {
  server.answers('/api/v1/mlm_courses/16', { mlm_course: mlmCourse() });
  server.answers('/api/v1/mlm_lessons/40', { mlm_lesson: mlmLesson({ mlm_questions: questions }) });
  server.answers('/api/v1/mlm_lessons/40/mlm_questions/passed', { ids: [] });
  for (const path of ['mlm_courses/16/track', 'mlm_lessons/40/track'])
    server.answers(`/api/v1/${path}`, true, { method: 'POST' });
  const { store } = openPage({ default: CourseDetailPage, features }, { id: '16' }, linh);
  publish();
  await screen.findByRole('button', { name: 'Learn now' });

  const lessons = mlmCourse().lessons.map(lesson => ({ ...lesson, title: `${lesson.title}, newly` }));
  // The delay lets the lesson open while the course's second answer is still on its way.
  server.answers('/api/v1/mlm_courses/16', { mlm_course: { ...mlmCourse(), lessons } }, { delay: 300 });
  // Both calls share a key: the first mounts the page anew, the second only changes its params, as
  // a click on a lesson would.
  const comeBack = (params: object) =>
    screen.rerender(
      <Provider store={store}>
        <CourseDetailPage key="again" match={{ params }} />
      </Provider>,
    );
  comeBack({ id: '16' });
  comeBack({ id: '16', lesson: '40' });
  fireEvent.press(await screen.findByRole('button', { name: 'Answer the questions' }));
  // The word "newly" shows that the late answer has arrived; the questions must still be there
  // after it.
  await screen.findByText('Your first month, newly', { exact: false });
  expect(screen.getByText('0/2')).toBeOnTheScreen();
});

test('what was learned on another device is marked in the course beside an open lesson, whose answers stay', async () => {
  const [first, second] = mlmCourse().lessons;
  server.answers('/api/v1/mlm_courses/16', { mlm_course: mlmCourse() });
  server.answers('/api/v1/mlm_lessons/40', { mlm_lesson: mlmLesson({ mlm_questions: questions }) });
  // Gives the open lesson a state that could get lost: 1/2.
  server.answers('/api/v1/mlm_lessons/40/mlm_questions/passed', { ids: [1] });
  for (const path of ['mlm_courses/16/track', 'mlm_lessons/40/track'])
    server.answers(`/api/v1/${path}`, true, { method: 'POST' });
  const { store } = openPage({ default: CourseDetailPage, features }, { id: '16', lesson: '40' }, linh);
  publish();
  fireEvent.press(await screen.findByRole('button', { name: 'Answer the questions' }));
  await screen.findByText('1/2');

  // The other device has finished lesson 41, and the next load of the course tells so.
  server.answers('/api/v1/mlm_courses/16', {
    mlm_course: { ...mlmCourse(), lessons: [first, { ...second, completed: true }] },
  });
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByLabelText('Done')).toBeOnTheScreen();
  // Loading the course again must not reset the answers of the open lesson.
  expect(screen.getByText('1/2')).toBeOnTheScreen();
});

test('who logs in at a course sees at once what they have learned', async () => {
  server.answers('/api/v1/mlm_courses/16', { mlm_course: mlmCourse() });
  const { store } = openPage({ default: CourseDetailPage, features }, { id: '16' });
  publish();
  await screen.findByRole('button', { name: 'Log in to learn' });

  // The server now answers for a user who has done both lessons, so "Read again" can only come
  // from a new request after the login.
  const lessons = mlmCourse().lessons.map(lesson => ({ ...lesson, completed: true }));
  server.answers('/api/v1/mlm_courses/16', { mlm_course: { ...mlmCourse(), lessons } });
  server.answers('/api/v1/mlm_courses/16/track', true, { method: 'POST' });
  act(() => void store.dispatch(signUserIn({ user: linh })));
  expect(await screen.findByRole('button', { name: 'Read again' })).toBeOnTheScreen();
});

// Two ways to a wrong address end at the same button: a course that the server refuses and a
// lesson that belongs elsewhere.
test('an address without a course, or with the lesson of another one, leads to all courses', async () => {
  server.refuses('/api/v1/mlm_courses/99', 'No such course.', { status: 404 });
  const { moves, turnTo } = openPage({ default: CourseDetailPage, features }, { id: '99' });
  publish();
  fireEvent.press(await screen.findByRole('button', { name: 'See all courses' }));
  expect(moves).toEqual([{ type: 'root.mlm', payload: { group: 'learn-and-earn' } }]);

  server.answers('/api/v1/mlm_courses/16', { mlm_course: mlmCourse() });
  // The lesson names course 15 as its own, while the address says 16.
  server.answers('/api/v1/mlm_lessons/37', { mlm_lesson: mlmLesson({ id: 37, mlm_course_id: 15 }) });
  turnTo({ id: '16', lesson: '37' });
  // The course itself is shown; just the foreign lesson is held back.
  await screen.findByText('Your first month', { exact: false });
  expect(await screen.findByRole('button', { name: 'See all courses' })).toBeOnTheScreen();
  expect(screen.queryByText('What PV is')).toBeNull();
});
