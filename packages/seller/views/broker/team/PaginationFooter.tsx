/*
 * Draws a row of page links: previous, a shortened list of page numbers, next. pagesShown picks
 * what stands in the list, with windowOf giving the run of pages in the middle, and the component
 * turns numbers into links and words into an ellipsis. It holds no state: a press reports the
 * wanted page to onPageChange, and the highlight moves when currentPage changes.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

const { ELLIPSIS, NEXT_PAGE, PREVIOUS } = SELLER_CONSTANTS;

/** The pages between the first and the last that have a number. */
const windowOf = (current: number, total: number): readonly [from: number, to: number] => {
  // Near the start the run stands still: with 10 pages, pages 1 to 3 all give 2 to 5. With 2 pages
  // it is 2 to 1, an empty run.
  if (current <= 3) return [2, Math.min(5, total - 1)];
  // The same at the end: pages 8 to 10 of 10 give 6 to 9. The lower bound of 2 keeps page 1 from
  // showing twice when there are only 4 pages.
  if (current >= total - 2) return [Math.max(total - 4, 2), total - 1];
  return [current - 1, current + 1];
};

/** What stands between "previous" and "next". A text stands for the pages that are left out. */
export const pagesShown = (current: number, total: number): (number | 'before' | 'after')[] => {
  if (total <= 1) return [1];
  // Page 5 of 10 gives 4 to 6, and so the list 1, before, 4, 5, 6, after, 10.
  const [from, to] = windowOf(current, total);
  const middle = Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index);
  // The two words differ because they serve as React keys beside the numbers, and both can be in
  // one list.
  return [
    1,
    ...(total > 5 && from > 2 ? (['before'] as const) : []),
    ...middle,
    ...(total > 5 && to < total - 1 ? (['after'] as const) : []),
    total,
  ];
};

interface PaginationFooterProps {
  totalPages: number;
  currentPage: number;
  onPageChange: (page: number) => void;
}

export const PaginationFooter = ({ totalPages, currentPage, onPageChange }: PaginationFooterProps) => {
  // At either end the link stays in place but is disabled, so page 0 or one past the last can't be
  // asked for.
  const renderButton = (text: string, page: number, isDisabled: boolean) => (
    <PressArea disabled={isDisabled} hitSlop={8} onPress={() => onPageChange(page)} style={styles.page}>
      <RoleText kind="note" tone={isDisabled ? 'quiet' : 'accent'}>
        {text}
      </RoleText>
    </PressArea>
  );
  return (
    <View style={styles.row} testID="pages">
      {renderButton(PREVIOUS, currentPage - 1, currentPage <= 1)}
      {pagesShown(currentPage, totalPages).map((page) =>
        typeof page === 'string' ? (
          <RoleText key={page} kind="note" tone="quiet">
            {ELLIPSIS}
          </RoleText>
        ) : (
          <PressArea
            key={page}
            accessibilityLabel={`Page ${page}`}
            accessibilityState={{ selected: page === currentPage }}
            disabled={page === currentPage}
            hitSlop={{ top: 8, bottom: 8 }}
            onPress={() => onPageChange(page)}
            style={[styles.page, page === currentPage && styles.current]}
          >
            <RoleText kind="note" tone={page === currentPage ? 'accent' : 'text'}>
              {String(page)}
            </RoleText>
          </PressArea>
        ),
      )}
      {renderButton(NEXT_PAGE, currentPage + 1, currentPage >= totalPages)}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingTop: 12 },
  page: { minWidth: 24, alignItems: 'center', paddingVertical: 4, paddingHorizontal: 4, borderRadius: 6 },
  current: { backgroundColor: ROLES.light.tint },
});
