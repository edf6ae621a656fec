import type { ReactNode } from 'react';

/** On a phone the notices lie over the page, and each modal shows them anew. */
export const ToastPlace = ({ children }: { children: ReactNode }) => children;
