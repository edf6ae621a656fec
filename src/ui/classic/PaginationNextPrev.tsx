/*
 * Shows a previous and a next button with the current page between them. No page is stored here: a
 * press hands the target page to the caller, who must pass the new page back in for anything to
 * change.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { Icon } from './Icon';
import { PlainText } from './PlainText';
import { VButton } from './VButton';

export interface PaginationNextPrevProps {
  /** The current page; the first is 1. */
  page: number;
  /** Where it isn't known there is always a next page. */
  pageCount?: number;
  onPageChange?(page: number): void;
}

/** Goes through a long list one page at a time. */
export function PaginationNextPrev({ page, pageCount, onPageChange }: PaginationNextPrevProps) {
  // The direction follows from comparing the target with the current page, and it decides both the
  // arrow and its side.
  const step = (target: number, name: 'prevPage' | 'nextPage') => {
    const isNext = target > page;
    // On page 1 the target 0 disables the previous button; on page 5 of 5 the target 6 disables
    // the next one.
    const isThere = target >= 1 && (pageCount === undefined || target <= pageCount);
    return (
      <VButton
        outline
        variant="tertiary"
        size="md"
        disabled={!isThere}
        icon={<Icon icon={isNext ? 'chevron-right' : 'chevron-left'} color={isThere ? 'text700' : 'text500'} />}
        iconRight={isNext}
        onClick={() => onPageChange?.(target)}
      >
        {translate(name)}
      </VButton>
    );
  };
  return (
    <View style={styles.bar}>
      {step(page - 1, 'prevPage')}
      <PlainText color="text500" style={{ flexShrink: 0 }}>
        {pageCount === undefined ? page : `${page}\u00a0/\u00a0${pageCount}`}
      </PlainText>
      {step(page + 1, 'nextPage')}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
});
