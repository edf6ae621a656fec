/*
 * Keeps what each user has passed and completed, and pays for finished courses. A question is
 * passed first; completing its lesson then checks passes and answers together. The last open
 * lesson of a course puts its reward into `owed`, from where it is paid at once or when the user's
 * `kyc_level` suffices. Progress is held in sets keyed by user and number, while the courses
 * themselves stay constant.
 */
import Big from 'big.js';
import type { CompletionResult } from '@/features/distributors/learn-and-earn/records';
import { forPeople, type People } from '../../core/people';
import { missing } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { makers } from '../../swap/makers';
import type { Course, Lesson, Question } from './records';
import { distributorNetwork } from './texts/distributorNetwork';
import { knowCoins } from './texts/knowCoins';
import { tradingSafely } from './texts/tradingSafely';

export const courses = [tradingSafely, knowCoins, distributorNetwork];
/**
 * Lessons are looked up here without their course, so their ids have to be unique across all
 * courses.
 */
const lessons = courses.flatMap(course => course.lessons);

/** Lessons that they have finished already. */
const people: People<number[]> = {
  linh: [...distributorNetwork.lessons.map(({ id }) => id), 37],
};

/**
 * `missing` doesn't return, so callers get a record and needn't check for undefined.
 */
function found<Found>(record: Found | undefined): Found {
  if (!record) missing("We couldn't find this course.", 'Không tìm thấy khóa học này.');
  return record;
}
/**
 * Compared as strings, because ids come as numbers from code and as text from addresses: 16 and
 * '16' both match.
 */
export const courseOf = (id: string | number) => found(courses.find(course => String(course.id) === String(id)));
export const lessonOf = (id: string | number) => found(lessons.find(lesson => String(lesson.id) === String(id)));
/** The course that a lesson belongs to. */
export const courseWith = (lesson: Lesson) => found(courses.find(course => course.lessons.includes(lesson)));

/**
 * The second question of lesson 40 is 40 * 10 + 1 = 401. An eleventh would become 410, the first
 * of lesson 41, so a lesson can hold ten at most. Reordering questions changes their ids, and
 * `indexOf` needs the very object from the lesson.
 */
export const questionId = (lesson: Lesson, question: Question) => lesson.id * 10 + lesson.questions.indexOf(question);

/**
 * Order doesn't matter: [2, 0] matches [0, 2]. A repeated position can't stand in for a missing
 * one, since [0, 0] lacks the 2. An unanswered question counts as an empty choice.
 */
const isSame = (some: number[] = [], others: number[]) =>
  some.length === others.length && others.every(one => some.includes(one));

/** How far everybody is, on whichever device they learn. */
export const learning = service(sandbox => {
  const passed = new Set<string>();
  const completed = new Set<string>();
  /** Who has not proven who they are gets their rewards when they have. */
  const owed: { user: SandboxUser; course: Course }[] = [];
  const listeners: ((user: SandboxUser, lesson: Lesson) => void)[] = [];
  const key = (user: SandboxUser, id: number) => `${user.id}:${id}`;

  const isComplete = (user: SandboxUser | undefined, lesson: Lesson) =>
    user !== undefined && completed.has(key(user, lesson.id));
  const isFinished = (user: SandboxUser, course: Course) => course.lessons.every(lesson => isComplete(user, lesson));
  const idsOfPassed = (user: SandboxUser, lesson: Lesson) =>
    lesson.questions.map(question => questionId(lesson, question)).filter(id => passed.has(key(user, id)));

  // Passes the questions too, so that lessons finished through `people` look like those learned by
  // hand. No reward arises here: only `complete` adds to `owed`, so this initial progress pays
  // nothing.
  function finish(user: SandboxUser, lesson: Lesson) {
    for (const question of lesson.questions) passed.add(key(user, questionId(lesson, question)));
    completed.add(key(user, lesson.id));
    if (isFinished(user, distributorNetwork)) user.record.mlm_certificated = true;
  }
  forPeople(sandbox, people, (user, ids) => {
    for (const id of ids) finish(user, lessonOf(id));
  });

  function payWhatIsOwed(user: SandboxUser) {
    if (Number(user.record.kyc_level) < 2) return;
    // `filter` makes a new array, so removing from `owed` inside the loop skips nobody. Each debt
    // is removed before it is paid, so it can't be found again by a later call.
    for (const one of owed.filter(each => each.user === user)) {
      owed.splice(owed.indexOf(one), 1);
      makers(sandbox).pay(user.id, 'kovra', new Big(one.course.reward), { type: 'lae_course' });
    }
  }

  return {
    isComplete,
    idsOfPassed,
    /** Somebody has proven more of who they are. */
    prove: payWhatIsOwed,
    /** The lesson that somebody should take next, of this course or of the distributors' own training. */
    pending: (user: SandboxUser, course = distributorNetwork) =>
      course.lessons.find(lesson => !isComplete(user, lesson)),
    onComplete: (listener: (user: SandboxUser, lesson: Lesson) => void) => void listeners.push(listener),
    pass(user: SandboxUser, id: number) {
      // Called only for its refusal: an id that belongs to no question is turned away before it is
      // stored.
      found(lessons.find(lesson => lesson.questions.some(question => questionId(lesson, question) === id)));
      passed.add(key(user, id));
    },
    /** A lesson is finished when each of its questions was passed and the answers are right. Its course pays once. */
    complete(user: SandboxUser, lesson: Lesson, answers: Record<string, number[]> = {}): CompletionResult {
      const wrong_answer_ids = lesson.questions
        .filter(question => {
          const id = questionId(lesson, question);
          return !passed.has(key(user, id)) || !isSame(answers[id], question.correct);
        })
        .map(question => questionId(lesson, question));
      if (wrong_answer_ids.length > 0) return { next_pending_lesson_id: lesson.id, wrong_answer_ids };

      const course = courseWith(lesson);
      // Repeating a completed lesson skips payment and listeners. Inside, the order counts:
      // `finish` has to record this lesson before `isFinished` can see the course as done, and the
      // debt has to exist before it can be paid.
      if (!isComplete(user, lesson)) {
        finish(user, lesson);
        if (isFinished(user, course)) owed.push({ user, course });
        payWhatIsOwed(user);
        for (const listener of listeners) listener(user, lesson);
      }
      // The first open lesson in course order, which can lie before this one if somebody skipped
      // ahead. Null means that the course is done.
      return { next_pending_lesson_id: course.lessons.find(other => !isComplete(user, other))?.id ?? null };
    },
  };
});
