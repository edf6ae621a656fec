import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconProps } from '@/ui/classic/Icon';
import type { PlainTextProps } from '@/ui/classic/PlainText';
import { VTextWrapper } from '@/ui/classic/VTextWrapper';
import { NewTag } from '../menu/tags';
import { NavItemFrame, type NavItemFrameProps } from './NavItemFrame';

export interface NavItemProps extends Omit<NavItemFrameProps, 'children'> {
  icon?: string;
  /** All but the size, which is the same for all rows. */
  iconProps?: Partial<IconProps>;
  text: ReactNode;
  textProps?: Partial<PlainTextProps>;
  /** Stands at the far end of the row. */
  extra?: ReactNode;
  isNew?: boolean;
  /** Stands after everything else. */
  textExtra?: ReactNode;
  /** Leads to where one is. */
  isOpen?: boolean;
}

/** A row with its label, and what is to be said about it. */
export const NavItem = ({
  icon,
  iconProps,
  text,
  textProps,
  extra,
  isNew,
  textExtra,
  isOpen,
  ...frame
}: NavItemProps) => (
  <NavItemFrame {...frame}>
    <View style={styles.row}>
      <View style={[styles.label, extra !== undefined && styles.wide]}>
        {icon && <Icon icon={icon} color="primaryA" {...iconProps} size={24} />}
        <VTextWrapper
          size={16}
          clampLines={1}
          bold={isOpen}
          color={isOpen ? 'primaryA' : 'text800'}
          {...textProps}
          style={styles.text}
        >
          {text}
        </VTextWrapper>
        {isNew && aside(<NewTag />)}
      </View>
      {extra && aside(extra)}
      {textExtra && aside(textExtra)}
    </View>
  </NavItemFrame>
);

/** Labels cling to the top of a row unless something stands around them. */
const aside = (content: ReactNode) => <View>{content}</View>;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 12, flexShrink: 1 },
  wide: { flexGrow: 1 },
  text: { flexShrink: 1 },
});
