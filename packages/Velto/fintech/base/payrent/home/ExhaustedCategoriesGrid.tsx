/*
 * Draws the used-up categories from the store as dull circles with a name under each, which can't
 * be pressed. They appear one after another, and a type without an icon of its own gets the
 * default picture. The heading is drawn for an empty list too, so the caller has to check first
 * that there is something to show.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { getGridBoxWidth } from '../../landing/services/grid';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CATEGORY_IMAGES } from '../categories/CATEGORY_IMAGES';
import { expiredFendlowIcons } from '../categories/categoryOptions';
import { POCSelectors } from '../state/POCSelectors';
import { PopIn } from './PopIn';
import { RU_PAYMENT_OPTIONS_TEST_IDS } from './paymentOptionTestIds';

/** What is used up for this month: shown, so that nobody looks for it. */
export const ExhaustedCategoriesGrid = () => {
  const categories = useSuiteSelector(POCSelectors.getExhaustedCategoryList);
  // The delay grows by 100 with each cell: 1100 for the first, 1200 for the second, 1300 for the
  // third.
  return (
    <View testID={RU_PAYMENT_OPTIONS_TEST_IDS.EXHAUSTED_PAYMENT_CATEGORIES}>
      <View style={styles.header}>
        <BaseText accessibilityRole="header" look={styles.title}>
          {otherServicesStrings.exhausted}
        </BaseText>
        <View style={styles.rule} />
      </View>
      <View style={styles.grid}>
        {categories.map(({ id, type }, index) => (
          <PopIn key={id} delay={1000 + 100 * (index + 1)}>
            <View style={styles.cell}>
              <View style={styles.circle}>
                <KitImage
                  resizeMode="contain"
                  source={expiredFendlowIcons[type] ?? CATEGORY_IMAGES.defaultRentPayOption}
                  style={styles.icon}
                />
              </View>
              <BaseText look={styles.name} numberOfLines={2}>
                {type}
              </BaseText>
            </View>
          </PopIn>
        ))}
      </View>
    </View>
  );
};

const GAP = scale(52);
/**
 * The width of a circle, worked out from the gap between circles and not from the wider cells.
 */
const SIDE = getGridBoxWidth(3, GAP, scale(64));
/** A name may be wider than its circle. */
const ROOM = 12;

/**
 * What a cell gains in width, the gap loses: (SIDE + ROOM) + (GAP - ROOM) is still SIDE + GAP, so
 * the circles keep their distance. Change ROOM in both places or in neither. The radius is fixed,
 * so the shape is a full circle only while SIDE is at most scale(64).
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  title: { ...TEXT_STYLES.body, color: VELTO_COLORS.white35 },
  rule: { flex: 1, height: 1, backgroundColor: VELTO_COLORS.white10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP - ROOM, rowGap: scale(16) },
  cell: { width: SIDE + ROOM, alignItems: 'center', gap: 8 },
  circle: {
    width: SIDE,
    height: SIDE,
    borderRadius: scale(32),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: VELTO_COLORS.black_18,
  },
  icon: { width: scale(32), height: scale(32) },
  name: { ...TEXT_STYLES.note, textAlign: 'center', color: VELTO_COLORS.white35 },
});
