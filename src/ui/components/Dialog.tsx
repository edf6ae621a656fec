/*
 * Declares the props of `Dialog` and of its three parts, and creates all four through
 * `placeholder`.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface DialogProps {
  isError?: boolean;
  testID?: string;
  children?: ReactNode;
}

export interface DialogHeaderProps {
  children?: ReactNode;
}

export interface DialogBodyProps {
  children?: ReactNode;
}

export interface DialogFooterProps {
  children?: ReactNode;
}

/**
 * The parts are properties of `Dialog`, as in `<Dialog.Header>`, and all share its one path.
 */
export const Dialog = Object.assign(placeholder<DialogProps>('components/Dialog'), {
  Header: placeholder<DialogHeaderProps>('components/Dialog'),
  Body: placeholder<DialogBodyProps>('components/Dialog'),
  Footer: placeholder<DialogFooterProps>('components/Dialog'),
});
