/*
 * Draws its children over a picture whose source first passes through `addDomainIfEligible`, and
 * is wrapped in `withComponentMemo` under its own name.
 */
import type { ReactNode } from 'react';
import { ImageBackground } from 'react-native';
import { addDomainIfEligible } from '../base/pictureAddress';
import { withComponentMemo } from '../base/withComponentMemo';

export interface VImageBackgroundProps {
  /** Address or path of the picture. */
  source: string;
  /**
   * Without it the picture fills the box in its own proportions, and what reaches beyond is cut.
   */
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'repeat' | 'center';
  children?: ReactNode;
}

/** A picture with something on it. */
export const VImageBackground = withComponentMemo(
  ({ source, resizeMode = 'cover', children }: VImageBackgroundProps) => (
    <ImageBackground source={{ uri: addDomainIfEligible(source) }} resizeMode={resizeMode}>
      {children}
    </ImageBackground>
  ),
  'VImageBackground',
);
