import { said } from './languages';
import { Refusal } from './sandbox';
import { service } from './service';

const HOUR = 60 * 60_000;

/**
 * Nobody fills somebody's mailbox or phone through us: among hundreds of our messages, the one that matters would be
 * missed, and each SMS costs money.
 */
export const messageLimits = service(({ clock }) => {
  /** When each sender has had one sent, in ms since the epoch. */
  const all = new Map<string, number[]>();
  return {
    /** Counts one more, and refuses it after `most` within an hour. Whoever else has one sent is another `sender`. */
    count(sender: string, most: number) {
      const sent = (all.get(sender) ?? []).filter(at => at > clock.now() - HOUR);
      if (sent.length >= most)
        throw new Refusal(
          429,
          said(
            'We have sent many messages already. Look whether one has arrived, also as spam, or try again in an hour.',
            'Chúng tôi đã gửi nhiều tin nhắn rồi. Hãy kiểm tra xem bạn đã nhận được chưa, kể cả trong mục thư rác, hoặc thử lại sau một giờ.',
          ),
        );
      all.set(sender, [...sent, clock.now()]);
    },
    forget: (sender: string) => void all.delete(sender),
  };
});
