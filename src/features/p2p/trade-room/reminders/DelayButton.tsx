/*
 * Draws one large button whose title depends on `enabled`: the bare caption once it can be
 * pressed, or a countdown in brackets in front of the caption until then. It keeps no state of its
 * own. The parent hands in the remaining time and has to change `enabled` itself when `onComplete`
 * is called.
 */
import { Button, type ButtonProps } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';

interface DelayButtonProps extends Pick<ButtonProps, 'fullWidth' | 'backgroundColor' | 'type'> {
  caption: string;
  processing: boolean;
  /**
   * Alone decides whether the button can be pressed: a countdown that reaches zero changes nothing
   * here until the parent re-renders with true.
   */
  enabled: boolean;
  /** In ms, until it can be pressed. */
  initialTimeRemaining: number;
  onComplete(): void;
  onClick(): void;
}

/** A button that has to be waited for, and says how long. */
export const DelayButton = ({
  caption,
  processing,
  enabled,
  initialTimeRemaining,
  onComplete,
  onClick,
  ...look
}: DelayButtonProps) => (
  <Button
    {...look}
    testID="btn-remind"
    size="large"
    align="center"
    wider
    disabled={!enabled}
    loading={processing}
    onPress={onClick}
    title={
      enabled ? (
        caption
      ) : (
        <VText bold align="center" color="text500" selectable={false}>
          (<CountdownTimer initialTimeRemaining={initialTimeRemaining} interval={200} onComplete={onComplete} />){' '}
          {caption}
        </VText>
      )
    }
  />
);
