/*
 * Keeps one thread of messages for each mission, under the mission's id as text. A new message is
 * stored first, then sent to both people's rooms, and last handed to the listeners that onMessage
 * has gathered.
 */
import { service } from '../../core/service';
import { type Content, makeThreads } from '../../core/threads';
import type { SandboxUser } from '../../core/users';
import type { TakenMission } from '../offers/offeredMission';

type Heard = (mission: TakenMission, author: SandboxUser) => void;

/** What the two people of a mission write to each other. */
export const missionThreads = service(({ clock, rooms }) => {
  const threads = makeThreads(clock);
  const listeners: Heard[] = [];
  return {
    of: ({ facts }: TakenMission) => threads.of(String(facts.id)),
    /** Without an author our support team speaks. */
    write(mission: TakenMission, author: SandboxUser | undefined, content: Content) {
      const { facts, tasker, offer } = mission;
      const message = { ...threads.write(String(facts.id), author, content), mission_id: facts.id };
      for (const { id } of [tasker, offer.owner]) rooms.send(`${id}:mission_messages_${facts.id}`, 'created', message);
      // What our support team writes has no author, so it reaches both people but none of the
      // listeners.
      if (author) for (const listener of listeners) listener(mission, author);
      return message;
    },
    onMessage: (listener: Heard) => void listeners.push(listener),
  };
});
