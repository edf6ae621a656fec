/*
 * Serves courses, lessons and progress over HTTP, with the pictures that belong to them. The
 * authors' records are reshaped for each answer and joined with the user's progress from
 * `learning`, which also decides about passes and completions. Reading courses works without
 * signing in, while progress and changes take the signed-in user. Apart from who has subscribed to
 * news, no state is kept here.
 */
import type { FastifyRequest } from 'fastify';
import type {
  MlmCourse,
  MlmLesson,
  MlmLessonRow,
  TrainingProgress,
} from '@/features/distributors/learn-and-earn/records';
import { showPictures, signs } from '../../core/drawnPictures';
import { languageOf, said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { serverSettings } from '../../environment/settings';
import { courseOf, courses, courseWith, learning, lessonOf, questionId } from './learning';
import { learningSite } from './learningSite';
import type { Course, Lesson } from './records';

type OfOne = { Params: { id: string } };

/**
 * Used both to register the picture and to build its address, so the two can't drift apart. It has
 * no leading slash; `recordOf` adds one.
 */
const coverOf = ({ id }: Course) => `learn-and-earn/course-${id}.svg`;

const TICK = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 13 15" width="13" height="15">
<path d="M1 8l4 4 7-9" fill="none" stroke="#14805F" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

/** The distributors' courses. */
export const courseRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const progress = learning(sandbox);
  serverSettings(sandbox).bring({ published_features: { new_learn_and_earn_detail: true } });
  learningSite(sandbox);

  const cover = { width: 640, height: 360, ground: '#E2D4EF' };
  showPictures(api, {
    [coverOf(courseOf(15))]: { ...cover, sign: signs.shield },
    [coverOf(courseOf(16))]: { ...cover, sign: signs.people },
    [coverOf(courseOf(17))]: { ...cover, sign: signs.coins },
    'mlm_benefit_vn.png': { width: 640, height: 200, ground: '#F5EFFA', words: 'Giới thiệu + Phân phối' },
    'mlm_benefit_en.png': { width: 640, height: 200, ground: '#F5EFFA', words: 'Referrals + Network' },
  });

  // The address ends in .png but the body is SVG, so the type is set by hand for browsers to draw
  // it.
  api.get('/learn-and-earn/lesson_completed.png', async (_, reply) => reply.type('image/svg+xml').send(TICK));

  const inCourse = ({ id, title, description }: Lesson) => ({ id, title, description });
  const rowOf = (lesson: Lesson): MlmLessonRow => ({
    ...inCourse(lesson),
    estimated_reading_minutes: lesson.minutes,
  });
  // Without a user each lesson is reported as not completed, which lets guests see the same
  // record.
  const recordOf = (course: Course, user?: SandboxUser): MlmCourse => ({
    id: course.id,
    title: course.title,
    description: course.description,
    cover_image_url: `/${coverOf(course)}`,
    reward: course.reward,
    lessons: course.lessons.map(lesson => ({ ...inCourse(lesson), completed: progress.isComplete(user, lesson) })),
  });

  api.get('/api/v1/mlm_courses', async ({ user }) => ({
    mlm_courses: courses.map(course => recordOf(course, user)),
  }));
  // Fastify prefers a fixed path to one with a parameter, so this name isn't taken for the `:id`
  // of the route below.
  api.get('/api/v1/mlm_courses/user_training_progress', async (request): Promise<TrainingProgress> => {
    const user = signedIn(request);
    const done = ({ lessons }: Course) => lessons.filter(lesson => progress.isComplete(user, lesson)).length;
    // Courses with a count of 0 are dropped: somebody who has done only the four lessons of course
    // 16 gets { 16: 4 }.
    return Object.fromEntries(courses.map(course => [course.id, done(course)]).filter(([, count]) => count));
  });
  api.get<OfOne>('/api/v1/mlm_courses/:id', async ({ params, user }) => ({
    mlm_course: recordOf(courseOf(params.id), user),
  }));
  // These rows say nothing about progress; the route below gives the ids of completed lessons
  // separately.
  api.get<OfOne>('/api/v1/mlm_courses/:id/mlm_lessons', async ({ params }) => ({
    mlm_lessons: courseOf(params.id).lessons.map(rowOf),
  }));
  api.get<OfOne>('/api/v1/mlm_courses/:id/mlm_lessons/completed', async request => {
    const user = signedIn(request);
    const { lessons } = courseOf(request.params.id);
    return { ids: lessons.filter(lesson => progress.isComplete(user, lesson)).map(({ id }) => id) };
  });
  // Takes the call and answers true, but stores nothing. The same goes for tracking a lesson.
  api.post<OfOne>('/api/v1/mlm_courses/:id/track', async request => {
    signedIn(request);
    return true;
  });

  // Built from the request, so that links lead back to the host and protocol by which the visitor
  // came.
  const siteOf = ({ protocol, host }: FastifyRequest) => `${protocol}://${host}/sandbox`;
  api.get<OfOne>('/api/v1/mlm_lessons/:id', async request => {
    const lesson = lessonOf(request.params.id);
    const course = courseWith(lesson);
    // Compares objects, not ids. This works because `lessonOf` returns the same object that the
    // course holds.
    const isLast = lesson === course.lessons.at(-1);
    // Answers are sent in their written order together with `correct`, and their positions are
    // what completing expects back. For question 400 the third answer is the right one, so the
    // client returns [2] under the key 400.
    const mlm_lesson: MlmLesson = {
      ...rowOf(lesson),
      mlm_course_id: course.id,
      content: lesson.content,
      video_url: lesson.film ? `${siteOf(request)}/videos/${lesson.film}` : '',
      // Whoever has seen the whole course can say what they think of it.
      feedback_url: isLast ? `${siteOf(request)}/forms/to/course?language=${languageOf(request)}` : '',
      completed: progress.isComplete(request.user, lesson),
      mlm_questions: lesson.questions.map(question => ({
        id: questionId(lesson, question),
        content: question.ask,
        answers: question.answers.map((content, at) => ({ content, correct: question.correct.includes(at) })),
      })),
    };
    return { mlm_lesson };
  });
  api.post<OfOne>('/api/v1/mlm_lessons/:id/track', async request => {
    signedIn(request);
    return true;
  });
  // Without `answers` in the body each question counts as unanswered, and the lesson stays open
  // with their ids in `wrong_answer_ids`.
  api.post<OfOne & { Body: { answers?: Record<string, number[]> } }>(
    '/api/v1/mlm_lessons/:id/complete',
    async request => progress.complete(signedIn(request), lessonOf(request.params.id), request.body.answers),
  );
  api.get<OfOne>('/api/v1/mlm_lessons/:id/mlm_questions/passed', async request => ({
    ids: progress.idsOfPassed(signedIn(request), lessonOf(request.params.id)),
  }));
  api.post<OfOne>('/api/v1/mlm_questions/:id/pass', async request => {
    // Text that is no number becomes NaN, which equals no question id, so `pass` refuses it like
    // an unknown question.
    progress.pass(signedIn(request), Number(request.params.id));
    return true;
  });

  // Holds user records themselves and lives as long as this sandbox does.
  const readers = new Set<SandboxUser>();
  api.post('/api/v1/lae_subscription', async request => {
    const user = signedIn(request);
    if (!user.record.email) refuse('Add your email address first.', 'Hãy thêm địa chỉ email trước.');
    // Subscribing again succeeds as well but sends no second mail. The user is added only after
    // the mail was handed over.
    if (!readers.has(user))
      sandbox.operator.send({
        kind: 'mail',
        to: String(user.record.email),
        subject: said('New courses', 'Khóa học mới'),
        text: said('We will write to you when there is a new course.', 'Chúng tôi sẽ báo bạn khi có khóa học mới.'),
      });
    readers.add(user);
    return true;
  });
};
