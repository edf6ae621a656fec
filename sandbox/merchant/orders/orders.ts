/*
 * Shows a product by its ref and turns an order for it into a charge of its owner. The customer
 * sends only the ref and a quantity; seller, price and coin come from the product book, and the
 * answer leads on to the charge.
 */
import type { MerchantOrderAnswer, MerchantOrderRequest } from '@/features/merchant/entries/order/records';
import { refuse } from '../../core/refuse';
import type { SandboxFeature } from '../../core/sandbox';
import { amountOf } from '../../swap/coins';
import { chargeList } from '../charges/chargeList';
import { productBook } from '../owner/productBook';

/** Anybody with the address of a product can look at it and order some. */
export const orders: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const charges = chargeList(sandbox);
  const products = productBook(sandbox);

  api.get<{ Params: { ref: string } }>('/api/v1/payer/merchant_products/:ref', async ({ params }) =>
    products.read(products.find(params.ref)),
  );
  api.post<{ Body: MerchantOrderRequest }>('/api/v1/payer/merchant_orders', async ({ body }) => {
    const { owner, facts } = products.find(body.merchant_product_ref);
    // Text such as "3" is accepted as a number; anything unreadable becomes NaN, which isn't an
    // integer.
    const quantity = Number(body.quantity);
    if (!Number.isInteger(quantity) || quantity < 1)
      refuse('Enter how many you want.', 'Vui lòng nhập số lượng bạn muốn mua.');
    // Multiplied as a decimal, not in floating point: three of a product at 6.5 make 19.5. No
    // payer is named yet.
    const charge = charges.make({
      merchant: owner,
      coin_currency: facts.coin_currency,
      coin_amount: amountOf(facts.price).times(quantity).toFixed(),
      description: `${quantity} × ${facts.name}`,
    });
    return { merchant_charge_ref: charge.facts.ref } satisfies MerchantOrderAnswer;
  });
};
