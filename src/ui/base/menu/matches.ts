import type { ReactNode } from 'react';
import { wordsOf } from '../wordsOf';

/** Whether an entry is what somebody looks for. "da nang" finds "Đà Nẵng". */
export const matches = ({ label, value }: { label: ReactNode; value: unknown }, search: string) =>
  plain(`${wordsOf(label)} ${value}`).includes(plain(search).trim());

const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('đ', 'd');
