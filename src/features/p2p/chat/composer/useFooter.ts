import { createContext, useContext, useState } from 'react';
import type { UploadAnswer } from '@/core/file-upload';
import type { Written } from '../../trade-room/records';

export interface FooterOptions {
  /** Takes what was written to the chat that it belongs to. */
  submit(written: Written): void;
  disableSendingMessage?: boolean;
  disableUploadingImg?: boolean;
  /** They trade nothing here: phone numbers and the like are their own matter. */
  amongFriends?: boolean;
}

/** The place to write in a chat: what is closed, and the picture that waits to be sent. */
export function useFooter({ submit, disableSendingMessage, disableUploadingImg, amongFriends }: FooterOptions) {
  const [isDropZoneOpen, setDropZoneOpen] = useState(false);
  const [uploadedImage, setUploadedImage] = useState<UploadAnswer | null>(null);
  return {
    disableSendingMessage,
    disableUploadingImg,
    amongFriends,
    uploadedImage,
    showDropZone: isDropZoneOpen && !disableUploadingImg,
    toggleShowHideDropZone() {
      if (!disableUploadingImg) setDropZoneOpen(isOpen => !isOpen);
    },
    onUploadImageSuccess(image: UploadAnswer) {
      setDropZoneOpen(false);
      setUploadedImage(image);
    },
    selectAnotherImageToUpload() {
      setUploadedImage(null);
      setDropZoneOpen(true);
    },
    sendUploadImageAsAMessage() {
      const file_url = uploadedImage?.attachment_full_url;
      if (file_url && !disableUploadingImg) submit({ file_url });
    },
    sendMessage(text: string) {
      if (text && !disableSendingMessage) submit({ content: text.trim() });
    },
  };
}

/** Given by the footer of each chat to its parts. */
export const LiveChatFooterContext = createContext<ReturnType<typeof useFooter> | undefined>(undefined);

export function useFooterContext() {
  const footer = useContext(LiveChatFooterContext);
  if (!footer) throw new Error('This belongs into the footer of a chat');
  return footer;
}
