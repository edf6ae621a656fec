/*
 * Keeps the products of all merchants in one list in memory. Owners add and change them, customers
 * find them by ref, and read joins a product with the name and logo of its shop. What an owner
 * enters passes through checked, whether the product is new or changed. The products of the sample
 * people are added last, through the same add.
 */
import type { MerchantProduct, ProductFields } from '@/features/merchant/products/records';
import { said } from '../../core/languages';
import { forPeople, type People } from '../../core/people';
import { makeRandom } from '../../core/random';
import { refuse } from '../../core/refuse';
import { Refusal } from '../../core/sandbox';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { amountOf } from '../../swap/coins';
import { shopList } from '../shops/shopList';

export interface Product {
  owner: SandboxUser;
  /**
   * Name and logo of the shop are left out because read looks them up each time, so a new logo
   * shows on older products too.
   */
  facts: Omit<MerchantProduct, 'merchant_name' | 'merchant_logo_url'>;
}

const people: People<ProductFields[]> = {
  chidi: [
    {
      name: 'Jasmine tea, 100 g',
      price: '6.5',
      description: 'From the first harvest of the year. Posted the same day.',
    },
    { name: 'Tea for two', price: '12', description: 'A pot of tea and cakes, at our house in Lagos.' },
  ],
};

/**
 * Used for an unknown ref and for a product of somebody else alike, so the answer doesn't tell
 * which it was.
 */
const notFound = () => new Refusal(404, said("We can't find this product.", 'Không tìm thấy sản phẩm này.'));

/** What merchants sell, by whoever sells it and for whoever has its address. */
export const productBook = service(sandbox => {
  const { clock, options } = sandbox;
  // Draws of its own: adding a product shifts no chance elsewhere, and the same seed gives the
  // same refs.
  const random = makeRandom(options.seed + 20);
  const all: Product[] = [];

  // Returns these three fields alone, so nothing else in a request can overwrite an id, a ref or a
  // coin. The price test is turned round so that NaN fails it as well as zero and less.
  function checked({ name, price, description }: ProductFields): ProductFields {
    if (!name?.trim()) refuse('Give your product a name.', 'Hãy đặt tên cho sản phẩm.');
    if (!(Number(price) > 0)) refuse('Enter a price.', 'Hãy nhập giá.');
    return { name, price: amountOf(price, 'usdt').toFixed(), description };
  }
  // filter makes a new array, so reverse leaves the shared list in its order.
  const of = (owner: SandboxUser) => all.filter(one => one.owner === owner).reverse();

  const book = {
    /** Newest first. */
    of,
    read({ owner, facts }: Product): MerchantProduct {
      const { name, logo_url } = shopList(sandbox).of(owner);
      return { ...facts, merchant_name: name, merchant_logo_url: logo_url };
    },
    /** For anybody who has its address. */
    find(ref: string) {
      const found = all.find(({ facts }) => facts.ref === ref);
      if (!found) throw notFound();
      return found;
    },
    // Searches only what this owner sells. The id is compared as text, since callers pass a
    // string.
    own(owner: SandboxUser, id: string) {
      const found = of(owner).find(({ facts }) => String(facts.id) === id);
      if (!found) throw notFound();
      return found;
    },
    add(owner: SandboxUser, fields: ProductFields) {
      // Ids count up from 1 and stay unique because nothing takes a product out of the list.
      const facts = {
        ...checked(fields),
        id: all.length + 1,
        ref: random.code(8),
        coin_currency: 'usdt',
        created_at_timestamp: clock.seconds(),
      };
      const product = { owner, facts };
      all.push(product);
      return product;
    },
    change(product: Product, fields: ProductFields) {
      // Changes the facts in place: id, ref and time stay, so addresses already given away still
      // lead here.
      Object.assign(product.facts, checked(fields));
      return product;
    },
  };
  // Added in the order written, so the last one stands first in its owner's list.
  forPeople(sandbox, people, (owner, products) => {
    for (const product of products) book.add(owner, product);
  });
  return book;
});
