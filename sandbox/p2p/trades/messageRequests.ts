/*
 * Lets a signed-in user read and write messages, in a trade if a trade_ref is given and otherwise
 * with the user named. Writing goes through checks in order: the trade is looked up, then a banned
 * author, a block by the receiver or a closed trade stops the message before anything is stored. A
 * buyer's picture can also become the proof of payment, which the support team's decision depends
 * on.
 */
import { OPERATOR } from '@/features/distributors/chat/records';
import { said } from '../../core/languages';
import { receiveMessage } from '../../core/receiveMessage';
import { refuse } from '../../core/refuse';
import { Refusal, type Sandbox, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { knownTraders } from '../offers/traders';
import type { Chats } from './chats';
import type { TradeBook } from './tradeBook';

/** Reading and writing messages: of a trade, or between two users. */
export function messageRequests(sandbox: Sandbox, trades: TradeBook, chats: Chats) {
  const { api, users, files } = sandbox;
  // Finds whom a direct conversation is with. Both reading and writing go through it, so the rule
  // about the operator's account holds for both.
  const partnerOf = (user: SandboxUser, username?: string) => {
    if (username === OPERATOR && !user.record.mlm_enabled)
      throw new Refusal(
        403,
        said('Only distributors can write to this account.', 'Chỉ nhà phân phối mới nhắn được cho tài khoản này.'),
      );
    return users.named(username);
  };

  api.get<{ Querystring: { trade_ref?: string; receiver_username?: string; page?: string; per_page?: string } }>(
    '/api/v1/messages',
    async request => {
      const reader = signedIn(request);
      const { trade_ref, receiver_username } = request.query;
      // A trade_ref wins over a receiver's name given with it.
      const messages = trade_ref
        ? chats.ofTrade(trades.find(trade_ref, reader))
        : chats.ofUsers(reader, partnerOf(reader, receiver_username));
      return { messages };
    },
  );

  api.post('/api/v1/messages', async request => {
    const author = signedIn(request);
    const { written, content, upload } = await receiveMessage(files, request);
    // Looked up before the ban is checked, because a banned author may still write in a disputed
    // trade.
    const trade = written.trade_ref ? trades.find(written.trade_ref, author) : undefined;
    // Without a trade the status is undefined, which isn't 'disputed', so a banned author can't
    // write to users directly.
    if (author.record.status === 'banned' && trade?.status !== 'disputed')
      throw new Refusal(
        403,
        said(
          'Your account is locked. You can only write where our support team decides about a trade.',
          'Tài khoản của bạn đang bị khóa. Bạn chỉ có thể nhắn tin trong giao dịch mà bộ phận hỗ trợ đang giải quyết.',
        ),
      );
    if (!trade) {
      const receiver = partnerOf(author, written.receiver_username);
      // The list of blocked names is the receiver's, and it holds usernames, not ids. It counts
      // for direct messages only; partners in a trade can still write.
      if (knownTraders(sandbox).historyOf(receiver.id).blocked.has(author.record.username))
        throw new Refusal(
          403,
          said("This user doesn't take messages from you.", 'Người dùng này không nhận tin nhắn của bạn.'),
        );
      return chats.writeTo(author, receiver, content);
    }

    // The decision is set when the support team ends a dispute, so a trade that was released
    // without one stays open for messages.
    if (trade.decision)
      refuse(
        'This trade is closed, so you can no longer send messages here.',
        'Giao dịch này đã đóng nên bạn không thể nhắn tin ở đây nữa.',
      );
    // Written before the proof is stored, so the picture stands in the thread before any reaction
    // to the change.
    const message = chats.writeInTrade(trade, author, content);
    // In a dispute the support team has asked for the receipt: whatever picture the buyer sends is the answer.
    const isProof = trade.status === 'disputed' || String(written.is_receipt_proof) === 'true';
    if (upload && isProof && trade.buyer === author) {
      // The proof has to be set before the change is announced: in a disputed trade the listener
      // reads it then, and the support team releases the coins five seconds later.
      trade.proof_url = upload.attachment_full_url;
      trades.changed(trade);
    }
    return { ...message, ...upload };
  });
}
