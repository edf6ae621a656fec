/*
 * Draws an icon button that opens a menu, with a small dot over its corner if asked for. One size
 * name picks both the button's and the icon's size from `sizeMap`, and the remaining props go to
 * the icon.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon, type IconProps } from '../../classic/Icon';
import { sizeMap } from '../../classic/selectSizes';
import { VButton } from '../../classic/VButton';

/**
 * The icon's own `size` is left out because here the size is a name that also sets the button.
 */
export interface ToggleIconProps extends Omit<Partial<IconProps>, 'size'> {
  size: 'xs' | 'md' | 'lg';
  /** A dot says that the menu holds something new. */
  hasIndicator?: boolean;
  buttonVariant?: string;
  isOpen: boolean;
  openDropdown(): void;
}

/** An icon that opens a menu of things to do. */
export function ToggleIcon({
  size,
  icon = 'more',
  hasIndicator = false,
  buttonVariant = 'tertiary',
  accessibilityLabel = translate('ui_more'),
  isOpen,
  openDropdown,
  ...iconProps
}: ToggleIconProps) {
  const [buttonSize, iconSize] = sizeMap[size];
  // The dot is laid over the button as its sibling and takes no touches, so a press on it still
  // reaches the button.
  return (
    <View>
      <VButton
        size={buttonSize}
        variant={buttonVariant}
        accessibilityLabel={accessibilityLabel}
        isMenuOpen={isOpen}
        onClick={openDropdown}
        icon={<Icon {...iconProps} icon={icon} size={iconSize} />}
      />
      {hasIndicator && (
        <View testID="indicator" pointerEvents="none" style={styles.indicator}>
          <Icon icon="circle-empty" size={8} color="info" bgShape="circle" bgColor="info" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ indicator: { position: 'absolute', top: 4, right: 4 } });
