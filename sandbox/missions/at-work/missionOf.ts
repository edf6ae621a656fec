import { missing } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { missionBook } from '../offers/missionBook';

/** The mission with this id, for the two people in it; nobody else learns that it exists. */
export function missionOf(sandbox: Sandbox, reader: SandboxUser, id?: string | number) {
  const found = missionBook(sandbox)
    .missions()
    .find(({ facts, tasker, offer }) => facts.id === Number(id) && [tasker, offer.owner].includes(reader));
  if (!found) missing("We can't find this mission.", 'Không tìm thấy nhiệm vụ này.');
  return found;
}
