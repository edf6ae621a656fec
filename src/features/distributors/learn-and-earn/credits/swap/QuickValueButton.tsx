/*
 * A tiny text button; its look is set after the spread, so props can't override it.
 */
import { Button } from '@/ui/kit/Button';

interface Props {
  title: string;
  onPress(): void;
  testID?: string;
}

export const QuickValueButton = (props: Props) => (
  <Button {...props} type="text" size="ultra-small" titleProps={{ color: 'purple' }} />
);
