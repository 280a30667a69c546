/*
 * Shows a title and a row of periods of which one can be chosen, and passes the choice on as a
 * span with its type and both ends. A plain period is turned into a span at once by the caller's
 * spanOf. The custom one opens a calendar in a modal, which reports through the same onChange. The
 * component keeps no state: what is marked comes from the span it is given.
 */
import { StyleSheet, View } from 'react-native';
import { parseDateForDtMonYrNotComma as formatDay } from '@tavreno/common/shared/dates/formatDate';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { DateSpan } from '../../listings/ListingFilters';
import { COMPACT_TAGS } from '../../shared/FilterChipSection';
import { FilterTagGroup } from '../../shared/FilterTagGroup';
import { showModal } from '../../shared/modalBox';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { CustomDateRangeCalendar } from './CustomDateRangeCalendar';

const { CUSTOM_DATE, TAG_TYPE_RADIO } = SELLER_CONSTANTS;

interface SpanTagsProps {
  title: string;
  periods: readonly string[];
  /**
   * Left out when nothing is chosen; it then counts as an empty span and no tag is marked.
   */
  span?: DateSpan;
  /** The first and the last moment of a period. */
  spanOf: (period: string) => DateSpan;
  onChange: (span: DateSpan) => void;
  /** Else today is the last day that can be chosen. */
  reachesAhead?: boolean;
  /** Small tags in one row, for a page with many sections. */
  isCompact?: boolean;
}

/** Periods to choose from, and any days that a calendar has. */
export const SpanTags = ({
  title,
  periods,
  span = {},
  spanOf,
  onChange,
  reachesAhead = false,
  isCompact = false,
}: SpanTagsProps) => {
  // type is a list because the tag group works with lists, but only its first entry is looked at
  // here.
  const { type = [], startDate, endDate } = span;
  const choose = ([period = '']: readonly string[]): void => {
    // The period's name is stored next to its times, so the tag can be marked again later without
    // comparing dates.
    if (period !== CUSTOM_DATE) return onChange({ type: [period], ...spanOf(period) });
    // Pressing the custom tag changes nothing yet; that waits for the calendar to call onChange.
    // It gets the present span only if that was custom too, so the days of a plain period aren't
    // passed on as picked ones.
    showModal({
      renderedComponent: () => (
        <CustomDateRangeCalendar
          isMaxDateAllowed={!reachesAhead}
          selected={type[0] === CUSTOM_DATE ? span : undefined}
          selectedTimePeriodTag={[CUSTOM_DATE]}
          setDateObj={onChange}
        />
      ),
    });
  };
  // The days are written out under the tags only for a custom span, since a plain period is told
  // by its tag.
  return (
    <View style={styles.section}>
      <RoleText kind="button" style={isCompact && styles.smallTitle}>
        {title}
      </RoleText>
      <FilterTagGroup
        {...(isCompact && COMPACT_TAGS)}
        displayTags={periods}
        selectedTags={type}
        setSelectedTags={choose}
        tagType={TAG_TYPE_RADIO}
        tags={periods}
      />
      {type[0] === CUSTOM_DATE && (
        <RoleText
          testID="chosenSpan"
          tone="quiet"
        >{`${formatDay(startDate)} to ${formatDay(endDate)}`}</RoleText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 12 },
  smallTitle: { fontSize: 12, lineHeight: 16 },
});
