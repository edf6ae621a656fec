/*
 * Fills the mission book with offers for four countries, so that lists, places and payments have
 * something to show from the start. Each entry is published with an expiry one day ahead, then
 * some people of the owner's country start and finish it, and last it gets its real expiry. All of
 * this goes through the mission book and the application book, so the money set aside and the
 * counts of places agree with what has happened. Entries are published in the order in which they
 * stand here, and that order decides their ids.
 */
import type { MissionCategory, MissionOfferFields } from '@/features/missions/records';
import { said } from '../../core/languages';
import type { Sandbox } from '../../core/sandbox';
import { applicationBook } from './applicationBook';
import { missionBook } from './missionBook';
import type { OfferedMission } from './offeredMission';
import { proofAddress } from './proof';
import { tasks } from './tasks';

const DAY = 86_400_000;

/**
 * An entry gives what is special about it, and firstOffers fills in the rest. A field given here
 * wins over the defaults, except expired_at, which is worked out from days.
 */
interface First extends Partial<MissionOfferFields> {
  category: MissionCategory;
  title: string;
  price: string;
  /**
   * Has to be at least atWork plus completed, or startedMission refuses the next person and
   * filling the book stops there.
   */
  total_slots: number;
  /** So many people are at it, and so many are done. */
  atWork?: number;
  completed?: number;
  /** How long one can still start. */
  days?: number;
}

/**
 * These are published first, so the twelfth entry becomes offer 12 and the ninth, the strict one,
 * offer 9. The tests use both ids and the total of 14.
 */
const inVietnam: First[] = [
  {
    category: 'share',
    title: said('Share our guide to safer trades', 'Chia sẻ hướng dẫn giao dịch an toàn'),
    price: '0.5',
    total_slots: 200,
    atWork: 6,
    completed: 14,
  },
  {
    category: 'view',
    title: said('Watch a lesson about networks', 'Xem bài học về mạng'),
    price: '0.25',
    total_slots: 150,
    completed: 9,
  },
  {
    category: 'post',
    title: said('Tell a students’ group how you save', 'Kể cho nhóm sinh viên cách bạn tiết kiệm'),
    price: '1.2',
    total_slots: 40,
    atWork: 3,
    completed: 5,
    days: -2,
  },
  {
    category: 'experience',
    title: said('Test our café’s new way to pay', 'Thử cách thanh toán mới tại quán cà phê'),
    price: '3',
    total_slots: 25,
    atWork: 2,
  },
  {
    category: 'article',
    title: said('What a first trade feels like', 'Cảm giác của giao dịch đầu tiên'),
    price: '18',
    total_slots: 3,
    atWork: 1,
    completed: 2,
  },
  {
    category: 'video',
    title: said('How to read a price chart, in two minutes', 'Cách đọc biểu đồ giá trong hai phút'),
    price: '12.5',
    total_slots: 6,
    atWork: 2,
    completed: 1,
  },
  {
    category: 'post',
    title: said(
      'Write about the day on which you sent cash home faster, cheaper and with less worry than at the counter of your old bank',
      'Viết về ngày bạn gửi tiền về nhà nhanh hơn, rẻ hơn và yên tâm hơn nhiều so với khi phải ra quầy giao dịch của ngân hàng cũ',
    ),
    price: '1.75',
    total_slots: 30,
    completed: 2,
  },
  {
    category: 'share',
    title: said('Invite your city to our meeting', 'Mời mọi người trong thành phố đến buổi gặp mặt'),
    price: '0.8',
    total_slots: 60,
    atWork: 4,
  },
  {
    category: 'video',
    title: said('Strict: film a swap without a single cut', 'Strict: quay một lần swap không cắt cảnh'),
    price: '25',
    total_slots: 2,
    application_required: true,
  },
  {
    category: 'experience',
    title: said('Use our app on an old phone', 'Dùng ứng dụng của chúng tôi trên điện thoại cũ'),
    price: '4.5',
    total_slots: 20,
    completed: 3,
  },
  {
    category: 'view',
    title: said('Find what is unclear in our questions and answers', 'Tìm chỗ khó hiểu trong phần hỏi đáp'),
    price: '0.6',
    total_slots: 80,
    atWork: 1,
    country_codes: [],
  },
  {
    category: 'video',
    title: said('Show your parents how a wallet works', 'Hướng dẫn bố mẹ cách dùng ví'),
    price: '8',
    total_slots: 10,
    atWork: 3,
    application_required: true,
  },
  {
    category: 'article',
    title: said('Five questions to ask before you lend', 'Năm câu hỏi trước khi cho vay'),
    price: '15',
    total_slots: 5,
    atWork: 1,
  },
  {
    category: 'share',
    title: said('Share the story of a market stall', 'Chia sẻ câu chuyện của một sạp chợ'),
    price: '0.4',
    total_slots: 120,
  },
];

