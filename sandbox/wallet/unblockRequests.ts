/*
 * Takes a request to unblock a balance, checks that its selfie is one of the uploaded files, and
 * confirms it by mail to the signed-in user. The balance itself is not touched here.
 */
import type { UnblockBalanceRequest } from '@/features/wallet/dashboard/wallets/unblock-request/records';
import { said } from '../core/languages';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';

/** Selfies of people who want a blocked balance back. */
export const unblockRequests: SandboxFeature = ({ api, files, operator }) => {
  api.post<{ Body: Partial<UnblockBalanceRequest> }>('/api/v1/unblock_balance_requests', async request => {
    const { record } = signedIn(request);
    // A request without an image_url looks for an empty one and ends in the same refusal as an
    // unknown file.
    const selfie = files.find(request.body.image_url ?? '', 'image', 'heic');
    if (!selfie) refuse('Take a new selfie and send it again.', 'Hãy chụp ảnh mới rồi gửi lại.');
    operator.send({
      kind: 'mail',
      to: record.email,
      subject: said("We've received your request", 'Chúng tôi đã nhận được yêu cầu của bạn'),
      text: said(
        "We'll look at your photo and email you when your balance is unlocked.",
        'Chúng tôi sẽ xem ảnh và gửi email cho bạn khi số dư được mở khóa.',
      ),
    });
    return true;
  });
};
