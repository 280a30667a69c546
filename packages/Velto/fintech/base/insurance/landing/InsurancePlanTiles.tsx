/*
 * Offers plans as narrow tiles, each with its picture in a circle that reaches over the upper
 * border. InsurancePlanTiles gives PlanList the tile as its Item along with the handlers, and the
 * tile expects one plan and the same handlers in return. A tile leads to the details by type and
 * id, or to buying with the whole plan.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { InsurancePriceAmount } from './InsurancePriceAmount';
import { INSURANCE_NEW_USER_TEST_IDS as ids } from './insurancePlanTestIds';
import type { PlanHandlers, PlanItemProps } from './planHandlers';
import { getBackColors } from './planLooks';
import { PlanList } from './PlanList';

/** A plan, for somebody who has none yet. */
export const InsurancePlanTile = ({ plan, openInsuranceDetailsModal, handleBuyInsurance }: PlanItemProps) => {
  const { card, line, inset } = useRoles();
  // The display price is struck through only when it is higher: 199 with an offer of 149 shows
  // both, 149 with 149 shows just the offer. With an offer of 0 the prices and the button go, and
  // only the way to the details stays.
  const { insurancePlanId: id, orderType: type, displayPrice, offerPrice } = plan;
  // Stands in where the plan has no title or picture of its own, or an empty one.
  const { heading, image } = getBackColors(type);
  return (
    <View style={[styles.tile, { backgroundColor: card, borderColor: line }]}>
      <View style={[styles.circle, { backgroundColor: inset }]}>
        <KitImage resizeMode="contain" source={plan.tileImageUrl || image} style={styles.icon} />
      </View>
      <RoleText kind="heading" numberOfLines={2} style={styles.centred} testID={ids.INSURANCE_TITLE}>
        {plan.tileTitleText || heading}
      </RoleText>
      <RoleText
        kind="note"
        numberOfLines={3}
        style={[styles.centred, styles.fill]}
        testID={ids.INSURANCES_SUBTITLE}
        tone="quiet"
      >
        {plan.tileSubTitleText}
      </RoleText>
      {offerPrice > 0 && (
        <>
          <View style={styles.prices}>
            {displayPrice > offerPrice && (
              <RoleText kind="note" style={styles.struck} testID={ids.INSURANCES_DISPLAY_PRICE} tone="quiet">
                {getFormattedPrice(displayPrice, true, false)}
              </RoleText>
            )}
            <InsurancePriceAmount price={offerPrice} testID={ids.INSURANCES_OFFER_PRICE} />
          </View>
          <PrimaryButton
            onPress={() => handleBuyInsurance(plan)}
            style={styles.buy}
            testID={ids.BUY(id)}
            title="Buy now"
          />
        </>
      )}
      <PressArea
        onPress={() => openInsuranceDetailsModal({ type, id })}
        style={styles.more}
        testID={ids.KNOW_MORE(id)}
      >
        <RoleText tone="accent">{otherServicesStrings.knowMore}</RoleText>
      </PressArea>
    </View>
  );
};

/**
 * Two tiles of 164 take 328 points, gaps not counted.
 */
const FITTING = 2;

/** What can be bought. */
export const InsurancePlanTiles = (handlers: PlanHandlers) => (
  <PlanList
    {...handlers}
    Item={InsurancePlanTile}
    fitting={FITTING}
    style={styles.list}
    testID="insurance_plan_tiles"
  />
);

/**
 * The overhang and the tile's upper padding follow from it: at 56 the circle reaches 28 over the
 * border, and the padding of 36 leaves 8 below it. The list's paddingTop of 30 doesn't follow and
 * has to stay at 28 or more; a circle of 64 would need 32.
 */
const CIRCLE = 56;

const styles = StyleSheet.create({
  list: { paddingTop: 30 },
  tile: {
    width: 164,
    gap: 8,
    paddingHorizontal: 12,
    paddingTop: CIRCLE / 2 + 8,
    paddingBottom: 4,
    borderWidth: 1,
    borderRadius: 16,
  },
  // Half of it stands over the upper border.
  circle: {
    position: 'absolute',
    top: -CIRCLE / 2,
    alignSelf: 'center',
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
  },
  icon: { width: 36, height: 36 },
  centred: { textAlign: 'center' },
  fill: { flexGrow: 1 },
  prices: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 8 },
  struck: { textDecorationLine: 'line-through' },
  buy: { height: 40 },
  more: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
