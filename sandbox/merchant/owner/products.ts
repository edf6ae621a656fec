/*
 * Lets a signed-in merchant list, add, read and change products. The routes take the user from
 * `signedIn` and leave storage to the product book, whose `read` shapes what goes out.
 */
import type { ProductPage } from '@/features/merchant/dashboard/records';
import type { ProductFields } from '@/features/merchant/products/records';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { productBook } from './productBook';

const PATH = '/api/v1/merchant/merchant_products';
type Id = { Params: { id: string } };

/** A merchant's own products. */
export const products: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const book = productBook(sandbox);

  api.get<{ Querystring: PageQuery }>(PATH, async (request): Promise<ProductPage> => {
    const { items, meta } = pageOf(book.of(signedIn(request)), request.query);
    return { merchant_products: items.map(book.read), meta };
  });
  api.post<{ Body: ProductFields }>(PATH, async request => {
    const user = signedIn(request);
    // The feature is put on the user's record when a registration is approved, so anybody still
    // waiting stops here. The other routes don't ask for it.
    if (!user.record.allowed_payment_gateway_features?.includes('product'))
      refuse('Register as a merchant first.', 'Hãy đăng ký làm nhà bán hàng trước.');
    return book.read(book.add(user, request.body));
  });
  api.get<Id>(`${PATH}/:id`, async request => book.read(book.own(signedIn(request), request.params.id)));
  // The product is looked up by user and id before the body is applied to it.
  api.put<Id & { Body: ProductFields }>(`${PATH}/:id`, async request =>
    book.read(book.change(book.own(signedIn(request), request.params.id), request.body)),
  );
};
