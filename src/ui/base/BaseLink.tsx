import { type ReactNode, type Ref, useContext, useImperativeHandle, useMemo, useRef } from 'react';
import { Pressable, type PressableProps, type Text, type View } from 'react-native';
import { allowedAddress } from '@/platform/allowedAddress';
import { isWeb } from '@/platform/target';
import { VTextWrapper } from '../classic/VTextWrapper';
import { BaseText } from './BaseText';
import { LinkContext } from './LinkContext';
import { useLinkStyles } from './linkStyles';
import { colorValue } from './palette';
import type { LinkVariant, PressHandler } from './props';
import { calculateTextSize } from './textStyle';
import { tallTarget } from './touchTarget';
import { VTextContext } from './VTextContext';

const INSIDE = { hasLinkAncestor: true };

interface BaseLinkProps {
  /** On the website the link is one to the browser too: it can be copied and opens in a new tab. */
  href?: string;
  target?: string;
  rel?: string;
  variant?: LinkVariant;
  fontSize?: number;
  /** Takes the whole line. */
  block?: boolean;
  /** Stands alone in its line, and is as high as a finger needs. */
  isTarget?: boolean;
  /** In a sentence it is known by its colour alone until the pointer is over it. */
  isQuiet?: boolean;
  onPress?: PressHandler;
  ref?: Ref<View>;
  testID?: string;
  children?: ReactNode;
}

/** The one link: words of a sentence inside a text, a press target of its own elsewhere. */
export function BaseLink({
  href,
  target,
  rel,
  variant = 'primary',
  fontSize,
  block,
  isTarget,
  isQuiet = variant === 'none',
  onPress,
  ref,
  testID,
  children,
}: BaseLinkProps) {
  const element = useRef<View & Text>(null);
  useImperativeHandle(ref, () => element.current as View);
  const { color, underline } = useLinkStyles(element, variant);
  const around = useContext(VTextContext);
  const texts = useMemo(
    () => ({
      ...around,
      hasAncestor: false,
      size: fontSize ?? around.size,
      color: variant === 'none' ? undefined : color,
    }),
    [around, fontSize, variant, color],
  );
  const address = isWeb && href ? { href: allowedAddress(href), hrefAttrs: { target, rel: relOf(target, rel) } } : {};

  if (around.hasAncestor)
    return (
      <BaseText
        ref={element}
        testID={testID}
        {...address}
        pressRole="link"
        onPress={onPress ?? ignore}
        style={[
          variant !== 'none' && { color: colorValue(color) },
          fontSize !== undefined && calculateTextSize(fontSize),
          { textDecorationLine: underline || !isQuiet ? 'underline' : 'none' },
        ]}
      >
        <LinkContext value={INSIDE}>{children}</LinkContext>
      </BaseText>
    );
  return (
    <Pressable
      ref={element}
      testID={testID}
      role="link"
      {...(address as PressableProps)}
      onPress={onPress ?? ignore}
      // A long address wraps.
      style={[!block && { alignSelf: 'flex-start', maxWidth: '100%' }, isTarget && tallTarget(20)]}
    >
      <LinkContext value={INSIDE}>
        <VTextContext value={texts}>
          <VTextWrapper color={color} underline={underline}>
            {children}
          </VTextWrapper>
        </VTextContext>
      </LinkContext>
    </Pressable>
  );
}

/** Following the address is the browser's part. */
const ignore = () => {};

/** A new window gets no hold of this one. */
const relOf = (target: string | undefined, rel: string | undefined) =>
  target === '_blank' ? [rel, 'noopener', 'noreferrer'].filter(Boolean).join(' ') : rel;
