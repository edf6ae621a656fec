import type { SimplexPaymentData } from './records';

/** What the partner's form has, in its order. The part behind a dot goes into brackets. */
const FIELDS = [
  'version',
  'partner',
  'payment_flow_type',
  'quote_id',
  'payment_id',
  'user_id',
  'return_url',
  'destination_wallet.address',
  'destination_wallet.currency',
  'fiat_total_amount.amount',
  'fiat_total_amount.currency',
  'digital_total_amount.amount',
  'digital_total_amount.currency',
  'email',
];

/** Encoded like a whole address, so that no value can end its attribute. A browser would read "&copy" as a sign. */
const encoded = (value: unknown) => encodeURI(String(value ?? '')).replaceAll('&', '&amp;');

function inputOf(field: string, data: SimplexPaymentData) {
  const [name = '', inner] = field.split('.');
  const value = data[name as keyof SimplexPaymentData] as string | Record<string, unknown> | undefined;
  const [fullName, own] = inner
    ? [`${name}[${inner}]`, (value as Record<string, unknown> | undefined)?.[inner]]
    : [name, value];
  return `<input type="hidden" name="${fullName}" value="${encoded(own)}">`;
}

/** A page that takes its reader to the card partner, with all that the partner must know. */
export const paymentPage = (data: SimplexPaymentData) => `<!doctype html>
<form id="payment_form" method="post" action="${encoded(data.payment_post_url)}">
${FIELDS.map(field => inputOf(field, data)).join('\n')}
</form>
<script>document.getElementById('payment_form').submit()</script>`;
