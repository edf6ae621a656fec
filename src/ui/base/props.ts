import type { ReactNode } from 'react';
import type { GestureResponderEvent, KeyboardTypeOptions, TextInputProps } from 'react-native';
import type { VTextProps } from '../kit/VText';
import type { FieldEvent } from './field/fieldEvent';
import type { AnyColor } from './palette';

/** Types that several components share. */

export type PressHandler = (event: GestureResponderEvent) => void;

export type TextTransform = 'uppercase' | 'capitalize' | 'lowercase';
export type TextAlignment = 'left' | 'center' | 'right' | 'justify';

export type SpacingName =
  'none' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl' | '2xl' | 'xxxl' | '3xl' | 'xxxxl' | 'xxxxxl';
export type BreakpointName = 'xs' | 'sm' | 'md' | 'lg' | 'xl';
/** Columns out of 12, an equal share of what is left, or the content's own width. */
export type ColumnSpan = number | true | 'auto';
export type BoxSize = 'none' | 'sm' | 'sm1' | 'ms' | 'md' | 'md2' | 'md3' | 'lg' | 'xl' | 'xxl';
export type ModalSize = 'sm' | 'md' | 'lg' | 'auto';

export type AlertVariant = 'danger' | 'warning' | 'info' | 'success';
export type LinkVariant = 'none' | 'base' | 'primary' | 'white' | 'simplex';
export type LozengeVariant =
  | 'success'
  | 'success-light'
  | 'danger'
  | 'danger-light'
  | 'warning'
  | 'warning-light'
  | 'primary'
  | 'primary-light'
  | 'secondary-light'
  | 'gray-light'
  | 'info-light'
  | 'cancel-light'
  | 'third';

export interface HeadingTextProps {
  align?: TextAlignment;
  bold?: boolean;
  color?: AnyColor;
  transform?: TextTransform;
  testID?: string;
  children?: ReactNode;
}

/** What the ref of something that opens offers. */
export interface OpenHandle {
  open(): void;
  close(): void;
}
export interface ToggleHandle {
  toggle(): void;
}

export interface TabEntry {
  name: ReactNode;
  testID?: string;
}
export interface TabItem<Value = unknown> {
  value: Value;
  text?: ReactNode;
  label?: ReactNode;
  testID?: string;
  onClick?: PressHandler;
  iconProps?: { icon: string; size?: number; color?: AnyColor };
}

export type TrianglePosition = 'top' | 'right' | 'bottom' | 'left';

export interface StepperItem {
  title?: ReactNode;
  description?: ReactNode;
  titleProps?: Partial<VTextProps>;
  descriptionProps?: Partial<VTextProps>;
  extra?: ReactNode;
}

export interface NumberedAccordionItem {
  /** The number in the badge. */
  index: number;
  title: string;
  content: ReactNode;
  /** `content` is HTML text. */
  hasHtmlFormat?: boolean;
  isActive?: boolean;
  indexSize?: 'sm' | 'md' | 'lg';
  hasOffsetContent?: boolean;
  hasHoverOpen?: boolean;
}

/** The part of a form that a field writes to. */
export interface FormBinding {
  isFormControl?: boolean;
  form?: { setFieldValue(name: string, value: unknown): void };
  field?: { name: string; value?: unknown };
}

export type LabelContent = ReactNode | { label: ReactNode; colon?: boolean; bold?: boolean; help?: ReactNode };

export interface ChoiceEntry<Value = unknown> {
  value: Value;
  label: ReactNode;
  disabled?: boolean;
  testID?: string;
}

export interface InlineChoiceProps<Value = unknown> extends FormBinding {
  items: ChoiceEntry<Value>[];
  value?: Value;
  onSelect?(value: Value): void;
  size?: 'xs' | 'sm' | 'md' | 'lg';
  justifyContent?: 'flex-start' | 'center' | 'flex-end' | 'space-between';
  /** All items equally wide. */
  evenWidth?: boolean;
  bold?: boolean;
  itemSpacing?: 'none' | 'xs' | 'sm' | 'md' | 'lg';
  name?: string;
  label?: LabelContent;
  hasError?: boolean;
  message?: ReactNode;
  testID?: string;
}

/** An entry of a menu; one of type "divider" is only a line. */
export interface MenuEntry<Value = unknown> {
  value?: Value;
  label?: ReactNode;
  type?: 'divider';
  onClick?: PressHandler;
  disabled?: boolean;
  testID?: string;
}
export interface MenuColumn<Value = unknown> {
  title?: ReactNode;
  items: MenuEntry<Value>[];
  onSelect?(value: Value): void;
}

export interface SelectProps<Value = unknown> extends FormBinding {
  /** Columns with `hasMultiCols`. */
  items: MenuEntry<Value>[] | MenuColumn<Value>[];
  value?: Value | (Value | undefined)[];
  onSelect?(value: Value): void;
  size?: 'xs' | 'md' | 'lg';
  /** The menu ends at the toggle's right edge. */
  alignRight?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  hasMultiCols?: boolean;
  unlimitedMenuHeight?: boolean;
  block?: boolean;
  placeholder?: string;
  noSelectedStyle?: boolean;
  name?: string;
  label?: LabelContent;
  hasError?: boolean;
  message?: ReactNode;
  testID?: string;
}

/** A field of a form that takes text. */
export interface TextFieldProps
  extends Pick<
    TextInputProps,
    | 'accessibilityLabel'
    | 'autoComplete'
    | 'autoFocus'
    | 'blurOnSubmit'
    | 'inputMode'
    | 'maxLength'
    | 'placeholder'
    | 'readOnly'
  > {
  name?: string;
  value?: string;
  /** The new text is in `nativeEvent.text`; form libraries find the field's name in `target`. */
  onChange?(event: FieldEvent): void;
  /** The form's setter: every edit is written under `name`. */
  setFieldValue?(name: string, value: string): void;
  onSubmitEditing?: TextInputProps['onSubmitEditing'];
  onBlur?(event: FieldEvent): void;
  onFocus?(event: FieldEvent): void;
  label?: LabelContent;
  hasError?: boolean;
  /** What is wrong; shown while `hasError`. */
  message?: ReactNode;
  help?: ReactNode;
  showHelpIcon?: boolean;
  /** Stands at the side of the field: a unit, the name of an icon, or an element. */
  support?: { currency?: string; icon?: { symbol: string }; component?: ReactNode };
  size?: 'xs' | 'md' | 'lg';
  /** The keyboard. */
  type?: KeyboardTypeOptions;
  disabled?: boolean;
  required?: boolean;
  secureTextEntry?: boolean;
  inputTestID?: string;
  testID?: string;
  /** Drawn inside the frame in place of the text field. */
  children?: ReactNode;
}

export type SocialNetwork = 'facebook' | 'twitter' | 'reddit' | 'weibo' | 'renren';
