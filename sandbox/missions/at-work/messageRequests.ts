/*
 * Reads and writes a mission's messages under one address. Both handlers find the mission through
 * missionOf with the signed-in user, so a thread is reached only by its tasker or the offer's
 * owner.
 */
import { receiveMessage } from '../../core/receiveMessage';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { missionOf } from './missionOf';
import { missionThreads } from './missionThreads';

const PATH = '/api/v1/mission_messages';

/** Reading and writing in a mission, for the two people in it. */
export const messageRequests: SandboxFeature = sandbox => {
  const { api, files } = sandbox;
  const threads = missionThreads(sandbox);

  api.get<{ Querystring: { mission_id?: string } }>(PATH, async request => ({
    mission_messages: threads.of(missionOf(sandbox, signedIn(request), request.query.mission_id)),
  }));
  api.post(PATH, async request => {
    const author = signedIn(request);
    // The mission's id travels in the posted message, so that has to be received before the
    // mission can be looked up.
    const { written, content } = await receiveMessage(files, request);
    return threads.write(missionOf(sandbox, author, written.mission_id), author, content);
  });
};
