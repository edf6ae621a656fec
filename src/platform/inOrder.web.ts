/*
 * Gives the words back as they came, with no marks added.
 */
import type { ReactNode } from 'react';

export const inOrder = (words: ReactNode, _isInText: boolean) => words;
