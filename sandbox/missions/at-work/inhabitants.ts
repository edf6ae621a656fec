/*
 * Lets the sandbox's people play the other side of a mission when exactly one side is a real user.
 * Changes of status make them hand in proof or look at work, and messages make them answer. All of
 * it happens after a delay on the sandbox's clock. What they do goes through the same book and
 * threads, so one step can lead to the next.
 */
import { showPictures, signs } from '../../core/drawnPictures';
import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { missionBook } from '../offers/missionBook';
import type { TakenMission } from '../offers/offeredMission';
import { missionThreads } from './missionThreads';

const PROOF = 'missions/proof.svg';

const answers = [
  said('Thanks, I’ll have a look.', 'Cảm ơn bạn, để mình xem.'),
  said('Good question. Do it the way you would for yourself.', 'Câu hỏi hay. Bạn cứ làm như làm cho chính mình nhé.'),
  said('Like in this picture.', 'Như trong ảnh này nhé.'),
];

/** The sandbox's people do missions, look at work and answer, so that one person can walk either side alone. */
export const inhabitants: SandboxFeature = sandbox => {
  const { api, clock, options } = sandbox;
  const book = missionBook(sandbox);
  const threads = missionThreads(sandbox);
  showPictures(api, { [PROOF]: { width: 480, height: 320, ground: '#F0E7F7', sign: signs.phone } });
  const address = `http://localhost:${options.port}/${PROOF}`;
  const picture = { attachment: address, attachment_full_url: address, attachment_thumb_url: address };

  /** After a while, unless the mission stands differently by then. */
  const soon = (mission: TakenMission, seconds: number, act: () => void) => {
    // The status is noted now and compared when the time is up. If a tasker cancels while a look
    // is due, nothing more happens.
    const { status } = mission.facts;
    clock.after(seconds * 1000, () => void (mission.facts.status === status && act()));
  };

  // The proof is written before the move, so it is in the thread when the review begins.
  const handIn = (mission: TakenMission, seconds: number) =>
    soon(mission, seconds, () => {
      threads.write(mission, mission.tasker, { content: said('Here is my proof.', 'Đây là bằng chứng của mình.') });
      threads.write(mission, mission.tasker, picture);
      book.move(mission, 'reviewing');
    });

  // Missions sent back once. The first look asks for changes and the second completes:
  // `reviewing`, 8 seconds, `changes_requested`, new work, `reviewing`, 8 seconds, `completed`.
  const refused = new Set<TakenMission>();
  const look = (mission: TakenMission) =>
    soon(mission, 8, () => {
      if (refused.has(mission)) return book.move(mission, 'completed');
      refused.add(mission);
      threads.write(mission, mission.offer.owner, {
        content: said(
          'Nearly there. The date can’t be seen yet: could you add it?',
          'Gần xong rồi. Mình chưa thấy ngày: bạn bổ sung giúp nhé?',
        ),
      });
      book.move(mission, 'changes_requested');
    });

  book.onMission(mission => {
    const { tasker, offer, facts } = mission;
    // Two played people or two real ones are left alone. After this line, a played side means that
    // the other is real.
    if (tasker.played === offer.owner.played) return;
    if (offer.owner.played && facts.status === 'reviewing') look(mission);
    if (tasker.played && facts.status === 'in_progress') handIn(mission, 10);
    if (tasker.played && facts.status === 'changes_requested') handIn(mission, 8);
  });

  // How many messages from the real side have come in, for each mission.
  const heard = new Map<TakenMission, number>();
  threads.onMessage((mission, author: SandboxUser) => {
    const other = author === mission.tasker ? mission.offer.owner : mission.tasker;
    // The answers below are messages too. Without this check on the author, they could be answered
    // in turn.
    if (author.played || !other.played) return;
    const count = heard.get(mission) ?? 0;
    heard.set(mission, count + 1);
    // `count` is fixed before the wait, so two quick messages get different answers. Counts 0, 1
    // and 2 go through the list, and 3 starts over.
    clock.after(4000, () => {
      threads.write(mission, other, { content: answers[count % answers.length] });
      // The third answer speaks of a picture, so the picture follows it. A change to the order of
      // `answers` has to change this 2 as well.
      if (count % answers.length === 2) threads.write(mission, other, picture);
    });
  });
};
