/*
 * Goes through the whole course by answering each question rightly, and expects the reward and the
 * certificate at its end. The table is nested as lessons, questions and answers, and must keep the
 * order of the pages, because the loops simply press on from one to the next.
 */
import { expect, test } from './fixtures';

/** What is right in each lesson of the distributors' course. */
const lessons = [
  [['1 dollar that Vantorix earned'], ['Yes: together that is more than 100']],
  [['Level 3'], ['Every month, for the month before']],
  [['That prices can fall', 'That you earn commission'], ['No, but I show them their own wallet']],
  [['Making two trades of your own'], ['Ask what stopped them']],
];

test('a distributor learns from the first lesson to the certificate', async ({ sandbox, website }) => {
  await sandbox.signIn(website, 'chidi', '/home/ng/mlm-course/16');
  const press = (name: string) => website.getByRole('button', { name }).click();
  await press('Learn now');
  for (const [at, questions] of lessons.entries()) {
    // The first lesson is opened by "Learn now", so this button is needed from the second on.
    if (at > 0) await press('Next lesson');
    await press('Answer the questions');
    for (const answers of questions) {
      // A question can have several right answers, as the first of the third lesson has; they are
      // chosen together before the one check.
      for (const answer of answers) await website.getByText(answer, { exact: true }).click();
      await press('Check my answer');
    }
  }
  const end = website.getByRole('status').filter({ hasText: "You've finished the course." });
  await expect(end.getByText('Your reward is in your wallet.')).toBeVisible();
  await expect(end.getByText('Certified distributor')).toBeVisible();
});
