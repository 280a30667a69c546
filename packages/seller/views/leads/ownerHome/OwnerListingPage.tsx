/*
 * Lays out one listing, with its cover on the left and its facts on the right. ownerCardFacts
 * works these out from the listing, and the lines about area and expiry are built from the same
 * result, so they can't disagree. The name of the plan has one place at a time: on the cover for a
 * paid package, otherwise in a tag beside the expiry.
 */
import { StyleSheet, View } from 'react-native';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { ListingStatus } from '../../listings/cards/ListingStatus';
import type { ListingToChoose } from '../../listings/chosen/ownerListingChoice';
import { targetOf } from '../../listings/chosen/targetOf';
import { ExpiryLine } from './ExpiryLine';
import { ListingCoverImage } from './ListingCoverImage';
import { areaLineOf, ownerCardFacts } from './ownerCardFacts';
import { renderCardText } from './renderCardText';

interface OwnerListingPageProps {
  listing: ListingToChoose;
  /**
   * Handed on to ExpiryLine and used for nothing else here.
   */
  isCompact?: boolean;
}

/** A listing at a glance. One with a package carries its name on the photo. */
export const OwnerListingPage = ({ listing, isCompact = false }: OwnerListingPageProps) => {
  const facts = ownerCardFacts(listing);
  const { hasPaidPackage, planTag, hidePlanTag, isSecondaryPlan, addressText } = facts;
  // Empty if neither area nor price is known. The line is then left out, so that no gap remains
  // for it.
  const areaLine = areaLineOf(facts, listing);
  // Holds for both places of the name: with hidePlanTag set, the cover gets an empty name and the
  // tag isn't drawn.
  const isTagShown = planTag !== '' && !hidePlanTag;
  return (
    <View style={styles.page}>
      <ListingCoverImage listing={listing} packageName={hasPaidPackage && isTagShown ? planTag : ''} />
      <View style={styles.facts}>
        <ListingStatus target={targetOf(listing)} />
        <View style={styles.plan}>
          {!hasPaidPackage && isTagShown && (
            <View style={[styles.tag, isSecondaryPlan && styles.secondary]} testID="planTag">
              {renderCardText(planTag, TAG)}
            </View>
          )}
          <ExpiryLine facts={facts} isCompact={isCompact} />
        </View>
        {renderCardText(addressText, ADDRESS)}
        {areaLine !== '' && renderCardText(areaLine, AREA)}
      </View>
    </View>
  );
};

const TAG = { fontSize: 11, lineHeight: 14, fontFamily: FONTS.appFontMedium, color: ROLES.light.text };
const ADDRESS = { lineHeight: 18, fontFamily: FONTS.appFontMedium, color: ROLES.light.text };
const AREA = { fontSize: 12, color: ROLES.light.quiet };

/**
 * The facts take the width that the cover leaves, so a long address can't push past the edge. In
 * the plan row, an expiry that doesn't fit beside the tag moves below it.
 */
const styles = StyleSheet.create({
  page: { flexDirection: 'row', columnGap: 12 },
  facts: { flex: 1, rowGap: 5 },
  plan: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4, rowGap: 4 },
  tag: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, backgroundColor: VELTO_COLORS.greenEA },
  secondary: { backgroundColor: ROLES.light.inset },
});
