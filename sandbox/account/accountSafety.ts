import { said } from '../core/languages';
import { Refusal } from '../core/sandbox';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';

interface AccountSafety {
  /** Writes to the owner what happened in their account, with the way to lock it. */
  tell(user: SandboxUser, news: string): void;
  /**
   * Something else protects the account from now on, or somebody else can act in it. Its owner is told, and has a day to
   * notice: until then no money leaves.
   */
  changed(user: SandboxUser, news: string): void;
  lockPage(user: SandboxUser): string;
  /** Refuses whatever would take money out of the account while that day lasts; `why` where other words say it better. */
  checkMoneyMayLeave(user: SandboxUser, why?: string): void;
}

const DAY = 24 * 60 * 60;
const MONEY_STAYS = said(
  'To protect you, no money can leave your account yet. Your wallet says from when it can.',
  'Để bảo vệ bạn, hiện chưa thể rút hay gửi tiền khỏi tài khoản. Ví của bạn cho biết khi nào có thể.',
);

/** Whoever sits at somebody's open browser must not be able to take the account over unnoticed. */
export const accountSafety = service(({ clock, operator, options, rooms }): AccountSafety => {
  const lockPage = ({ record }: SandboxUser) =>
    `http://localhost:${options.port}/home/${record.country_code}/settings/deactivate_my_account`;
  function write(user: SandboxUser, subject: string, ...more: string[]) {
    const what = said(
      "If this wasn't you, lock your account now. Nobody can trade or withdraw then, and all other devices are logged out.",
      'Nếu không phải bạn, hãy khóa tài khoản ngay. Khi đó không ai có thể giao dịch hay rút tiền, và mọi thiết bị khác sẽ bị đăng xuất.',
    );
    operator.send({
      kind: 'mail',
      to: user.record.email,
      subject,
      text: [...more, what].join(' '),
      link: lockPage(user),
    });
  }
  return {
    lockPage,
    tell: (user, news) => write(user, news),
    changed(user, news) {
      const coin_transfers_stopped_until = clock.seconds() + DAY;
      Object.assign(user.record, { coin_transfers_stopped_until });
      rooms.send(`${user.id}:user_${user.id}`, 'coin_transfers_stopped', { coin_transfers_stopped_until });
      write(
        user,
        news,
        said(
          'To protect you, withdrawing and sending money is not possible for 24 hours.',
          'Để bảo vệ bạn, trong 24 giờ tới không thể rút hay gửi tiền khỏi tài khoản.',
        ),
      );
    },
    checkMoneyMayLeave({ record }, why = MONEY_STAYS) {
      if ((record.coin_transfers_stopped_until ?? 0) > clock.seconds()) throw new Refusal(422, why, 'money_stopped');
    },
  };
});
