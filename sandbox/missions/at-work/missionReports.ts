import { said } from '../../core/languages';
import { service } from '../../core/service';
import { missionBook } from '../offers/missionBook';
import { isAtWork, type TakenMission } from '../offers/offeredMission';
import { missionThreads } from './missionThreads';

/** In ms: our support team reads, and decides. */
const TIME_TO_READ = 60_000;

/** Films and documents are handed in by their address. */
const LINK = /https?:\/\/\S/i;

const decisions = {
  paid: said(
    'We have read your messages. The proof is there, so the work is paid.',
    'Chúng tôi đã đọc tin nhắn của hai bên. Đã có bằng chứng nên công việc được trả tiền.',
  ),
  returned: said(
    'We have read your messages. There is no proof of the work, so the money goes back to whoever offered it.',
    'Chúng tôi đã đọc tin nhắn của hai bên. Không có bằng chứng cho công việc nên tiền được trả lại cho người giao việc.',
  ),
};

/** Missions that somebody has asked our support team to look at. Each ends in a decision. */
export const missionReports = service(sandbox => {
  const threads = missionThreads(sandbox);
  const open = new Set<TakenMission>();

  function decide(mission: TakenMission) {
    open.delete(mission);
    if (!isAtWork(mission)) return; // the two have agreed meanwhile
    const hasProof = threads
      .of(mission)
      .some(one => one.user_id === mission.tasker.id && (one.attachment || LINK.test(one.content ?? '')));
    threads.write(mission, undefined, { content: decisions[hasProof ? 'paid' : 'returned'] });
    missionBook(sandbox).move(mission, hasProof ? 'completed' : 'cancelled');
  }

  return {
    add(mission: TakenMission) {
      if (open.has(mission)) return;
      open.add(mission);
      sandbox.clock.after(TIME_TO_READ, () => decide(mission));
    },
  };
});
