/*
 * Lists, starts and shows missions for the signed-in user, and sends a mission that the book
 * reports to both people in it. The missions themselves live in missionBook. Answers carry a
 * mission's facts, not the whole object, which also holds the tasker and the offer.
 */
import { type PageQuery, pageOf } from '../../core/paging';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { missionBook } from '../offers/missionBook';
import { missionOf } from './missionOf';

const PATH = '/api/v1/my_missions';
type Id = { Params: { id: string } };

/** The missions that somebody does, or has others do. */
export const missionRequests: SandboxFeature = sandbox => {
  const { api, rooms } = sandbox;
  const book = missionBook(sandbox);
  // reverse works in place, so it gets a copy and the array that missions() returned keeps its
  // order.
  const newestFirst = () => [...book.missions()].reverse();

  book.onMission(({ facts, tasker, offer }) => {
    for (const { id } of [tasker, offer.owner]) rooms.send(`${id}:mission_${facts.id}`, 'updated', { mission: facts });
  });

  api.get<{ Querystring: PageQuery & { status?: string; is_requester?: string } }>(PATH, async request => {
    const user = signedIn(request);
    const { status = 'wip', is_requester, ...page } = request.query;
    // 'wip', also the default, stands for 'in_progress'. Any other status is compared as it came,
    // so an unknown one gives an empty list.
    const wanted = status === 'wip' ? 'in_progress' : status;
    const isOwn = is_requester === 'true';
    const own = newestFirst().filter(
      ({ facts, tasker, offer }) => facts.status === wanted && user === (isOwn ? offer.owner : tasker),
    );
    // The default comes first, so a per_page in the query replaces it.
    const { items, meta } = pageOf(own, { per_page: '10', ...page });
    return { my_missions: items.map(({ facts }) => facts), meta };
  });
  api.post<{ Body: { mission_offer_id?: number } }>(PATH, async request => {
    const tasker = signedIn(request);
    return book.start(book.find(request.body.mission_offer_id ?? ''), tasker).facts;
  });
  api.get<Id>(`${PATH}/:id`, async request => missionOf(sandbox, signedIn(request), request.params.id).facts);

  /** What the same person did before, as far as the reader was part of it. */
  api.get<Id & { Querystring: PageQuery }>(`${PATH}/:id/history_missions`, async request => {
    const reader = signedIn(request);
    const mission = missionOf(sandbox, reader, request.params.id);
    // A tasker finds all their missions with a lower id here; an owner finds only those that this
    // tasker did for them.
    const earlier = newestFirst().filter(
      ({ facts, tasker, offer }) =>
        tasker === mission.tasker && facts.id < mission.facts.id && [tasker, offer.owner].includes(reader),
    );
    const { items, meta } = pageOf(earlier, { per_page: '5', ...request.query });
    return { history_missions: items.map(({ facts }) => facts), meta };
  });
};
