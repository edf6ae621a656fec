import type { AnyColor } from '@/ui/base/palette';
import { Button, type ButtonProps } from '@/ui/kit/Button';
import type { TradeCommand } from '../records';
import type { Commands } from './useCommands';

interface CommandButtonProps extends Pick<ButtonProps, 'type' | 'title' | 'backgroundColor'> {
  command: TradeCommand;
  commands: Commands;
  onPress(): void;
}

/** A button that shows when its own command is under way, and waits while another one is. */
export const CommandButton = ({ command, commands: { running }, ...button }: CommandButtonProps) => (
  <Button
    {...button}
    testID={`btn-${command}`}
    size="large"
    fullWidth
    loading={running === command}
    disabled={running !== undefined && running !== command}
  />
);

interface QuietButtonProps extends Omit<CommandButtonProps, 'type' | 'backgroundColor'> {
  titleColor?: AnyColor;
}

/** For what is seldom the right thing to do. */
export const QuietButton = ({
  command,
  commands: { running },
  titleColor = 'text600',
  ...button
}: QuietButtonProps) => (
  <Button
    {...button}
    testID={`btn-${command}`}
    type="text"
    size="large"
    fullWidth
    titleProps={{ type: 'l3', color: titleColor, bold: false }}
    loading={running === command}
    disabled={running !== undefined}
  />
);
