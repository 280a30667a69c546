/*
 * Draws one suggestion as a single press area: the gain in per cent above, an icon and the text of
 * the task below. `source` sets both the padding and the screen named in the event. A press goes
 * through `followNudge`, like one on the owner's score card.
 */
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import Camera from 'lucide-react-native/icons/camera';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ListPlus from 'lucide-react-native/icons/list-plus';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EC } from '../../shared/sellerEvents';
import type { ListingTarget } from '../actions/ListingAction';
import { useListingStore } from '../actions/useListingStore';
import { followNudge } from './followNudge';
import type { ScoreSuggestion } from './scoreSuggestions';

const { LISTING_SCORE_MODAL, UPTO } = SELLER_CONSTANTS;
const { LISTINGS_TAB, OWNER_DASHBOARD } = SCREENS;

/**
 * Needs an entry for each key in `GAINS`: the item looks its icon up by key and renders it without
 * a check.
 */
const ICONS = { addPhotos: Camera, verify: BadgeCheck, addDetails: ListPlus };

interface ScoreCardCarouselItemProps {
  item: ScoreSuggestion;
  target: ListingTarget;
  /** The screen it stands on. */
  source: string;
}

/** One thing that would raise a listing’s score, by how much, and the way to it. */
export const ScoreCardCarouselItem = ({ item, target, source }: ScoreCardCarouselItemProps) => {
  const store = useListingStore();
  // `count` is already capped by the score, so it is shown as it comes. Only for `addDetails` does
  // `UPTO` stand in front, since details come one by one: a count of 10 reads “Up to 10%”, while
  // 20 for `verify` reads “20%”.
  const { key, count, bottomText, isVisible } = item;
  // Must stay below the hook, which has to run on each render.
  if (!isVisible) return null;
  const Icon = ICONS[key];
  // Events know just two places here. Any source but the listings tab is reported as the owner
  // dashboard, `SELLER_HOME_SCREEN` too.
  const screen = source === LISTINGS_TAB ? LISTINGS_TAB : OWNER_DASHBOARD;
  return (
    <PressArea
      onPress={() => followNudge(key, target, store, [EC.SCORE_CARD, { screen }])}
      style={[styles.card, source === LISTINGS_TAB && styles.small]}
      testID={`scoreTask_${key}`}
    >
      <View style={styles.row}>
        <ArrowUp color={ROLES.light.success} size={16} />
        <RoleText style={styles.gain} tone="success">
          {`${key === 'addDetails' ? `${UPTO} ` : ''}${count}% `}
        </RoleText>
        <RoleText kind="note" tone="quiet">
          {LISTING_SCORE_MODAL}
        </RoleText>
      </View>
      <View style={styles.row}>
        <Icon color={ROLES.light.accent} size={20} />
        <RoleText style={styles.text}>{bottomText}</RoleText>
        <View style={styles.arrow}>
          <ChevronRight color={ROLES.light.accent} size={16} />
        </View>
      </View>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  card: { rowGap: 8, padding: 12, borderRadius: 8, backgroundColor: ROLES.light.inset },
  small: { padding: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  gain: { fontFamily: FONTS.appFontMedium },
  text: { flex: 1 },
  arrow: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
});
