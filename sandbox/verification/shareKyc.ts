/*
 * Remembers for each user which partner wallet sent them and what became of sharing their
 * verification with it. The wallet has to be named first, since a status is only accepted for a
 * user who has one. The operator can switch the result page on, which is off at first.
 */
import {
  SHARE_KYC_STATUSES,
  type ShareKycResultRecord,
  type ShareKycStatus,
} from '@/features/verification/share-kyc/records';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { serverSettings } from '../environment/settings';

/** So begin the wallets that our partner has given out. */
const PARTNERS = /^0xabc[\da-f]*$/i;

/** A partner's wallet sends its people to be verified here, and hears the result if they agree. */
export const shareKyc: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  const settings = serverSettings(sandbox);
  const shared = new Map<number, ShareKycResultRecord>();

  settings.bring({ enable_share_kyc_result_page: false });

  api.get('/api/v1/share_kyc_results', async (request): Promise<ShareKycResultRecord> => {
    return shared.get(signedIn(request).id) ?? { status: 'none' };
  });

  api.post<{ Body: { status: ShareKycStatus } }>(
    '/api/v1/share_kyc_results',
    async (request): Promise<ShareKycResultRecord> => {
      const { id } = signedIn(request);
      const { status } = request.body;
      const known = shared.get(id);
      if (!known || !Object.values(SHARE_KYC_STATUSES).includes(status))
        refuse('There is no wallet to share with.', 'Không có ví nào để chia sẻ.');
      // Keeps the wallet's address beside the new status; the answer has the status alone.
      shared.set(id, { ...known, status });
      return { status };
    },
  );

  api.post<{ Body: { wallet_address?: string } }>('/api/v1/share_kyc_results/wallet_address', async request => {
    const { id } = signedIn(request);
    const { wallet_address = '' } = request.body;
    if (!PARTNERS.test(wallet_address))
      refuse("We don't know this wallet, so nothing is shared.", 'Chúng tôi không biết ví này nên không chia sẻ gì.');
    // The same wallet coming back keeps its status. Another one starts at `none`, so a result
    // agreed for one wallet isn't carried over to the next.
    if (shared.get(id)?.wallet_address !== wallet_address) shared.set(id, { status: 'none', wallet_address });
    return true;
  });

  operator.add({
    name: 'share-kyc',
    group: 'Accounts',
    label:
      'Let people share their verification with the wallet that sent them. Its links end in "?fromQuelmarWallet=0xabc"',
    fields: { on: 'true' },
    run: ({ on }) => settings.change('', { enable_share_kyc_result_page: on === 'true' }),
  });
};
