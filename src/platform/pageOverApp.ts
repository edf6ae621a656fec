import { openBrowserAsync } from 'expo-web-browser';
import type { PageOverAppService } from './records';

export const { openPageOverApp }: PageOverAppService = {
  openPageOverApp: async address => void (await openBrowserAsync(address)),
};
