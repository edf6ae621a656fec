/*
 * Draws a round button that copies `value` and changes its icon and label while `useCopy` reports
 * it as copied.
 */
import { type Ref, useImperativeHandle } from 'react';
import { translate } from '@/i18n/translate';
import { useCopy } from '../base/useCopy';
import { Button, type ButtonProps } from '../kit/Button';
import { Icon, type IconProps } from './Icon';

export interface CopiableButtonProps {
  value: unknown;
  onCopy?: () => void;
  /**
   * Can't set the icon, and its colour gives way to "success" once copied.
   */
  iconProps?: Partial<IconProps>;
  /**
   * Can replace the label, but not the shape, type, icon or press handler.
   */
  buttonProps?: Partial<ButtonProps>;
  ref?: Ref<{ onClick(): void }>;
  testID?: string;
}

/** Puts a value on the clipboard, and shows a tick when it is there. */
export function CopiableButton({ value, onCopy, iconProps = {}, buttonProps = {}, ref, testID }: CopiableButtonProps) {
  const { isCopied, copy } = useCopy(value, onCopy);
  // Rebuilt with `copy`, so that a call through the ref doesn't run an outdated one.
  useImperativeHandle(ref, () => ({ onClick: copy }), [copy]);
  return (
    <Button
      accessibilityLabel={translate(isCopied ? 'ui_copied' : 'ui_copy')}
      {...buttonProps}
      testID={testID}
      type="light"
      shape="circle"
      onPress={copy}
      left={<Icon {...iconProps} {...(isCopied ? { icon: 'tick', color: 'success' } : { icon: 'chain' })} />}
    />
  );
}
