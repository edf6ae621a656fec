import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';

/** A payment that came in, as its receiver's bank tells us. */
export interface PaymentReport {
  /** Of the payment: told twice, it is the same one. */
  id: string;
  consent_id: string;
  /** A decimal text. */
  amount: string;
  currency: string;
  message: string;
  sender_name: string;
  /** When the bank booked it, in unix seconds. */
  booked_at_timestamp: number;
}

export const REPORTS = '/api/v1/bank_payment_reports';
export const SIGNATURE = 'x-bank-signature';

/** The banks and the exchange share a secret: with it, anybody could have coins released. */
const secretOf = service(({ options }) => options.bankSecret || randomBytes(32).toString('hex'));
const signatures = service(
  sandbox => (text: string | Buffer) => createHmac('sha256', secretOf(sandbox)).update(text).digest('hex'),
);

export const isSigned = service(sandbox => (text: Buffer, signature: unknown) => {
  const right = Buffer.from(signatures(sandbox)(text));
  const given = Buffer.from(String(signature));
  return given.length === right.length && timingSafeEqual(given, right);
});

/** The played bank: reports as a real one does, through the same door. */
export const bank = service(sandbox => {
  let last: PaymentReport | undefined;
  const send = async (report: PaymentReport) => {
    const payload = JSON.stringify(report);
    const headers = {
      'content-type': 'application/json',
      host: 'localhost',
      [SIGNATURE]: signatures(sandbox)(payload),
    };
    last = report;
    const { statusCode, body } = await sandbox.api.inject({ method: 'POST', url: REPORTS, payload, headers });
    if (statusCode !== 200) refuse(JSON.parse(body).message);
    return report;
  };
  return { send, sendAgain: () => (last ? send(last) : refuse('The bank has reported nothing yet')) };
});
