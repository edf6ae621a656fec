import type { FastifyRequest } from 'fastify';
import type { Upload } from '../../core/files';
import { said } from '../../core/languages';
import { Refusal, type Sandbox, signedIn } from '../../core/sandbox';
import type { Chats } from './chats';
import type { TradeBook } from './tradeBook';

interface Written {
  trade_ref?: string;
  receiver_username?: string;
  content?: string;
  file_url?: string;
  is_receipt_proof?: string | boolean;
}

const LONGEST = 2000;

/** Reading and writing messages: of a trade, or between two users. */
export function messageRequests({ api, users, files }: Sandbox, trades: TradeBook, chats: Chats) {
  api.get<{ Querystring: { trade_ref?: string; receiver_username?: string; page?: string; per_page?: string } }>(
    '/api/v1/messages',
    async request => {
      const reader = signedIn(request);
      const { trade_ref, receiver_username } = request.query;
      const messages = trade_ref
        ? chats.ofTrade(trades.find(trade_ref, reader))
        : chats.ofUsers(reader, users.named(receiver_username));
      return { messages };
    },
  );

  /** A text, a picture that was uploaded before, or one that comes along. */
  const read = async (request: FastifyRequest): Promise<{ written: Written; upload?: Partial<Upload> }> => {
    if (request.isMultipart()) {
      const { fields, upload } = await files.receive(request);
      return { written: fields, upload };
    }
    const written = (request.body ?? {}) as Written;
    const { file_url } = written;
    if (!file_url) return { written };
    if (!URL.canParse(file_url) || !/^\/uploads\/[\w.-]+$/.test(new URL(file_url).pathname))
      throw new Refusal(
        422,
        said("We didn't get the picture. Add it again.", 'Chúng tôi không nhận được ảnh. Hãy thêm lại.'),
      );
    return { written, upload: { attachment_full_url: file_url, attachment_thumb_url: file_url } };
  };

  api.post('/api/v1/messages', async request => {
    const author = signedIn(request);
    const { written, upload } = await read(request);
    const text = written.content?.trim();
    if (text && text.length > LONGEST)
      throw new Refusal(
        422,
        said(`A message can have up to ${LONGEST} characters.`, `Tin nhắn có tối đa ${LONGEST} ký tự.`),
      );
    if (!text && !upload) throw new Refusal(422, said('Write something first.', 'Hãy viết nội dung trước.'));
    const content = {
      ...(text && { content: text }),
      ...(upload && {
        attachment: upload.attachment_full_url,
        attachment_full_url: upload.attachment_full_url,
        attachment_thumb_url: upload.attachment_thumb_url,
      }),
    };
    if (!written.trade_ref) return chats.writeTo(author, users.named(written.receiver_username), content);

    const trade = trades.find(written.trade_ref, author);
    if (trade.decision)
      throw new Refusal(
        422,
        said(
          'This trade is closed, so you can no longer send messages here.',
          'Giao dịch này đã đóng nên bạn không thể nhắn tin ở đây nữa.',
        ),
      );
    const message = chats.writeInTrade(trade, author, content);
    // In a dispute the support team has asked for the receipt: whatever picture the buyer sends is the answer.
    const isProof = trade.status === 'disputed' || String(written.is_receipt_proof) === 'true';
    if (upload && isProof && trade.buyer === author) {
      trade.proof_url = upload.attachment_full_url;
      trades.changed(trade);
    }
    return { ...message, ...upload };
  });
}
