import { placeholder } from '../pending';

export interface ChatInputProps {
  placeholder?: string;
  onSend?(text: string): void;
}

export const ChatInput = placeholder<ChatInputProps>('kit/ChatInput');
