/*
 * Draws a row of chips from the quick filter vocabulary and the counts in the store. A press goes
 * through narrowListings, where pressQuickFilter works out the next filter from the current one
 * before the listings are fetched again. No selection is kept here: a chip looks selected once the
 * store says so.
 */
import Gauge from 'lucide-react-native/icons/gauge';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { isLqsExpEnabled } from '../../shared/remoteSwitches';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import {
  QUICK_FILTERS,
  QUICK_FILTERS_LISTINGS,
  type QuickFilterChip,
} from '../filters/listingFilterVocabulary';
import { ListingSelectors } from '../lists/ListingSelectors';
import { narrowListings, pressQuickFilter } from './newListingsFilter';

const { LOW_LQS } = QUICK_FILTERS_LISTINGS;
const ICONS = { gauge: Gauge };

type Counts = Readonly<Record<string, number>>;

/** Nobody counts those with a low score: they stand second wherever scores are shown. */
const offeredChips = (counts: Counts, hasScores: boolean): readonly QuickFilterChip[] => {
  // With counts of 5 for the first chip and 0 for the second, only the first is left. The low
  // scores are taken out whatever their count, or they could appear twice after the next step.
  const counted = QUICK_FILTERS.filter(({ id }) => id !== LOW_LQS && (counts[id] ?? 0) > 0);
  // Where nothing was counted, position 1 is cut back to 0 and the low scores stand alone.
  return hasScores ? counted.toSpliced(1, 0, ...QUICK_FILTERS.filter(({ id }) => id === LOW_LQS)) : counted;
};

/** Leads to the listings that need something of their seller. */
export const QuickFilters = ({ visible = false }: { visible?: boolean }) => {
  const dispatch = useSellerDispatch();
  const counts = useSellerSelector(ListingSelectors.getQuickFilters);
  const selected = useSellerSelector(ListingSelectors.getQuickFilter);
  const hasScores = useSellerSelector(isLqsExpEnabled);
  const renderChip = ({ id, label, giveRedTint, uncountable, leftIcon }: QuickFilterChip) => {
    const isSelected = id === selected;
    const Icon = leftIcon && ICONS[leftIcon];
    return (
      <Chip
        key={id}
        icon={Icon && <Icon color={isSelected ? ROLES.light.card : ROLES.light.accent} size={16} />}
        isSelected={isSelected}
        isUrgent={giveRedTint}
        label={uncountable ? label : `${label} (${counts[id] ?? 0})`}
        onPress={() => dispatch(narrowListings((filters) => pressQuickFilter(filters, id)))}
        testID={`quick_${id}`}
      />
    );
  };
  // While it isn't visible the row stays mounted, but without chips.
  return <ChipRow>{visible && offeredChips(counts, hasScores).map(renderChip)}</ChipRow>;
};