/**
 * The keys are compared with the country_code of users, and each needs at least one played person
 * there to be the owner. Ids go on after Vietnam's: 15 to 17, then 18, then 19.
 */
const elsewhere: Record<string, First[]> = {
  ng: [
    { category: 'post', title: 'Tell your group how you get paid from abroad', price: '2', total_slots: 30, atWork: 2 },
    { category: 'video', title: 'A day at the market, paid in coins', price: '14', total_slots: 4 },
    { category: 'share', title: 'Share our list of common tricks', price: '0.5', total_slots: 100, completed: 8 },
  ],
  za: [{ category: 'experience', title: 'Pay three bills and tell us how it went', price: '5', total_slots: 12 }],
  in: [{ category: 'article', title: 'What a freelancer should know about tax', price: '20', total_slots: 2 }],
};

/** Missions that people offer already, some of them begun. */
export function firstOffers(sandbox: Sandbox) {
  const { clock, users } = sandbox;
  const book = missionBook(sandbox);
  const applications = applicationBook(sandbox);
  const peopleIn = (country: string) =>
    users.all().filter(({ played, record }) => played && record.country_code === country);

  const begin = (offer: OfferedMission, { atWork = 0, completed = 0 }: First) => {
    // The owner is left out because startedMission refuses people who take their own mission.
    const others = peopleIn(offer.owner.record.country_code as string).filter(one => one !== offer.owner);
    // The first ones finish and the rest stay at work: with completed 2 and atWork 1, indexes 0
    // and 1 are done and index 2 goes on. If fewer people live there, fewer take part.
    for (const [index, tasker] of others.slice(0, atWork + completed).entries()) {
      // An approved application has to exist before book.start, which otherwise refuses.
      if (offer.facts.application_required)
        applications.decide(applications.apply(offer, tasker, proofAddress(sandbox)), 'approved');
      const mission = book.start(offer, tasker);
      if (index < completed) book.move(mission, 'completed');
    }
  };
  for (const [country, offers] of Object.entries({ vn: inVietnam, ...elsewhere }))
    for (const [index, one] of offers.entries()) {
      const owners = peopleIn(country);
      // Without days, the first entry stays open for 20 days, the next for 21, and so on. atWork
      // and completed are taken out here so that they don't become part of the offer's facts.
      const { atWork, completed, days = 20 + index, ...fields } = one;
      // Owners take turns: with five of them, index 6 goes to the one at index 1. The expiry of
      // one day is for the moment, since nobody can start an offer that is over.
      const offer = book.publish(owners[index % owners.length] as (typeof owners)[number], {
        ...tasks[one.category],
        work_submission_in_hour: 72,
        country_codes: [country],
        application_required: false,
        ...fields,
        expired_at: new Date(clock.now() + DAY).toISOString(),
      });
      begin(offer, one);
      // With days at -2 the offer is now over, and change frees what nobody can earn any more: of
      // 40 places at 1.2, with 5 completed and 3 at work, 3.6 stays aside instead of 42.
      book.change(offer, { ...offer.facts, expired_at: new Date(clock.now() + days * DAY).toISOString() });
    }
}
