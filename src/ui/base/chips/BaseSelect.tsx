/*
 * Draws a list of choices inside a form field, either as framed chips or as plain underlined
 * words. The chosen value comes from useChoice, which is given both the plain value and the form
 * binding; a press goes back through its setter and then to onSelect. Both looks take the same
 * item props and rest on Chip, while ChipGroup lays them out and FormControl adds the label and
 * the message. One table of sizes feeds the label of the field, the words and the room around
 * them, so these change together.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../classic/Icon';
import { VTextWrapper } from '../../classic/VTextWrapper';
import { COLORS } from '../../kit/config/colors';
import { FormControl } from '../field/FormControl';
import { itemSpacingMap } from '../itemSpacing';
import { type ColorName, colorValue } from '../palette';
import type { ChoiceEntry, InlineChoiceProps } from '../props';
import { useChoice } from '../useChoice';
import { VTextContext } from '../VTextContext';
import { Chip } from './Chip';
import { ChipGroup } from './ChipGroup';

/**
 * The prop may be left out, but the table below needs a real key, so undefined is taken off here.
 */
type Size = NonNullable<InlineChoiceProps['size']>;

/** Text, room above and below, room beside, and the label of the field. */
const SIZES: Record<Size, [number, number, number, 'xs' | 'md' | 'lg']> = {
  xs: [13, 4, 12, 'xs'],
  sm: [14, 8, 12, 'md'],
  md: [14, 8, 16, 'md'],
  lg: [16, 12, 16, 'lg'],
};

/**
 * Follows the order in which the table is written: xs, sm, md, lg. A size that is added there
 * appears here too.
 */
export const INLINE_SELECT_SIZES = Object.keys(SIZES) as Size[];
export const ITEM_SPACINGS = ['none', 'xs', 'sm', 'md', 'lg'] as const;
export const JUSTIFY_CONTENT_VALUES = ['flex-start', 'center', 'flex-end', 'space-between'] as const;
export const BaseSelectDefaultProps = { hasError: false, evenWidth: false, bold: false };

interface BaseSelectProps<Value> extends InlineChoiceProps<Value> {
  /** Plain texts instead of chips. */
  simple: boolean;
  /** Light text on dark. */
  negative?: boolean;
}

/** The body of the component layer's inline selects. */
export function BaseSelect<Value>({
  items,
  value,
  onSelect,
  simple,
  negative = false,
  size = 'md',
  justifyContent,
  evenWidth = BaseSelectDefaultProps.evenWidth,
  bold = BaseSelectDefaultProps.bold,
  itemSpacing = 'sm',
  isFormControl,
  form,
  field,
  name,
  label,
  hasError = BaseSelectDefaultProps.hasError,
  message,
  testID,
}: BaseSelectProps<Value>) {
  // Items are compared with this by ===, so a value that is an object has to be the very same
  // object as the one in the list, and the number 1 does not match the text "1".
  const [chosen, choose] = useChoice({ value, isFormControl, form, field, name });
  const Item = simple ? SimpleItem : ChipItem;
  // With evenWidth, the number of items is the number of columns: three items make one row of
  // three equal cells. An empty list gives 0, which ChipGroup treats like no number at all. The
  // keys are the values turned into text, so two items need values that differ as text.
  return (
    <FormControl
      testID={testID}
      label={label}
      negative={negative}
      size={SIZES[size][3]}
      hasError={hasError}
      message={message}
    >
      <ChipGroup
        gap={itemSpacingMap[itemSpacing]}
        justifyContent={justifyContent}
        numColumns={evenWidth ? items.length : undefined}
      >
        {items.map(item => (
          <Item
            key={`${item.value}`}
            {...{ item, size, bold, negative }}
            isChosen={item.value === chosen}
            onPress={() => {
              // There is no check for the item that is chosen already: pressing it again calls
              // both functions again. The setter goes first, so onSelect runs after the choice has
              // been handed on.
              choose(item.value);
              onSelect?.(item.value);
            }}
          />
        ))}
      </ChipGroup>
    </FormControl>
  );
}

interface ItemProps {
  item: ChoiceEntry;
  size: Size;
  bold: boolean;
  negative: boolean;
  isChosen: boolean;
  onPress(): void;
}

/**
 * Leaves "negative" aside: the chip brings its own white background, so its words stay "secondary"
 * on dark ground too.
 */
function ChipItem({ item, size, bold, isChosen, onPress }: ItemProps) {
  // The first entry, the text size, is skipped because Label reads it itself. For "md" this gives
  // 8 above and below and 16 at the sides.
  const [, paddingVertical, paddingHorizontal] = SIZES[size];
  const testID = item.testID ?? `${item.value}-item`;
  return (
    <Chip
      testID={testID}
      isChosen={isChosen}
      disabled={item.disabled}
      onPress={onPress}
      style={[styles.chip, { paddingVertical, paddingHorizontal }, isChosen && styles.chosen]}
    >
      <Label item={item} size={size} bold={bold} color="secondary" />
      {isChosen && (
        <View testID={`${item.value}-item-selected`} style={styles.corner}>
          <View style={styles.triangle} />
          <Icon icon="ok" size={8} color="white" />
        </View>
      )}
    </Chip>
  );
}

/**
 * Has no frame or background, so the colour of the words and the line beneath them carry the
 * choice.
 */
const SimpleItem = ({ item, size, bold, negative, isChosen, onPress }: ItemProps) => {
  // On dark ground the chosen words are white and the others "secondary-light"; on light ground
  // they are "base" and "base-light". The underline takes the same colour.
  const color = negative ? (isChosen ? 'white' : 'secondary-light') : isChosen ? 'base' : 'base-light';
  return (
    <Chip
      testID={item.testID ?? `${item.value}-item`}
      isChosen={isChosen}
      disabled={item.disabled}
      onPress={onPress}
      style={styles.simple}
    >
      {/* Underlined too: some people don't see the difference of the colours. */}
      <View style={[styles.line, isChosen && { borderBottomColor: colorValue(color) }]}>
        <Label item={item} size={size} bold={bold} color={color} />
      </View>
    </Chip>
  );
};

/**
 * Size and colour go down through the context instead of props, so that VTextWrapper finds them
 * there. For "xs" the text size is 13.
 */
const Label = ({ item, size, bold, color }: Pick<ItemProps, 'item' | 'size' | 'bold'> & { color: ColorName }) => (
  <VTextContext value={{ size: SIZES[size][0], color, bold, webSelectable: false }}>
    <VTextWrapper>{item.label}</VTextWrapper>
  </VTextContext>
);

/**
 * Borders keep their width and only change colour, so choosing an item moves nothing: the
 * underline is 2 wide even while transparent. The triangle is a view without content whose right
 * border is coloured and whose bottom border is not; the two meet on the diagonal, which leaves
 * the upper right half of an 18 by 18 square filled. Chip cuts off what goes over its rounded
 * corner.
 */
const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.gray200,
    backgroundColor: COLORS.white,
  },
  chosen: { borderColor: COLORS.primaryA },
  corner: { position: 'absolute', top: 0, right: 0, width: 18, height: 18, alignItems: 'flex-end', padding: 1 },
  triangle: {
    position: 'absolute',
    top: 0,
    right: 0,
    borderRightWidth: 18,
    borderRightColor: COLORS.primaryA,
    borderBottomWidth: 18,
    borderBottomColor: 'transparent',
  },
  simple: { paddingHorizontal: 4 },
  line: { borderBottomWidth: 2, borderBottomColor: 'transparent' },
});
