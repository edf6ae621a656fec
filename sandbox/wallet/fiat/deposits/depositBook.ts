import Big from 'big.js';
import type { FiatDeposit, FiatDepositStatus } from '@/features/wallet/fiat/deposit/records';
import { said } from '../../../core/languages';
import { EXCHANGE } from '../../../core/ledger';
import { makeRandom } from '../../../core/random';
import { refuse } from '../../../core/refuse';
import { service } from '../../../core/service';
import type { SandboxUser } from '../../../core/users';
import { moneySettings } from '../../../environment/money';
import { serverSettings } from '../../../environment/settings';
import { courses, type Step } from '../courses';
import type { WalletMoney } from '../money';
import { fiatNumbers } from '../numbers';
import { payments } from '../payments';
import { courseOf, sentOf, type Transfer, unpaid } from './course';
import { arriving } from './fee';
import { places, receivingAccount } from './places';
import { transferQr } from './transferQr';

export interface Deposit {
  owner: SandboxUser;
  money: WalletMoney;
  record: FiatDeposit;
  /** The page of another company on which it is paid. */
  page?: string;
  /** What the bank finds of it. */
  transfer?: Transfer;
}

type NewDeposit = Pick<FiatDeposit, 'fiat_amount' | 'payment_mode'> & Partial<FiatDeposit>;

const leastOf = ({ currency }: WalletMoney) => moneySettings.fiat_deposit_limits?.[currency.toLowerCase()]?.min;

export const isOver = (status: FiatDepositStatus) => ['processed', 'cancelled', 'illegal', 'refunded'].includes(status);

/**
 * Every deposit and how it stands. What arrives, less the fee, is in the wallet from the moment that a deposit is
 * processed.
 */
export const depositBook = service(sandbox => {
  const { clock, ledger, rooms, options } = sandbox;
  const random = makeRandom(options.seed + 191); // its own chance: a deposit more changes nothing elsewhere
  const { list, ...lookups } = payments<Deposit>(
    said("We couldn't find this deposit.", 'Không tìm thấy lệnh nạp này.'),
  );
  let nextTransfer: Transfer = 'whole';

  function tell({ owner: { id }, record }: Deposit) {
    rooms.send(`${id}:fiat_deposit_channel_${record.id}`, 'updated', record);
    rooms.send(`${id}:fiat_deposit_history_channel_${id}`, 'updated', record);
  }

  function credit({ owner, money: { country, token }, record }: Deposit) {
    const { fiat_amount, ref } = record;
    const net = arriving(fiat_amount, country, serverSettings(sandbox).of(country), owner);
    record.settled_amount = net.toFixed();
    ledger.deposit(owner.id, token, net, { type: 'deposit', ref });
    const fee = new Big(fiat_amount).minus(net);
    if (fee.gt(0)) ledger.deposit(EXCHANGE, token, fee, { type: 'deposit_fee', ref });
  }

  /** Tells its user where the money has to go. */
  function assign({ money: { country, currency }, record, page }: Deposit) {
    if (record.payment_mode === 'stitch') record.payment_authorization_url = page;
    else if (page) record.payment_url = page;
    else {
      const account = receivingAccount(country, record.fiat_deposit_details.bank_name ?? '');
      const { bank_name: bank, bank_account_number: number } = account;
      record.fiat_deposit_details = account;
      record.memo ??= places[country]?.hasMemo ? `VX${random.between(100_000, 999_999)}` : null;
      const { fiat_amount: amount, memo } = record;
      record.qr_code = transferQr({ country, bank, account: number, amount, currency, memo });
    }
  }

  function move(deposit: Deposit, status: FiatDepositStatus, status_explanation?: string) {
    const { record } = deposit;
    if (record.status === 'processed') refuse('This deposit is completed.', 'Lệnh nạp này đã hoàn tất.');
    if (status === 'ready') assign(deposit);
    if (status === 'processed') credit(deposit);
    if (status === 'refunding') record.settled_amount = sentOf(record, deposit.transfer);
    Object.assign(record, {
      status,
      status_explanation,
      cancellable: status === 'ready',
      processed_at_timestamp: isOver(status) ? clock.seconds() : undefined,
    });
    tell(deposit);
  }
  const follow = courses(clock, move);

  const takeTransfer = () => {
    const transfer = nextTransfer;
    nextTransfer = 'whole';
    return transfer;
  };

  /** The bank begins to look for the payment. */
  function lookFor(deposit: Deposit, transfer: Transfer) {
    deposit.transfer = transfer;
    deposit.record.money_sent = true;
    move(deposit, 'informed');
    follow(deposit, courseOf(deposit.record, transfer, leastOf(deposit.money)));
  }

  return {
    ...lookups,

    /** Keeps a deposit as it is, and lets nothing happen to it by itself. */
    add(owner: SandboxUser, money: WalletMoney, facts: NewDeposit, page?: string) {
      const deposit: Deposit = {
        ...{ owner, money, page },
        record: {
          id: fiatNumbers(sandbox).next(),
          ref: `D${random.code(7)}`,
          status: 'pending',
          currency: money.currency,
          fiat_deposit_details: {},
          money_sent: false,
          cancellable: false,
          has_appendix: Boolean(facts.required_appendix_fields?.length),
          created_at_timestamp: clock.seconds(),
          ...facts,
        },
      };
      list.push(deposit);
      return deposit;
    },
    /** Waits for a payment, from the beginning. */
    open(deposit: Deposit) {
      Object.assign(deposit.record, { money_sent: false, appendix: undefined, settled_amount: undefined });
      move(deposit, 'pending');
      follow(deposit, unpaid);
    },
    /** Its user says that they paid. On the page of another company nothing was, as long as that says nothing. */
    inform: (deposit: Deposit) => lookFor(deposit, deposit.page ? 'lost' : takeTransfer()),
    /** The company on whose page it is paid has the money. */
    collect: (deposit: Deposit) => lookFor(deposit, takeTransfer()),
    /** Looks at it again, with the proof that just came. */
    lookAgain(deposit: Deposit) {
      tell(deposit);
      if (deposit.record.status === 'informed') follow(deposit, courseOf(deposit.record, deposit.transfer ?? 'whole'));
    },
    /** From here it goes on as the steps say; without any it stays. */
    move(deposit: Deposit, status: FiatDepositStatus, steps: Step<FiatDepositStatus>[] = []) {
      move(deposit, status);
      follow(deposit, steps);
    },
    setNextTransfer(transfer: Transfer) {
      nextTransfer = transfer;
    },
  };
});
