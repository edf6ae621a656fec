/*
 * Turns a look into one of three openers, and hands each the same size, open state and callback.
 * The button and the text show the chosen label unless the look brings its own; the icon gets
 * neither the choice nor the placeholder.
 */
import type { ReactNode } from 'react';
import { ToggleText, type ToggleTextProps } from '../../classic/ToggleText';
import { ToggleButton, type ToggleButtonProps } from './ToggleButton';
import { ToggleIcon, type ToggleIconProps } from './ToggleIcon';

/** What opens the menu: a field, a text or an icon, each with a look of its own. */
export type ToggleLook =
  | ({ type: 'button'; text?: ReactNode } & Pick<ToggleButtonProps, 'variant' | 'borderRadius' | 'borderColor'>)
  | ({ type: 'text' } & Pick<ToggleTextProps, 'label' | 'bold' | 'negative'>)
  | ({ type: 'icon' } & Omit<ToggleIconProps, keyof Opener>);

interface Opener {
  size: 'xs' | 'md' | 'lg';
  isOpen: boolean;
  openDropdown(): void;
}

interface ToggleProps extends Opener {
  look: ToggleLook;
  chosen: ReactNode;
  placeholder?: string;
}

export function Toggle({ look, chosen, placeholder, ...opener }: ToggleProps) {
  if (look.type === 'icon') return <ToggleIcon {...look} {...opener} />;
  if (look.type === 'text') return <ToggleText {...look} {...opener} label={look.label ?? chosen} />;
  // Only null and undefined give way to `chosen`: a `text` of "Sort" stays whatever is chosen.
  return <ToggleButton {...look} {...opener} label={look.text ?? chosen} placeholder={placeholder} />;
}
