import type { ReactNode, Ref } from 'react';
import type { ToggleHandle } from '../base/props';
import { placeholder } from '../pending';

export interface PopOverProps {
  ref?: Ref<ToggleHandle>;
  children?: ReactNode;
}

export const PopOver = placeholder<PopOverProps>('kit/PopOver');
