/*
 * Tells one of a mission's two people when missionBook reports that mission. Its status picks both
 * the receiver and the words from a table, which needs an entry for each MissionStatus.
 */
import type { MissionStatus } from '@/features/missions/records';
import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import { missionBook } from '../offers/missionBook';

/** Whose turn it is now, and what they are told. */
const news: Record<MissionStatus, { to: 'tasker' | 'requester'; message(title: string): string }> = {
  in_progress: {
    to: 'requester',
    // A function, because the title is known only when the notice is made; said runs then and not
    // when the file loads.
    message: title => said(`Someone has started "${title}".`, `Đã có người bắt đầu "${title}".`),
  },
  reviewing: {
    to: 'requester',
    message: title => said(`"${title}" is done. Have a look at it.`, `"${title}" đã xong. Hãy xem kết quả.`),
  },
  changes_requested: {
    to: 'tasker',
    message: title => said(`You were asked for changes: "${title}".`, `Bạn được yêu cầu sửa: "${title}".`),
  },
  completed: {
    to: 'tasker',
    message: title => said(`You were paid for "${title}".`, `Bạn đã được trả tiền cho "${title}".`),
  },
  cancelled: {
    to: 'requester',
    message: title => said(`"${title}" was cancelled.`, `"${title}" đã bị hủy.`),
  },
};

/** Nobody has to keep a mission open to learn that it is their turn. */
export const missionNotices: SandboxFeature = sandbox =>
  missionBook(sandbox).onMission(({ facts, tasker, offer }) => {
    const { to, message } = news[facts.status];
    // Only one side hears: 'reviewing' goes to the offer's owner, 'changes_requested' to the
    // tasker. The country in the path below is the receiver's own, which may differ from that of
    // the other side.
    const { id, record } = to === 'tasker' ? tasker : offer.owner;
    const path = `/home/${record.country_code}/missions/${facts.id}`;
    sandbox.notices.notify(id, { message: message(facts.title), path });
  });
