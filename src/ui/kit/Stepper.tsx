/*
 * Draws numbered marks for a list of steps, joined by lines that change colour once passed. `mark`
 * builds the disc for both layouts: the vertical one sets each step's texts beside its mark, the
 * other puts the marks in a row and shows only the current step's texts below. The caller owns
 * `current`; a pressed mark reports its number through onChange.
 */
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { disc } from '../base/disc';
import { Glyph } from '../base/Glyph';
import type { StepperItem } from '../base/props';
import { touchTarget } from '../base/touchTarget';
import { useConfigColors, useConfigStepper } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { VText, type VTextProps } from './VText';

export interface StepperProps {
  items?: StepperItem[];
  /** Counted from 1. */
  current?: number;
  direction?: 'horizontal' | 'vertical';
  /**
   * Gets the step's number, counted from 1 like `current`. Without this callback the marks are
   * disabled.
   */
  onChange?(step: number): void;
  theme?: string;
  /**
   * For the row layout only; in the vertical one each item brings its own titleProps and
   * descriptionProps.
   */
  horizontalTitleProps?: Partial<VTextProps>;
  horizontalDescriptionProps?: Partial<VTextProps>;
  testID?: string;
}

/**
 * Diameter of a disc. The row's line is placed from this and LINE, so it follows when either is
 * changed.
 */
const MARK = 32;
const LINE = 2;

/** Where somebody is on a way of several steps. */
export function Stepper({
  items = [],
  current = 1,
  direction,
  onChange,
  theme = 'light',
  horizontalTitleProps,
  horizontalDescriptionProps,
  testID,
}: StepperProps) {
  const colors = useConfigColors();
  const { themeVariants } = useConfigStepper();
  // A theme name that the configuration lacks falls back to the light variant.
  const variant = themeVariants[theme as keyof typeof themeVariants] ?? themeVariants.light;
  // Colours discs as well as lines; the current disc is the exception and takes currentColor.
  const lineColor = (isPassed: boolean) =>
    getHexColor(colors, isPassed ? variant.stepIndicatorActiveColor : variant.stepIndicatorInactiveColor);

  const currentColor = getHexColor(colors, variant.stepIndicatorCurrentColor);

  // Takes an index from 0, while `current` counts from 1. At current = 2, index 0 is passed and
  // shows a check, index 1 is active and index 2 shows a plain 3. The label read aloud joins
  // number and title, as in "2. Pay"; a title that is an element is dropped from it, since it
  // would be joined as "[object Object]".
  const mark = (index: number) => {
    const isActive = current === index + 1;
    const isPassed = current > index + 1;
    return (
      <Pressable
        role="button"
        aria-label={[index + 1, items[index]?.title].filter(part => typeof part !== 'object').join('. ')}
        aria-current={isActive ? 'step' : undefined}
        disabled={!onChange}
        onPress={() => onChange?.(index + 1)}
        style={touchTarget(MARK)}
      >
        <View style={[disc(MARK), { backgroundColor: isActive ? currentColor : lineColor(isPassed) }]}>
          {isPassed ? (
            <Glyph name="check" size={21} color={getHexColor(colors, 'white')} />
          ) : (
            <VText
              bold
              selectable={false}
              color={isActive ? variant.indicatorActiveNumberColor : variant.indicatorInactiveNumberColor}
            >
              {index + 1}
            </VText>
          )}
        </View>
      </Pressable>
    );
  };

  // Here the connection is a piece of its own below each mark but the last. It has the passed
  // colour under the same condition as the mark above it, so the line leaving the current step is
  // still inactive.
  if (direction === 'vertical')
    return (
      <View testID={testID}>
        {items.map((item, index) => (
          <View key={index} style={styles.step}>
            <View style={styles.rail}>
              {mark(index)}
              {index < items.length - 1 && (
                <View
                  testID="stepper-line"
                  style={[styles.connection, { backgroundColor: lineColor(current > index + 1) }]}
                />
              )}
            </View>
            <View style={styles.content}>
              {item.title && (
                <VText type="l2" bold {...item.titleProps}>
                  {item.title}
                </VText>
              )}
              {item.description && (
                <VText type="l2" {...item.descriptionProps}>
                  {item.description}
                </VText>
              )}
              {item.extra}
            </View>
          </View>
        ))}
      </View>
    );

  // The fallback covers an empty list or a `current` without an item: no texts are shown then.
  const { title, description } = items[current - 1] ?? {};
  // The share of the gaps already passed: with 4 items and current = 3 it is 100 / 3 * 2, about
  // 66.7 percent. Fewer than two items have no gap, and the check avoids dividing by zero.
  const progress = items.length < 2 ? 0 : (100 / (items.length - 1)) * (current - 1);
  return (
    <View testID={testID}>
      <View style={styles.row}>
        <View style={[styles.line, { backgroundColor: lineColor(false) }]}>
          <View
            testID="stepper-progress"
            style={{ height: LINE, width: `${progress}%`, backgroundColor: lineColor(true) }}
          />
        </View>
        {items.map((_, index) => (
          <Fragment key={index}>{mark(index)}</Fragment>
        ))}
      </View>
      <View style={styles.texts}>
        {title && (
          <VText type="l2" bold align="center" {...horizontalTitleProps}>
            {title}
          </VText>
        )}
        {description && (
          <VText type="l2" align="center" {...horizontalDescriptionProps}>
            {description}
          </VText>
        )}
      </View>
    </View>
  );
}

/**
 * The line begins and ends half a disc from the row's edges, so it runs between the centres of the
 * outer discs, and its top of (32 - 2) / 2 = 15 is half way down them. It is drawn before the
 * marks, which therefore cover it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  line: { position: 'absolute', top: (MARK - LINE) / 2, left: MARK / 2, right: MARK / 2, height: LINE },
  texts: { marginTop: 8, gap: 4 },
  step: { flexDirection: 'row', gap: 12 },
  rail: { alignItems: 'center' },
  connection: { flexGrow: 1, width: LINE, minHeight: 16, marginVertical: 4 },
  content: { flex: 1, gap: 4, paddingTop: 4, paddingBottom: 24 },
});
