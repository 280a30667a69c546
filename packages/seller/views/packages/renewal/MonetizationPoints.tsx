/*
 * Draws the points of a package as rows of an icon and a text that may hold HTML. The cls of a
 * point picks the icon from a map; without a match the caller's isPromo chooses between a tick and
 * a dot.
 */
import type { ComponentType } from 'react';
import Check from 'lucide-react-native/icons/circle-check';
import Dot from 'lucide-react-native/icons/dot';
import Position from 'lucide-react-native/icons/chart-no-axes-column-increasing';
import SpecialTag from 'lucide-react-native/icons/tag';
import Status from 'lucide-react-native/icons/badge-check';
import VerifiedLeads from 'lucide-react-native/icons/user-check';
import VirtualTour from 'lucide-react-native/icons/rotate-3d';
import { StyleSheet, View } from 'react-native';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { HtmlText } from '../../shared/HtmlText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { MonetizationPoint } from './readMonetization';

type Icon = ComponentType<{ color?: string; size?: number }>;

const {
  MONETIZATION_ICON_POSITION,
  MONETIZATION_ICON_QUORVAN,
  MONETIZATION_ICON_SPECIAL_TAG,
  MONETIZATION_ICON_STATUS,
  MONETIZATION_ICON_VERIFIED_LEADS,
} = SELLER_CONSTANTS;

/**
 * A Map finds only what is listed, so a cls such as "constructor" gives undefined, where a plain
 * object would return something inherited.
 */
const ICONS = new Map<string, Icon>([
  [MONETIZATION_ICON_POSITION, Position],
  [MONETIZATION_ICON_STATUS, Status],
  [MONETIZATION_ICON_QUORVAN, VirtualTour],
  [MONETIZATION_ICON_SPECIAL_TAG, SpecialTag],
  [MONETIZATION_ICON_VERIFIED_LEADS, VerifiedLeads],
]);

interface MonetizationPointsProps {
  points: readonly MonetizationPoint[];
  /** What has no icon of its own is a promise, else just a point. */
  isPromo: boolean;
}

/**
 * Returns a bare array without a box around it, so the gap between points is the parent's: 10 in a
 * package on the card, 16 on the features page.
 */
export const MonetizationPoints = ({ points, isPromo }: MonetizationPointsProps) =>
  points.map(({ text, cls }, index) => {
    const known = ICONS.get(cls);
    // A known icon wins over isPromo, and its colour is the accent in both cases. Otherwise a
    // promo gets the success colour and the rest the text colour.
    const PointIcon = known ?? (isPromo ? Check : Dot);
    return (
      <View key={index} style={styles.point}>
        <View testID={`point-${known ? cls : isPromo ? 'tick' : 'bullet'}`}>
          <PointIcon
            color={known ? ROLES.light.accent : isPromo ? ROLES.light.success : ROLES.light.text}
            size={20}
          />
        </View>
        <HtmlText html={text} style={styles.text} />
      </View>
    );
  });

const styles = StyleSheet.create({
  point: { flexDirection: 'row', columnGap: 10 },
  text: { flex: 1 },
});
