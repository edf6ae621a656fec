import { Button, type ButtonProps } from './Button';

export type WayOutProps = Pick<ButtonProps, 'title' | 'onPress' | 'disabled' | 'loading' | 'testID'>;

/** The way out of a step, below its button. It says what it does: "Cancel the trade", "Not now". */
export const WayOut = (props: WayOutProps) => (
  <Button {...props} type="text" size="small" align="center" titleProps={{ color: 'text600', bold: false }} />
);
