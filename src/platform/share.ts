import { Platform, Share } from 'react-native';
import type { ShareService } from './records';

export const { share }: ShareService = {
  async share({ title, message = '', address }) {
    // Android has no field for the address: there it stands behind the message.
    const content =
      Platform.OS === 'ios' && address
        ? { title, message, url: address }
        : { title, message: [message, address].filter(Boolean).join(' ') };
    const { action } = await Share.share(content, { dialogTitle: title });
    return { action: action === Share.dismissedAction ? 'dismissed' : 'shared' };
  },
};
