/*
 * Draws a tile with a picture, an arrow in a ring and a label, which opens the page of cashback
 * cards. A press first clears the coupon rewards in the store and then navigates, so the order of
 * the two calls matters.
 */
import { StyleSheet, View } from 'react-native';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SCREEN_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { CouponActions } from '../coupons/CouponActions';
import { REWARDS_IMAGES } from '../REWARDS_IMAGES';

/** Leads to the page of all cards. It begins anew. */
export const SeeAllCardsTile = () => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const open = (): void => {
    // The store outlives the pages, so cards fetched earlier would still be there when the page
    // opens. Clearing them first lets it start from an empty list.
    dispatch(CouponActions.clearCouponRewards());
    navigation.navigate('CASHBACK_REWARDS');
  };
  return (
    <PressArea
      activeOpacity={0.7}
      debounceTime={800}
      onPress={open}
      style={styles.tile}
      testID="see_all_cards"
    >
      <KitImage resizeMode="cover" source={REWARDS_IMAGES.seeAllCardsBg} style={styles.picture} />
      <View style={styles.ring}>
        <View style={styles.disc}>
          <ArrowRight color={COLORS.black54} size={13} />
        </View>
      </View>
      <SimpleText
        fontType="medium"
        style={styles.label}
        text={otherServicesStrings.seeAllCards}
        type={textTypes.smaller}
      />
    </PressArea>
  );
};

/**
 * Two tiles fit side by side with 85 left over for margins and gap: on a screen 375 wide, each is
 * (375 - 85) / 2 = 145. The ring and the disc are circles because each radius is half the side, 14
 * of 28 and 12 of 24, which leaves an edge of 2 showing around the disc.
 */
const styles = StyleSheet.create({
  tile: {
    width: (SCREEN_WIDTH - 85) / 2,
    height: scale(133),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  ring: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: COLORS.grey11,
  },
  disc: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: COLORS.white,
  },
  label: { marginTop: 16, color: COLORS.white },
});
