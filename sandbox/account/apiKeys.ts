import type { ApiKey, NewApiKey } from '@/features/account/settings/api-key/records';
import { said } from '../core/languages';
import { forPeople } from '../core/people';
import { missing } from '../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../core/sandbox';
import { secretCode } from '../core/secrets';
import { accountSafety } from './accountSafety';
import { actionConfirmations } from './actionConfirmations';

const isVerified = (status?: string) => status === 'verified' || status === 'temporarily_verified';
const DAY = 86_400_000;

/** The keys of people's own programs. Who asks for one gets it with the answer to their confirmation. */
export const apiKeys: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const all: (ApiKey & { owner: number; isRevoked?: boolean })[] = [];
  const shown = ({ id, number, created_at }: ApiKey): ApiKey => ({ id, number, created_at });

  const make = (owner: number, time = clock.now()): NewApiKey => {
    const number = all.filter(one => one.owner === owner).length + 1;
    const key = { id: all.length + 1, number, created_at: new Date(time).toISOString() };
    all.push({ ...key, owner });
    return { ...key, secret: secretCode(40) };
  };

  api.get('/api/v1/api_keys', async request => {
    const { id } = signedIn(request);
    return all.filter(({ owner, isRevoked }) => owner === id && !isRevoked).map(shown);
  });
  api.post('/api/v1/api_keys/', async request => {
    const user = signedIn(request);
    const { id: owner, record } = user;
    if (!isVerified(record.doc_status) && !isVerified(record.basic_doc_status))
      throw new Refusal(403, said('Verify your identity first.', 'Hãy xác minh danh tính trước.'));
    const id = actionConfirmations(sandbox).ask(request, {
      actionable_type: 'ApiKey',
      actionable: {},
      wish: said('Create an API key', 'Tạo khóa API'),
      carryOut() {
        accountSafety(sandbox).changed(user, said('An API key was created', 'Đã tạo khóa API'));
        return make(owner);
      },
    });
    return { id };
  });
  api.post<{ Body: { keyId?: number } | null }>('/api/v1/api_keys/revoke', async request => {
    const user = signedIn(request);
    const key = all.find(({ id, owner }) => id === request.body?.keyId && owner === user.id);
    if (!key) missing('There is no such key.', 'Không có khóa này.');
    key.isRevoked = true;
    accountSafety(sandbox).tell(user, said('An API key was deleted', 'Đã xóa khóa API'));
    return shown(key);
  });

  forPeople(sandbox, { linh: 40, chidi: 9 }, ({ id }, days) => void make(id, clock.now() - days * DAY));
};
