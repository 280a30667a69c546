/*
 * Lists the localities of one ad product as rows, and promotes the listing in the one that is
 * pressed. The route's params supply the localities and the product, and what remains of them is
 * turned into the target that both the check and the change work on. A press dispatches
 * `promoteIn`, and a row counts as promoted once `isPromotedIn` finds its slot in the listing.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import type { AdProductPlace } from '../../packages/broker/adProducts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { isPromotedIn, promoteIn } from './listingMarks';
import type { PromotionRoutes } from './promotionRoutes';
import { usePromotedTarget } from './usePromotedTarget';

const { PROMOTED_HERE, SELECT_LOCALITY } = SELLER_CONSTANTS;

/** Where a product counts: one of its localities is chosen for the listing. */
export const SelectLocalitiesScreen = ({
  route: { params },
}: {
  route: { params: PromotionRoutes['SELECT_LOCALITIES'] };
}) => {
  const dispatch = useSellerDispatch();
  // What is left in `promoted` says which listing is meant, without the two values that matter to
  // this page alone.
  const { localities, product, ...promoted } = params;
  const target = usePromotedTarget(promoted);

  const renderLocality = ({ name, uuid, slotId }: AdProductPlace) => {
    // Asks the target's listing, not the one in the params, which stays as it was when the page
    // opened. A promoted row is disabled, since `promoteIn` sends no entry id and a second press
    // would ask for another entry.
    const isThere = isPromotedIn(target.listing, product, slotId);
    return (
      <PressArea
        key={`${uuid} ${slotId}`}
        accessibilityState={{ selected: isThere }}
        disabled={isThere}
        onPress={() => dispatch(promoteIn(target, product, slotId))}
        style={styles.locality}
        testID={`promoteIn-${uuid}`}
      >
        <View style={styles.texts}>
          <RoleText>{name}</RoleText>
          {isThere && (
            <RoleText kind="note" tone="success">
              {PROMOTED_HERE}
            </RoleText>
          )}
        </View>
        {isThere && <CircleCheck color={ROLES.light.success} size={20} />}
      </PressArea>
    );
  };

  return (
    <Screen testID="selectLocalities" title={product.productName}>
      <RoleText kind="heading" style={styles.title}>
        {SELECT_LOCALITY}
      </RoleText>
      {localities.map(renderLocality)}
    </Screen>
  );
};

const styles = StyleSheet.create({
  title: { padding: 16 },
  locality: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 56,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: ROLES.light.line,
  },
  texts: { flex: 1, rowGap: 2 },
});
