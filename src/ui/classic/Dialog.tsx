/*
 * Provides the parts of a dialog as one component with members. The frame puts `isError` into a
 * context, and the header reads it, so callers mark an error once. The body scrolls, while header
 * and footer stay outside the scrolling part.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { TitleBar } from '../base/modal/TitleBar';
import { useModalSide } from '../base/modal/useModalSide';
import { Body } from '../kit/Body';
import { VTextWrapper } from './VTextWrapper';

export interface DialogProps {
  /**
   * Colours the title only; words in the body need their own colour.
   */
  isError?: boolean;
  testID?: string;
  children?: ReactNode;
}

export interface DialogHeaderProps {
  children?: ReactNode;
}

export interface DialogBodyProps {
  children?: ReactNode;
}

export interface DialogFooterProps {
  children?: ReactNode;
}

/**
 * The default lets a header outside a frame take the normal colour.
 */
const ErrorContext = createContext(false);

const Frame = ({ isError = false, testID, children }: DialogProps) => (
  <ErrorContext value={isError}>
    <View testID={testID} style={styles.frame}>
      {children}
    </View>
  </ErrorContext>
);

const useTextColor = () => (useContext(ErrorContext) ? 'danger' : 'text900');

const Header = ({ children }: DialogHeaderProps) => <TitleBar title={children} color={useTextColor()} />;

const Content = ({ children }: DialogBodyProps) => (
  <Body scroll style={{ paddingHorizontal: useModalSide(), paddingVertical: 8 }}>
    <VTextWrapper size={16}>{children}</VTextWrapper>
  </Body>
);

const Footer = ({ children }: DialogFooterProps) => (
  <View style={[styles.footer, { padding: useModalSide() }]}>{children}</View>
);

/** The inside of a `VModal`: title, words and buttons. */
export const Dialog = Object.assign(Frame, { Header, Body: Content, Footer });

/**
 * `paddingTop` is more specific than the `padding` added in `Footer`, so the top stays 16 and the
 * other sides follow the modal.
 */
const styles = StyleSheet.create({
  frame: { flexShrink: 1 },
  footer: { paddingTop: 16, gap: 8 },
});
