import type { FastifyRequest } from 'fastify';
import { type SandboxFeature, signedIn } from '../../core/sandbox';

type Named = { Params: { username: string } };
type Paged = { Querystring: { page?: string; per_page?: string } };

/** One page of a list, as every list is answered. */
export function pageOf<Item>(all: Item[], { page = '1', per_page = '20' }: Paged['Querystring']) {
  const [current, size] = [Math.max(1, Number(page) || 1), Number(per_page) || 20];
  const total_pages = Math.ceil(all.length / size);
  return {
    items: all.slice((current - 1) * size, current * size),
    meta: {
      current_page: current,
      next_page: current < total_pages ? current + 1 : null,
      prev_page: current > 1 ? current - 1 : null,
      per_page: size,
      total_pages,
      total_count: all.length,
    },
  };
}

/** Who a trader is to others, what was written about them, and who keeps whom away. */
export const profiles: SandboxFeature = ({ api, users, traders }) => {
  const asked = (request: FastifyRequest<Named>) => users.named(request.params.username);

  api.get<Named>('/api/v1/profile/:username', async request => traders.profile(asked(request), request.user));
  api.get<Named & Paged>('/api/v1/profile/:username/feedbacks', async request => {
    const all = traders.historyOf(asked(request as FastifyRequest<Named>).id).feedbacks;
    const { items, meta } = pageOf(all, { per_page: '10', ...request.query });
    return { feedbacks: items, meta };
  });
  api.get('/api/v1/private_profile', async request => {
    const { doc_country, name } = signedIn(request).record;
    return { doc_country, real_name: name };
  });

  api.post<Named & { Body: { is_blocked: boolean } }>('/api/v1/profile/:username/update_block', async request => {
    const { username } = asked(request as FastifyRequest<Named>).record;
    const { blocked } = traders.historyOf(signedIn(request).id);
    if (request.body.is_blocked) blocked.add(username);
    else blocked.delete(username);
    return { is_blocked: request.body.is_blocked };
  });
  api.get<Paged>('/api/v1/blockings', async request => {
    const { blocked } = traders.historyOf(signedIn(request).id);
    const { items, meta } = pageOf([...blocked], request.query);
    return { blockings: items.map(blockee_username => ({ blockee_username })), meta };
  });

  traders.historyOf(users.named('linh').id).blocked.add('hanoi_exchange');
};
