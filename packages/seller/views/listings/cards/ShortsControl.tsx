/*
 * Shows the action it is given as a play icon with a title, and reports that it was seen. What is
 * reported follows from the state of the listing's shorts, while the title and the press come from
 * the action alone.
 */
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../../shared/sellerEvents';
import type { OfferedAction } from '../actions/useListingActions';
import { getShortsState } from '../card/shortsState';
import type { ListingRecord } from '../ListingRecord';

/**
 * Without shorts there is no event to send, so the control may be drawn but goes unreported.
 */
const SEEN = {
  none: undefined,
  inProgress: EC.OWNER_LISTING_CREATE_SHORTS_PROGRESS,
  ready: EC.OWNER_LISTING_VIEW_SHORTS,
} as const;

interface ShortsControlProps {
  listing: ListingRecord;
  action: OfferedAction;
}

/** An owner’s way to the short video of their home. */
export const ShortsControl = ({ listing, action: { title, run } }: ShortsControlProps) => {
  const seen = SEEN[getShortsState(listing)];
  // Depends on the event, not on the listing: a redraw with the same state sends nothing, while a
  // change from progress to ready sends the second event.
  useEffect(() => {
    if (seen) trackEvent(seen, EA.SEEN);
  }, [seen]);
  return (
    <PressArea hitSlop={8} onPress={run} style={styles.control} testID="card-shorts">
      <CirclePlay color={ROLES.light.accent} size={14} />
      <RoleText kind="note" tone="accent">
        {title}
      </RoleText>
    </PressArea>
  );
};

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
});
