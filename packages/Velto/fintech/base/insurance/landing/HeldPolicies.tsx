/*
 * Shows the policies side by side in a horizontal pager, one card to a page, below a heading with
 * a way to all of them. The scroll handler writes the offset into a shared value, from which the
 * dots work out the page in sight. The handlers, onOpen among them, go on to each card as they
 * came.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { BUTTONS_TXT } from '@tavreno/common/shared/strings/BUTTONS_TXT';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import type { Policy } from '../insuranceTypes';
import type { PolicyHandlers } from '../policies/PolicyActionsFooter';
import { PolicyCard } from '../policies/PolicyCard';
import { ExpandingDots } from './ExpandingDots';
import { rentProtectPageStrings } from './rentProtectPageStrings';
import { sectionStyles } from './sectionStyles';

interface HeldPoliciesProps extends PolicyHandlers {
  /**
   * The orderId is the key of a page, so it has to differ between the policies.
   */
  policies: readonly Policy[];
  onOpen: (policy: Policy) => void;
}

/** The policies that somebody has, a page each. */
export const HeldPolicies = ({ policies, ...handlers }: HeldPoliciesProps) => {
  const navigation = useSuiteNavigation();
  const { quiet } = useRoles();
  const scrollX = useSharedValue(0);
  // A worklet: the offset goes straight to the dots, and scrolling doesn't render the cards again.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x));
  // A single policy has nothing to page to, so the dots and the 26 points kept free for them both
  // fall away.
  const hasPages = policies.length > 1;
  return (
    <View style={sectionStyles.section} testID="heldPolicies">
      <View style={styles.title}>
        <RoleText kind="heading" style={sectionStyles.heading}>
          {rentProtectPageStrings.Policies}
        </RoleText>
        <PressArea
          hitSlop={12}
          onPress={() => navigation.navigate('INSURANCE_QUICK_LINKS')}
          testID="allPolicies"
        >
          <RoleText tone="accent">{BUTTONS_TXT.SEE_ALL}</RoleText>
        </PressArea>
      </View>
      <View style={hasPages && styles.paged}>
        <Animated.ScrollView
          horizontal
          onScroll={onScroll}
          pagingEnabled
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
        >
          {policies.map((policy) => (
            <View key={policy.order.orderId} style={styles.page}>
              <PolicyCard {...handlers} data={policy} style={styles.card} />
            </View>
          ))}
        </Animated.ScrollView>
        {hasPages && (
          <ExpandingDots
            containerStyle={styles.dots}
            data={policies}
            inActiveDotColor={quiet}
            scrollX={scrollX}
          />
        )}
      </View>
    </View>
  );
};

/**
 * Stands inside the page as padding. The dots divide the offset by the window's width, so a page
 * has to be exactly that wide; as an outer margin it would make each page 48 points longer than
 * they count on.
 */
const MARGIN = 24;

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginHorizontal: MARGIN,
  },
  page: { flexGrow: 1, width: WINDOW_WIDTH, paddingHorizontal: MARGIN },
  // All as high as the highest.
  card: { flex: 1 },
  paged: { paddingBottom: 26 },
  dots: { bottom: 0 },
});
