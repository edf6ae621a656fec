/*
 * Draws a field's label with its colon, star and help. `renderFieldLabel` is the way in for fields
 * whose label may be plain content or a record of label props; it turns both into a `FieldLabel`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { LabelContent } from '../base/props';
import { PlainText } from './PlainText';
import { VTextWrapper } from './VTextWrapper';

export interface FieldLabelProps {
  label?: ReactNode;
  /** Adds ":". */
  colon?: boolean;
  size?: 'xs' | 'md' | 'lg';
  bold?: boolean;
  color?: AnyColor;
  /**
   * Adds a red star after the colon, as in "Name: *".
   */
  required?: boolean;
  /** Stands beside the label. */
  help?: ReactNode;
  testID?: string;
}

const TEXT_SIZE = { xs: 12, md: 13, lg: 14 };

/** What a field asks for. */
export const FieldLabel = ({
  label,
  colon,
  size = 'md',
  bold = true,
  color = 'base',
  required,
  help,
  testID,
}: FieldLabelProps) => (
  <View testID={testID} style={{ flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 6 }}>
    <PlainText size={TEXT_SIZE[size]} bold={bold} color={color}>
      {label}
      {colon && ':'}
      {required && <PlainText color="red500"> *</PlainText>}
    </PlainText>
    {help && <VTextWrapper size={TEXT_SIZE[size]}>{help}</VTextWrapper>}
  </View>
);

/** The label of a field that takes it as a text or with more to say; nothing without one. */
export function renderFieldLabel({
  label,
  size,
  negative,
  required,
}: {
  label?: LabelContent;
  size?: FieldLabelProps['size'];
  negative?: boolean;
  required?: boolean;
}) {
  if (!label) return null;
  // Size, colour and star are set after the spread, so they win over the record even when
  // undefined, and `FieldLabel` then uses its defaults.
  const parts = isRecord(label) ? label : { label };
  return <FieldLabel {...parts} size={size} color={negative ? 'white' : undefined} required={required} />;
}

/**
 * React elements are objects too, but have no `label` of their own, which is what tells a record
 * apart. The null check comes first because `in` throws on null.
 */
const isRecord = (label: LabelContent): label is Exclude<LabelContent, ReactNode> =>
  typeof label === 'object' && label !== null && 'label' in label;
