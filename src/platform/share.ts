import { requireNativeModule } from 'expo';
import { Platform, Share } from 'react-native';
import type { ShareService } from './records';

interface FileSharing {
  /** Fulfils when the share sheet is closed; Android does not tell how. */
  shareAsync(file: string, options: { mimeType: string; dialogTitle?: string }): Promise<void>;
}

export const { share }: ShareService = {
  async share({ title, message = '', address }) {
    if (Platform.OS === 'android' && address?.startsWith('file:')) {
      // The toolkit's own sheet takes nothing but text there. This is the module of `expo-sharing`.
      const options = { mimeType: 'image/png', dialogTitle: title };
      await requireNativeModule<FileSharing>('ExpoSharing').shareAsync(address, options);
      return { action: 'shared' };
    }
    // Android has no field for the address: there it stands behind the message.
    const content =
      Platform.OS === 'ios' && address
        ? { title, message, url: address }
        : { title, message: [message, address].filter(Boolean).join(' ') };
    const { action } = await Share.share(content, { dialogTitle: title });
    return { action: action === Share.dismissedAction ? 'dismissed' : 'shared' };
  },
};
