/*
 * Gives two users a history of missions, so that their lists aren't empty. Each one is published,
 * started, dated back and then taken off the offers, in that order, since starting needs the
 * offer.
 */
import { said } from '../../core/languages';
import { forPeople } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { missionBook } from '../offers/missionBook';
import { tasks } from '../offers/tasks';

const DAY = 86_400;
const titles = [
  said('Share our tips for strong passwords', 'Chia sẻ mẹo đặt mật khẩu mạnh'),
  said('Try the new search for a day', 'Dùng thử công cụ tìm kiếm mới trong một ngày'),
  said('Watch a lesson about fees', 'Xem bài học về phí'),
];

/** What they have done, the newest last. It was paid long ago, and their offers are no longer listed. */
export const earlierMissions: SandboxFeature = sandbox => {
  const { clock, users } = sandbox;
  const book = missionBook(sandbox);
  forPeople(sandbox, { linh: 12, chidi: 12 }, (tasker, count) => {
    // The owners are played people from the tasker's country. There must be at least one, or the
    // remainder below picks nobody.
    const owners = users.all().filter(one => one.played && one.record.country_code === tasker.record.country_code);
    // Counts down, so the oldest is added first: 12 lies 12 × 9 = 108 days back, 1 only 9 days.
    for (let age = count; age > 0; age--) {
      const offer = book.publish(owners[age % owners.length] as (typeof owners)[number], {
        ...tasks.share,
        title: titles[age % titles.length] as string,
        price: '0.5',
        total_slots: 1,
        work_submission_in_hour: 24,
        country_codes: [],
        application_required: false,
        expired_at: new Date(clock.now() + DAY * 1000).toISOString(),
        category: 'share',
      });
      const { facts } = book.start(offer, tasker);
      // Of twelve, ages 10 and 5 are cancelled and ten are completed.
      facts.status = age % 5 === 0 ? 'cancelled' : 'completed';
      facts.created_at_timestamp -= age * 9 * DAY;
      // Must follow the line above, as it builds on the date already moved back.
      facts.submission_deadline_timestamp = facts.created_at_timestamp + DAY;
      book.remove(offer);
    }
  });
};
