import { StyleSheet, View, type ViewProps } from 'react-native';
import { translate } from '@/i18n/translate';
import { PageItem } from '../base/PageItem';
import { pageNumbers } from '../base/pageNumbers';
import { useMdScreen } from '../kit/config/screens';
import { Icon } from './Icon';
import { PlainText } from './PlainText';

export interface PaginationProps {
  /** The current page; the first is 1. */
  page: number;
  pageCount: number;
  onPageChange?(page: number): void;
  /** Where each page has an address of its own. */
  addressOf?(page: number): string;
  /** Pages on either side of the current one: 2, or 1 on a phone. */
  displayRange?: number;
  /** Pages that are always shown at either end. */
  marginRange?: number;
}

/** Goes to any page of a long list. */
export function Pagination({
  page,
  pageCount,
  onPageChange,
  addressOf,
  displayRange,
  marginRange = 1,
}: PaginationProps) {
  const isWide = useMdScreen();
  const numbers = pageNumbers(page, pageCount, displayRange ?? (isWide ? 2 : 1), marginRange);
  const step = (target: number, name: 'prevPage' | 'nextPage', icon: string) => {
    const isThere = target >= 1 && target <= pageCount;
    return (
      <PageItem
        label={translate(name)}
        onClick={isThere ? () => onPageChange?.(target) : undefined}
        href={addressOf?.(target)}
        value={<Icon icon={icon} size={20} color={isThere ? 'text700' : 'gray300'} />}
      />
    );
  };
  return (
    <View {...landmark} aria-label={translate('ui_pages')} style={styles.bar}>
      {step(page - 1, 'prevPage', 'chevron-left')}
      {numbers.map((number, index) =>
        number === undefined ? (
          <PlainText key={`gap-${index}`} color="text500">
            …
          </PlainText>
        ) : (
          <PageItem
            key={number}
            value={number}
            label={translate('ui_page', { page: number })}
            isSelected={number === page}
            onClick={() => onPageChange?.(number)}
            href={addressOf?.(number)}
          />
        ),
      )}
      {step(page + 1, 'nextPage', 'chevron-right')}
    </View>
  );
}

const landmark = { role: 'navigation' } as ViewProps;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 2 },
});
