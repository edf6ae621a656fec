import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface ChatBoxProps {
  messages?: { id: string | number; username: string; text: string; mine?: boolean; time: number }[];
  children?: ReactNode;
}

export const ChatBox = placeholder<ChatBoxProps>('kit/ChatBox');
