/*
 * Keeps the API keys of the sandbox's users in memory and lets their owners list, create, revoke
 * and rename them. Creating only leaves a request with actionConfirmations; the key is made when
 * that is confirmed, and its secret travels in that one answer. Both new and seeded keys come from
 * the same function, and what the routes show passes through a filter of fields. Revoked keys stay
 * in the list but count as absent.
 */
import { type ApiKey, LONGEST_KEY_NAME, type NewApiKey } from '@/features/account/settings/api-key/records';
import { said } from '../core/languages';
import { forPeople } from '../core/people';
import { missing, refuse } from '../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../core/sandbox';
import { secretCode } from '../core/secrets';
import { accountSafety } from './accountSafety';
import { actionConfirmations } from './actionConfirmations';

const isVerified = (status?: string) => status === 'verified' || status === 'temporarily_verified';
const DAY = 86_400_000;

/** The keys of people's own programs. Who asks for one gets it with the answer to their confirmation. */
export const apiKeys: SandboxFeature = sandbox => {
  const { api, clock, operator, users } = sandbox;
  // Nothing is ever removed from this list, because ids come from its length and numbers from how
  // many keys an owner has had.
  const all: (ApiKey & { owner: number; isRevoked?: boolean })[] = [];
  // Picks the public fields one by one, so that owner and isRevoked do not get into an answer.
  const shown = ({ id, number, created_at, name, last_used_at }: ApiKey): ApiKey => ({
    ...{ id, number, created_at, name, last_used_at },
  });
  const own = (owner: number, keyId: unknown) => {
    // An unknown id, another owner's key and a revoked key all end in the same refusal. The
    // comparison is strict, so an id sent as text matches none.
    const key = all.find(one => one.id === keyId && one.owner === owner && !one.isRevoked);
    if (!key) missing('There is no such key.', 'Không có khóa này.');
    return key;
  };

  const make = (owner: number, time = clock.now()): NewApiKey => {
    // Revoked keys count too: an owner with two keys, one of them revoked, gets number 3 next, and
    // no number is used twice.
    const number = all.filter(one => one.owner === owner).length + 1;
    const key = { id: all.length + 1, number, created_at: new Date(time).toISOString() };
    all.push({ ...key, owner });
    // The secret is added only to what is returned, not to the stored key, so it cannot be shown
    // later.
    return { ...key, secret: secretCode(40) };
  };

  api.get('/api/v1/api_keys', async request => {
    const { id } = signedIn(request);
    return all.filter(({ owner, isRevoked }) => owner === id && !isRevoked).map(shown);
  });
  api.post('/api/v1/api_keys/', async request => {
    const user = signedIn(request);
    const { id: owner, record } = user;
    // Either kind of verified document is enough; the request is refused only when both are
    // lacking.
    if (!isVerified(record.doc_status) && !isVerified(record.basic_doc_status))
      throw new Refusal(403, said('Verify your identity first.', 'Hãy xác minh danh tính trước.'));
    const id = actionConfirmations(sandbox).ask(request, {
      actionable_type: 'ApiKey',
      actionable: {},
      wish: said('Create an API key', 'Tạo khóa API'),
      // Runs at confirmation, so the key is dated then and not when it was requested. What it
      // returns is merged into the actionable of that answer. Calling changed also stops outgoing
      // money for a day, whereas revoking a key only tells the owner.
      carryOut() {
        accountSafety(sandbox).changed(user, said('An API key was created', 'Đã tạo khóa API'));
        return make(owner);
      },
    });
    return { id };
  });
  api.post<{ Body: { keyId?: number } }>('/api/v1/api_keys/revoke', async request => {
    const user = signedIn(request);
    const key = own(user.id, request.body.keyId);
    key.isRevoked = true;
    accountSafety(sandbox).tell(user, said('An API key was deleted', 'Đã xóa khóa API'));
    return shown(key);
  });

  api.post<{ Body: { keyId?: number; name?: unknown } }>('/api/v1/api_keys/rename', async request => {
    const { keyId, name } = request.body;
    const key = own(signedIn(request).id, keyId);
    // Anything but text becomes empty and is refused below, as is a name of spaces alone. The
    // length is measured after trimming.
    const wanted = typeof name === 'string' ? name.trim() : '';
    if (!wanted || wanted.length > LONGEST_KEY_NAME)
      refuse('Give the key a name of up to 40 letters.', 'Hãy đặt tên cho khóa, tối đa 40 ký tự.');
    key.name = wanted;
    return shown(key);
  });
  operator.add({
    name: 'use-api-key',
    group: 'Accounts',
    label: "Let a program come with a user's newest API key",
    fields: { username: 'linh' },
    run({ username }) {
      const { id } = users.named(username);
      // Keys are added in the order they are made, so the last match is the newest one still in
      // use.
      const key = all.findLast(({ owner, isRevoked }) => owner === id && !isRevoked);
      if (!key) return missing('There is no such key');
      key.last_used_at = new Date(clock.now()).toISOString();
    },
  });

  // Gives linh a key that is 40 days old and chidi one of 9 days. Their secrets are dropped here.
  forPeople(sandbox, { linh: 40, chidi: 9 }, ({ id }, days) => void make(id, clock.now() - days * DAY));
};
