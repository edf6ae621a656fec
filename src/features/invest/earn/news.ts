import { ownNews } from '@/core/market/ownNews';
import type { EarnEntry } from './records';

export const depositNews = ownNews<EarnEntry>('earn_deposits_channel');
export const withdrawalNews = ownNews<EarnEntry>('earn_withdrawals_channel');
