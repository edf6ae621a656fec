import { toLowerCase, toUpperCase } from '@/core/amounts';
import { AutoStackedInlineList, Box, Icon, type IconProps, PlainText } from '@/ui/classic';

interface Props {
  currency: string;
  name: string;
  /** How its logo is drawn. */
  icon?: Partial<IconProps>;
  isCurrent?: boolean;
  onClick(): void;
}

/** A currency to choose from a list. */
export function CurrencyBox({ currency, name, icon, isCurrent, onClick }: Props) {
  const code = toLowerCase(currency);
  return (
    <Box
      testID={`${currency}-item`}
      size="md"
      roundCorners={false}
      noBorder
      variant={isCurrent ? 'gray-lighter' : 'white'}
      hoverColor="gray-lighter"
      onClick={onClick}
    >
      <AutoStackedInlineList itemSpacing="md">
        <Icon testID="coin-item" icon={code} size={24} {...icon} />
        <AutoStackedInlineList.Item grow>
          <PlainText testID={`${currency}-name`} bold size={16} clampLines={1}>
            {name}
          </PlainText>
        </AutoStackedInlineList.Item>
        <PlainText testID={`${currency}-currency`} size={16} color="text500">
          {toUpperCase(currency)}
        </PlainText>
      </AutoStackedInlineList>
    </Box>
  );
}
