/*
 * Moves a mission from one status to the next on behalf of its tasker or requester, and takes
 * reports about it. A table says who may take which step and from where, and one loop makes a
 * route of each entry. The routes find the mission for the signed-in user, check side and status,
 * and leave the change to the mission book. A report changes no status: it writes to the thread
 * and files the mission.
 */
import type { MissionStatus } from '@/features/missions/records';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { missionBook } from '../offers/missionBook';
import { isAtWork } from '../offers/offeredMission';
import { missionOf } from './missionOf';
import { missionReports } from './missionReports';
import { missionThreads } from './missionThreads';

interface Command {
  by: 'tasker' | 'requester';
  from: MissionStatus[];
  to: MissionStatus;
}

/**
 * The key is the last part of the address. Work can go round: `reviewing`, `changes_requested` and
 * back, until the requester completes it. Cancelling is the tasker's alone, and no entry leads out
 * of `completed` or `cancelled`.
 */
const commands: Record<string, Command> = {
  request_review: { by: 'tasker', from: ['in_progress', 'changes_requested'], to: 'reviewing' },
  cancel: { by: 'tasker', from: ['in_progress', 'reviewing', 'changes_requested'], to: 'cancelled' },
  request_changes: { by: 'requester', from: ['reviewing'], to: 'changes_requested' },
  complete: { by: 'requester', from: ['reviewing'], to: 'completed' },
};
type Asked = { Params: { id: string }; Body: { reason?: string } };

/** How a mission goes on: each step is one side's, and only where it fits. */
export const missionCommands: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const book = missionBook(sandbox);

  for (const [name, { by, from, to }] of Object.entries(commands))
    api.post<Asked>(`/api/v1/my_missions/:id/${name}`, async request => {
      const user = signedIn(request);
      const mission = missionOf(sandbox, user, request.params.id);
      // Users are compared as objects, not by id, so the mission must hold the same object that
      // `signedIn` gives.
      if (user !== (by === 'tasker' ? mission.tasker : mission.offer.owner))
        refuse('Only the other side can do this.', 'Chỉ bên kia mới có thể làm việc này.');
      // Catches a page that is out of date, such as a second `complete` after the first.
      if (!from.includes(mission.facts.status))
        refuse('This mission has moved on meanwhile.', 'Nhiệm vụ này đã chuyển sang bước khác.');
      if (name === 'request_changes') {
        // Nobody can mend what they aren't told.
        const content = request.body.reason?.trim();
        if (!content) refuse('Say what should be changed.', 'Hãy cho biết cần sửa gì.');
        // The reason is in the thread before the status changes, and a refusal above leaves both
        // as they were.
        missionThreads(sandbox).write(mission, user, { content });
      }
      return book.move(mission, to).facts;
    });

  api.post<Asked>('/api/v1/my_missions/:id/report', async request => {
    const user = signedIn(request);
    const mission = missionOf(sandbox, user, request.params.id);
    // There is no check of sides here, unlike in the steps above.
    if (!isAtWork(mission)) refuse('This mission is over.', 'Nhiệm vụ này đã kết thúc.');
    const { username } = user.record;
    const reason = request.body.reason ? `: "${request.body.reason}"` : '';
    // Without an author, since neither side wrote this message.
    missionThreads(sandbox).write(mission, undefined, {
      content: said(
        `${username} has asked us to look at this mission${reason}. We read what you both have written, and answer here.`,
        `${username} đã nhờ chúng tôi xem xét nhiệm vụ này${reason}. Chúng tôi sẽ đọc tin nhắn của cả hai và trả lời tại đây.`,
      ),
    });
    missionReports(sandbox).add(mission);
    return mission.facts;
  });
};
