import type { PaymentMethod } from '@/features/merchant/payment/records';
import { forPeople, type People } from '../../core/people';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';

/** What customers see of somebody whom they pay. */
export interface Shop {
  owner: SandboxUser;
  name: string;
  logo_url: string | null;
  /** Where customers may be sent back to, beside the site that the owner registered in the app. */
  website_url?: string;
  /** Every way when there is none. */
  preferred_payment_options: PaymentMethod[];
}

const people: People<Partial<Shop>> = {
  chidi: { name: 'Tea house', logo_url: '/sandbox/shops/tea-house.svg' },
};

/** Shops, by whose they are. Whoever has none is paid under the own name. */
export const shopList = service(sandbox => {
  const { users } = sandbox;
  const shops = new Map<number, Shop>();
  const of = (owner: SandboxUser): Shop => {
    const known = shops.get(owner.id);
    if (known) return known;
    const fresh: Shop = { owner, name: owner.record.username, logo_url: null, preferred_payment_options: [] };
    shops.set(owner.id, fresh);
    return fresh;
  };
  forPeople(sandbox, people, (owner, facts) => void Object.assign(of(owner), facts));
  const bookSeller = users.add(
    {
      username: 'pagebound',
      email: 'shop@pagebound.example',
      country_code: 'za',
      allowed_payment_gateway_features: ['charge'],
    },
    true,
  );
  Object.assign(of(bookSeller), { name: 'Pagebound Books', website_url: 'https://pagebound.example' });

  return { of, teaHouse: of(users.named('chidi')), bookShop: of(bookSeller) };
});
