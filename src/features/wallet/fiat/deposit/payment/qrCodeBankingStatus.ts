import { reportError } from '@/core/analytics';
import { appAsyncStorage } from '@/platform/storage';

const QR_CODE_BANKING_STATUS = 'qr-code-banking-opened';

/** Whether the user wants to see the code: one choice for all deposits. */
type QrCodeBankingStatus = 'opened' | 'closed';

export const getQrCodeBankingStatus = async () => {
  const stored = await appAsyncStorage.getItem(QR_CODE_BANKING_STATUS).catch(() => null);
  return (stored || 'closed') as QrCodeBankingStatus;
};

export const setQrCodeBankingStatus = (status: QrCodeBankingStatus) =>
  void appAsyncStorage.setItem(QR_CODE_BANKING_STATUS, status).catch(reportError);
