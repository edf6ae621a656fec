/*
 * Stacks an optional background picture, an optional centred head and the content inside one
 * padded band. The band itself isn't narrowed; the container inside it sets the width of the
 * content. Negative darkens the band and passes white down through the text context, so texts
 * inside that choose no colour follow along.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Container } from '../base/Container';
import { addDomainIfEligible } from '../base/pictureAddress';
import { VTextContext } from '../base/VTextContext';
import { COLORS } from '../kit/config/colors';
import { ContainerCompact } from './ContainerCompact';
import { VTextWrapper } from './VTextWrapper';

export interface SectionProps {
  /** Vertical padding. */
  size?: 'sm' | 'md' | 'lg' | 'xl';
  containerType?: 'compact' | 'normal';
  /** Light text on dark. */
  negative?: boolean;
  /** Path of a picture. */
  backgroundImage?: string;
  /**
   * Lazy unless set to false; a picture that is visible at once can turn it off to load eagerly.
   */
  backgroundImageLazyload?: boolean;
  backgroundImageResizeMode?: 'stretch' | 'cover' | 'contain';
  head?: ReactNode;
  /**
   * Either the head or this is enough to show the centred block above the content.
   */
  desc?: ReactNode;
  testID?: string;
  children?: ReactNode;
}

/**
 * Applied above and below alike, so md adds 48 to the height in all.
 */
const SPACE = { sm: 16, md: 24, lg: 48, xl: 80 };

/** A section of a page, from edge to edge, with its content at the page's width. */
export function Section({
  size = 'md',
  containerType = 'normal',
  negative,
  backgroundImage,
  backgroundImageLazyload = true,
  backgroundImageResizeMode = 'cover',
  head,
  desc,
  testID,
  children,
}: SectionProps) {
  const Frame = containerType === 'compact' ? ContainerCompact : Container;
  // Undefined rather than a dark colour, so that the head and the description can each fall back
  // to their own.
  const textColor = negative ? 'white' : undefined;
  // The picture comes first and fills the band, which puts it behind the content and over the dark
  // background.
  return (
    <View testID={testID} style={[{ paddingVertical: SPACE[size] }, negative && styles.dark]}>
      {backgroundImage && (
        <Image
          aria-hidden
          source={{ uri: addDomainIfEligible(backgroundImage) }}
          resizeMode={backgroundImageResizeMode}
          style={StyleSheet.absoluteFill}
          {...({ loading: backgroundImageLazyload ? 'lazy' : 'eager' } as object)}
        />
      )}
      <VTextContext value={{ color: textColor }}>
        <Frame>
          {(head || desc) && (
            <View style={styles.head}>
              <VTextWrapper size={28} bold align="center" color={textColor ?? 'text900'}>
                {head}
              </VTextWrapper>
              <VTextWrapper size={16} align="center" color={textColor ?? 'base-light'}>
                {desc}
              </VTextWrapper>
            </View>
          )}
          <VTextWrapper>{children}</VTextWrapper>
        </Frame>
      </VTextContext>
    </View>
  );
}

const styles = StyleSheet.create({
  dark: { backgroundColor: COLORS.violet1000 },
  head: { alignItems: 'center', gap: 8, marginBottom: 24 },
});
