/*
 * Opens the chat book and the distributor network to HTTP. Each handler takes the user from the
 * request, asks one of the two services and shapes the answer. Sending and fetching messages isn't
 * done here: these routes add only the list, the search and the read mark.
 */
import type { ConversationsPage, FoundDistributor } from '@/features/distributors/chat/records';
import { said } from '../../core/languages';
import { type PageQuery, pageOf } from '../../core/paging';
import { Refusal, type SandboxFeature, signedIn } from '../../core/sandbox';
import { distributorNetwork } from '../networkBook';
import { distributorChats } from './chatBook';

/** With whom distributors write. Their messages are those of any two users. */
export const chatRequests: SandboxFeature = sandbox => {
  const { api, users } = sandbox;
  const network = distributorNetwork(sandbox);
  const chats = distributorChats(sandbox);

  api.get<{ Querystring: PageQuery }>('/api/v1/mlm/conversations', async (request): Promise<ConversationsPage> => {
    const reader = signedIn(request);
    // Checked before the list is built, so other users get a 403 rather than an empty page.
    if (!reader.record.mlm_enabled)
      throw new Refusal(
        403,
        said('Only distributors can open this chat.', 'Chỉ nhà phân phối mới mở được mục trò chuyện này.'),
      );
    // Query values are strings, hence '10'. The request's own values are spread last and win:
    // `per_page=20` gives pages of 20. The book has sorted the whole list by then, so the pages
    // follow its order.
    const { items, meta } = pageOf(chats.of(reader), { per_page: '10', ...request.query });
    return { conversations: items, meta };
  });

  api.get<{ Querystring: { search_string?: string } }>(
    '/api/v1/mlm/my_profile/direct_distributors/search',
    async (request): Promise<FoundDistributor[]> => {
      // A search of blanks is trimmed to nothing, which every name includes, so it finds all
      // direct distributors.
      const wanted = request.query.search_string?.trim().toLowerCase() ?? '';
      return network
        .directOf(signedIn(request))
        .map(({ user }) => ({ username: user.record.username }))
        .filter(({ username }) => username.includes(wanted));
    },
  );

  api.post<{ Body: { receiver_username?: string } }>('/api/v1/messages/mark_as_read', async request => {
    // `receiver_username` is the other side of the conversation: what that user wrote counts as
    // read by the signed-in one.
    chats.markAsRead(signedIn(request), users.named(request.body.receiver_username));
    return {};
  });
};
