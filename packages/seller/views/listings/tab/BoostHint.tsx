/*
 * Shows a one-time hint over the listings tab that tells sellers about boosting.
 * shouldShowBoostHint decides from the store whether it is due, and BoostHint draws the dimmed
 * layer with its card. The component keeps no open or closed state of its own: its ways out
 * dispatch boostHintShown, and it goes when whoever renders it finds that shouldShowBoostHint has
 * turned false.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { CloseArea } from '@tavreno/common/ui/sheets/CloseArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getAdProducts } from '../../packages/broker/adProducts';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { ListingSelectors } from '../lists/ListingSelectors';
import { boostHintShown, getIsBoostHintShown } from './listingsTab';

const { BOOST, BOOST_LISTING_SUB_TITLE, BOOST_LISTING_TITLE, OK } = SELLER_CONSTANTS;

/** Who can boost their listings reads once what that is. A report that waits is more important. */
export const shouldShowBoostHint = (state: SellerState): boolean => {
  // One product for either service is enough: with buy empty and one entry in rent the hint may
  // show, with both empty it may not.
  const { buy, rent } = getAdProducts(state);
  return (
    !getIsBoostHintShown(state) &&
    !(isEmpty(buy) && isEmpty(rent)) &&
    isEmpty(ListingSelectors.getListingForReportModal(state))
  );
};

/** Lies over the listings; the tabs beneath stay free. */
export const BoostHint = () => {
  const dispatch = useSellerDispatch();
  // The same handler serves the area around the card, both buttons and the back action, so a new
  // way out should call it too. Otherwise the hint would close without being marked as shown.
  const onClose = (): void => void dispatch(boostHintShown());
  useFocusedBack(onClose);
  return (
    <View style={styles.dimmed} testID="boostHint">
      <CloseArea onPress={onClose} />
      <View accessibilityViewIsModal style={styles.card}>
        <RoleText kind="heading" style={styles.title}>
          {BOOST_LISTING_TITLE}
        </RoleText>
        <RoleText tone="quiet">{BOOST_LISTING_SUB_TITLE}</RoleText>
        <View style={styles.buttons}>
          <AppButton
            backgroundColor={ROLES.light.card}
            containerStyle={styles.button}
            onPress={onClose}
            title={OK}
            titleColor={ROLES.light.accent}
          />
          <PrimaryButton onPress={onClose} style={styles.button} title={BOOST} />
        </View>
      </View>
    </View>
  );
};

/**
 * The layer fills its parent, not the window, so what it covers depends on where BoostHint is
 * rendered.
 */
const styles = StyleSheet.create({
  dimmed: {
    ...StyleSheet.absoluteFill,
    zIndex: 2,
    justifyContent: 'center',
    padding: 24,
    backgroundColor: COLORS.black50,
  },
  card: { rowGap: 8, padding: 20, borderRadius: 12, backgroundColor: ROLES.light.card },
  title: { fontSize: 18, lineHeight: 24 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', columnGap: 8, marginTop: 12 },
  button: { height: 44, paddingHorizontal: 20 },
});
