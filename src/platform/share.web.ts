/*
 * Shares a text, a web address or a picture through the browser's own share sheet. Where the
 * browser has none, or refuses this content, a dialog shows the text for copying instead. The
 * caller learns from `action` which way it ended; failures other than a closed sheet reject.
 */
import { copyToClipboard } from './clipboard';
import { showDialog } from './dialog.web';
import type { Shared, ShareService } from './records';
import { word } from './words';

/** A picture goes as a file; an address of the web stays one. */
async function toShareData({ title, message, address }: Shared): Promise<ShareData> {
  if (!address || !/^(data|blob):/.test(address)) return { title, text: message, url: address };
  const picture = await (await fetch(address)).blob();
  return { title, text: message, files: [new File([picture], 'vantorix.png', { type: picture.type })] };
}

export const { share }: ShareService = {
  async share(content) {
    const data = await toShareData(content);
    // Asked with the very data to be sent, since a browser may share addresses but no files. Where
    // `canShare` is missing, the result is undefined and the dialog follows.
    if (navigator.canShare?.(data)) {
      try {
        await navigator.share(data);
        return { action: 'shared' };
      } catch (error) {
        // Browsers reject with this name when the user closes the sheet, which is an answer and
        // not a failure.
        if ((error as DOMException).name === 'AbortError') return { action: 'dismissed' };
        throw error;
      }
    }
    // Without a share sheet the user copies the text and takes it along.
    const text = [content.message, data.url].filter(Boolean).join(' ');
    return new Promise((resolve, reject) => {
      showDialog({
        title: content.title ?? '',
        message: text,
        buttons: [
          { text: word('close'), style: 'cancel', onPress: () => resolve({ action: 'dismissed' }) },
          {
            text: word('copy'),
            onPress: () => void copyToClipboard(text).then(() => resolve({ action: 'copied' }), reject),
          },
        ],
      });
    });
  },
};
