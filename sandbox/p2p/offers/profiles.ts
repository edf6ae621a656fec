/*
 * Answers requests about traders' profiles, feedback, blocks and vouching. Nothing is stored here:
 * each route finds its user by name or by sign-in, then reads or changes the History that
 * knownTraders keeps for that user's id. Blocking takes effect at once, while vouching first waits
 * for a confirmation.
 */
import type { FastifyRequest } from 'fastify';
import { actionConfirmations } from '../../account/actionConfirmations';
import { said } from '../../core/languages';
import { type PageQuery, pageOf } from '../../core/paging';
import { forPeople, type People } from '../../core/people';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { phoneBook } from '../../verification/phoneBook';
import { knownTraders } from './traders';

type Named = { Params: { username: string } };
type Paged = { Querystring: PageQuery };

/** Whom they do not want to trade with. */
const blocked: People<string[]> = { linh: ['hanoi_exchange'] };

/** Who a trader is to others, what was written about them, and who keeps whom away. */
export const profiles: SandboxFeature = sandbox => {
  const { api, users } = sandbox;
  const traders = knownTraders(sandbox);
  const asked = (request: FastifyRequest<Named>) => users.named(request.params.username);

  api.get<Named>('/api/v1/profile/:username', async request => traders.profile(asked(request), request.user));
  api.get<Named & Paged>('/api/v1/profile/:username/feedbacks', async request => {
    const all = traders.historyOf(asked(request as FastifyRequest<Named>).id).feedbacks;
    // The query is spread last, so 10 is only the default: ?per_page=25 replaces it.
    const { items, meta } = pageOf(all, { per_page: '10', ...request.query });
    return { feedbacks: items, meta };
  });
  api.get('/api/v1/private_profile', async request => {
    const user = signedIn(request);
    return {
      doc_country: user.record.doc_country,
      real_name: user.realName,
      phone_number: phoneBook(sandbox).masked(user),
    };
  });

  api.post<Named & { Body: { is_blocked: boolean } }>('/api/v1/profile/:username/update_block', async request => {
    // The name comes from the record, not from the path, because profile() looks up the record's
    // username in this set.
    const { username } = asked(request as FastifyRequest<Named>).record;
    // This is the live set of the reader's history, so a change shows in later profiles and in the
    // list of blockings. Blocking somebody twice leaves one entry.
    const { blocked } = traders.historyOf(signedIn(request).id);
    if (request.body.is_blocked) blocked.add(username);
    else blocked.delete(username);
    return { is_blocked: request.body.is_blocked };
  });
  api.post<{ Body: { username?: string } }>('/api/v1/peer_certificates', async request => {
    const { id } = signedIn(request);
    const { username } = users.named(request.body.username).record;
    const waiting = actionConfirmations(sandbox).ask(request, {
      actionable_type: 'PeerCertificate',
      actionable: { username },
      wish: said(`Vouch for ${username}`, `Bảo chứng cho ${username}`),
      // The name is added only when this callback runs; until then the caller holds just the id of
      // what waits.
      carryOut: () => void traders.historyOf(id).certified.add(username),
    });
    return { id: waiting };
  });
  api.get<Paged>('/api/v1/blockings', async request => {
    const { blocked } = traders.historyOf(signedIn(request).id);
    const { items, meta } = pageOf([...blocked], request.query);
    return { blockings: items.map(blockee_username => ({ blockee_username })), meta };
  });

  forPeople(sandbox, blocked, ({ id }, names) => {
    for (const name of names) traders.historyOf(id).blocked.add(name);
  });
};
