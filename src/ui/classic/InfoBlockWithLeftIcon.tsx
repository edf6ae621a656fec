/*
 * Sets an icon beside a title and its main text, and puts `extraInfo` underneath, indented to line
 * up with that text. `iconProps` is spread after the defaults for either kind of icon, so it can
 * replace the name and the size.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useMdScreen } from '../kit/config/screens';
import { CoinIconWithText } from './CoinIconWithText';
import { Icon, type IconProps } from './Icon';
import { VTextWrapper } from './VTextWrapper';

export interface InfoBlockWithLeftIconProps {
  iconProps?: Partial<IconProps>;
  title?: ReactNode;
  mainInfo?: ReactNode;
  extraInfo?: ReactNode;
  isCoin?: boolean;
  testID?: string;
}

/** An icon with a title, what it says and, below both, what is there to add. */
export function InfoBlockWithLeftIcon({
  iconProps,
  title,
  mainInfo,
  extraInfo,
  isCoin = false,
  testID,
}: InfoBlockWithLeftIconProps) {
  // Serves both as the gap between icon and text and as part of the margin of `extraInfo`: 24 + 16
  // = 40 when `useMdScreen` is true, otherwise 24 + 8 = 32. The 24 is the default icon size, so
  // the alignment holds for icons of that width.
  const indent = useMdScreen() ? 16 : 8;
  return (
    <View testID={testID}>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        {isCoin ? (
          <CoinIconWithText icon="" size={24} {...iconProps} />
        ) : (
          <Icon icon="" color="secondary" size={24} {...iconProps} />
        )}
        <View style={{ flexShrink: 1, marginLeft: indent }}>
          <VTextWrapper size={16} bold>
            {title}
          </VTextWrapper>
          <View style={{ marginTop: 4 }}>
            <VTextWrapper size={16}>{mainInfo}</VTextWrapper>
          </View>
        </View>
      </View>
      {extraInfo && (
        <View style={{ marginTop: 8, marginLeft: 24 + indent }}>
          <VTextWrapper>{extraInfo}</VTextWrapper>
        </View>
      )}
    </View>
  );
}
