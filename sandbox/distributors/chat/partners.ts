/*
 * Fills Linh's chat with past messages and lets the scripted partners answer new ones. Setting up
 * pairs each row of `past` with a friend by position, writes its message back in time and marks it
 * read unless it is new. After that, a listener on user messages schedules each answer on the
 * sandbox's clock. The `awayFor` values set at the start decide later who answers at all.
 */
import { showPictures, signs } from '../../core/drawnPictures';
import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { tradeChats } from '../../p2p/trades/chats';
import { distributorNetwork } from '../networkBook';
import { distributorChats } from './chatBook';

/**
 * Counted in minutes, like `wrote` and `away`: a day is 1440. They become milliseconds only where
 * they meet the clock.
 */
const HOUR = 60;
const DAY = 24 * HOUR;

/** What each has written to Linh before today, and since when nobody has seen them: in minutes. The first is the operator. */
const past: { wrote: number; away: number; isNew?: boolean; text: string }[] = [
  {
    wrote: 12,
    away: 0,
    isNew: true,
    text: said(
      'Welcome to the distributor network! Ask me anything about courses, levels and commission.',
      'Chào mừng bạn đến với mạng lưới nhà phân phối! Bạn cứ hỏi mình về khóa học, cấp độ và hoa hồng nhé.',
    ),
  },
  {
    wrote: 25,
    away: 0,
    isNew: true,
    text: said("I've finished the first course. What comes next?", 'Mình học xong khóa đầu rồi. Tiếp theo là gì?'),
  },
  { wrote: 50, away: 7, text: said('Thanks, that helped.', 'Cảm ơn bạn, giúp mình nhiều lắm.') },
  {
    wrote: 5 * DAY,
    away: 3 * DAY,
    text: said("I'm travelling. Talk next week!", 'Mình đang đi xa. Tuần sau nói nhé!'),
  },
  { wrote: 3 * HOUR, away: 2 * HOUR, text: said('Can you send me your link again?', 'Bạn gửi lại đường dẫn nhé?') },
  { wrote: 7 * HOUR, away: 6 * HOUR, text: said('Two friends want to join.', 'Có hai người bạn muốn tham gia.') },
  { wrote: 1.2 * DAY, away: DAY, text: said('How much PV do I need this month?', 'Tháng này mình cần bao nhiêu PV?') },
  { wrote: 1.5 * DAY, away: DAY, text: said('See you at the meeting on Sunday.', 'Hẹn gặp bạn ở buổi họp Chủ nhật.') },
  { wrote: 3 * DAY, away: DAY, text: said('My documents were accepted!', 'Giấy tờ của mình được duyệt rồi!') },
  { wrote: 6 * DAY, away: 2 * DAY, text: said('I like the lesson about fees.', 'Mình thích bài học về phí.') },
  { wrote: 9 * DAY, away: 4 * DAY, text: said('Good morning!', 'Chào buổi sáng!') },
  { wrote: 14 * DAY, away: 8 * DAY, text: said('Thanks for inviting me.', 'Cảm ơn bạn đã mời mình.') },
];

/**
 * The order matters: the text at index 2 announces a picture, and the listener below sends one
 * after exactly that index.
 */
const answers = [
  said('Good question. Let me have a look.', 'Câu hỏi hay đấy. Để mình xem.'),
  said('Yes, I see it the same way.', 'Ừ, mình cũng nghĩ vậy.'),
  said('Here is the picture from our last meeting.', 'Đây là ảnh buổi họp vừa rồi.'),
];
const MEETING = 'distributors/meeting.svg';

/** Distributors who write and answer, so that one person can see how a chat goes. */
export const chatPartners: SandboxFeature = sandbox => {
  const { api, clock, options, users } = sandbox;
  const chats = tradeChats(sandbox);
  const book = distributorChats(sandbox);
  const { operator, awayFor } = book;
  showPictures(api, { [MEETING]: { width: 480, height: 320, ground: '#F0E7F7', sign: signs.people } });
  const address = `http://localhost:${options.port}/${MEETING}`;
  const picture = { attachment: address, attachment_full_url: address, attachment_thumb_url: address };
  /** What the operator says is marked as ours: a name alone proves nothing. */
  const by = (author: SandboxUser) => ({ is_moderator: author === operator });

  const linh = users.named('linh');
  // The operator has to stand first, because the first row of `past` is the operator's welcome.
  // Another order would put these words into somebody else's mouth.
  const friends = [
    operator,
    ...distributorNetwork(sandbox)
      .directOf(linh)
      .map(({ user }) => user),
  ];
  for (const [at, { wrote, away, isNew, text }] of past.entries()) {
    const friend = friends[at];
    // With fewer friends than rows, the remaining rows are left out. Friends beyond the last row
    // get no message and no entry in `awayFor`, so they don't answer either.
    if (!friend) break;
    awayFor.set(friend, away);
    chats.writeTo(friend, linh, { content: text, ...by(friend) }, clock.now() - wrote * 60_000);
    // Has to follow the writing: `markAsRead` remembers the newest message there is at that
    // moment.
    if (!isNew) book.markAsRead(linh, friend);
  }

  const heard = new Map<SandboxUser, number>();
  chats.onUserMessage((author, friend) => {
    // Less than a full day away counts as here, so a friend away for 6 hours answers and one away
    // for exactly `DAY` doesn't. Somebody without an entry is taken as a day away and stays
    // silent.
    const isHere = (awayFor.get(friend) ?? DAY) < DAY;
    // Answers come from played users only, and a played author gets none, so one scripted answer
    // can't set off another. A friend who is signed in is left to answer in person.
    if (author.played || !friend.played || !isHere || users.isSignedIn(friend)) return;
    // Counted per friend, whoever writes, and raised before the wait, so two messages within 4
    // seconds get different answers. Counts 0, 1 and 2 take the three texts in turn, the last with
    // the picture; count 3 gives 3 % 3 = 0 and begins again.
    const count = heard.get(friend) ?? 0;
    heard.set(friend, count + 1);
    clock.after(4000, () => {
      chats.writeTo(friend, author, { content: answers[count % answers.length], ...by(friend) });
      if (count % answers.length === 2) chats.writeTo(friend, author, { ...picture, ...by(friend) });
    });
  });
};
