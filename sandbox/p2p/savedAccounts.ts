/*
 * Keeps each signed-in user's payment accounts in memory and offers routes to list, add, replace
 * and remove them. Adding and replacing go through receivingAccounts first; listing and removing
 * do not.
 */
import type { FastifyRequest } from 'fastify';
import type { MyPaymentMethod } from '@/features/p2p/offer-editor/records';
import { missing } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { receivingAccounts } from './receivingAccounts';

type Account = Omit<MyPaymentMethod, 'id'>;

/** The accounts at which people are paid, kept for their next offer. */
export const savedAccounts: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const kept = new Map<number, MyPaymentMethod[]>();
  // One counter serves all users and only grows, so a removed account's id is not given out again.
  let lastId = 0;
  const path = '/api/v1/my_payment_methods';
  const ofUser = (request: Parameters<typeof signedIn>[0]) => {
    const { id } = signedIn(request);
    const accounts = kept.get(id) ?? [];
    // Stores the fresh list too, so that a push by the caller reaches the map.
    kept.set(id, accounts);
    return accounts;
  };
  const find = (request: Parameters<typeof signedIn>[0], id: string) => {
    const accounts = ofUser(request);
    const at = accounts.findIndex(one => one.id === Number(id));
    if (at < 0) missing('This account no longer exists.', 'Tài khoản này không còn nữa.');
    return { accounts, at };
  };
  const fieldsOf = ({ request_key: _, ...account }: Account) => account;

  /** The next offer is filled in with it, and its owner may not look twice. */
  const checkProven = (request: FastifyRequest, account: object) =>
    receivingAccounts(sandbox).demand(request, { ...account });

  api.get(path, async request => ({ my_payment_methods: ofUser(request) }));
  api.post<{ Body: Account }>(`${path}/create`, async request => {
    const account = fieldsOf(request.body);
    // Comes before the counter and the list change: if the demand throws, nothing has been saved.
    checkProven(request, account);
    lastId += 1;
    ofUser(request).push({ ...account, id: lastId });
    return true;
  });
  api.put<{ Params: { id: string }; Body: Account }>(`${path}/:id`, async request => {
    const { accounts, at } = find(request, request.params.id);
    const account = fieldsOf(request.body);
    checkProven(request, account);
    // Replaces the whole account at its old position. Fields left out of the body are gone, not
    // merged, and the id stays that of the path.
    accounts[at] = { ...account, id: Number(request.params.id) };
    return true;
  });
  api.put<{ Params: { id: string } }>(`${path}/:id/remove`, async request => {
    const { accounts, at } = find(request, request.params.id);
    accounts.splice(at, 1);
    return true;
  });
};
