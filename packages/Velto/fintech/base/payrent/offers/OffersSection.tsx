import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { DarkLook, useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { CouponActions } from '../../rewards/coupons/CouponActions';
import { CouponHistoryModal } from '../../rewards/coupons/CouponHistoryModal';
import { CouponSelector } from '../../rewards/coupons/CouponSelector';
import { WalletActions } from '../../rewards/wallet/WalletActions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { hideModal, showPocModal } from '../modal/showPocModal';
import { OffersActions } from '../state/OffersActions';
import { CouponPill } from './CouponPill';
import { OfferPill } from './OfferPill';
import { ServiceObejctTypeIdValues } from './offerRequest';
import { OfferSelector } from './OfferSelector';
import { OfferSheet } from './OfferSheet';
import { offerStrings } from './offerStrings';
import type { HomeOffer } from './transformOfferDataHome';

const FIRST_PAGE = { start: 0, rows: 10 };

interface OffersSectionProps {
  /** On the dark pages of paying rent. */
  fromFendlowDark?: boolean;
  headingText?: string;
}

const Place = () => {
  const { card } = useRoles();
  return <View style={[styles.place, { backgroundColor: card }]} />;
};

const Pills = ({ headingText = otherServicesStrings.offers }: Pick<OffersSectionProps, 'headingText'>) => {
  const dispatch = useDispatch();
  const offers = useSuiteSelector(OfferSelector.getPocOffers);
  const isFetching = useSuiteSelector(OfferSelector.getIsOfferFetching);
  const hasFailed = useSuiteSelector((state) => Boolean(OfferSelector.getOffersError(state)));
  const isLoggedIn = useSuiteSelector(UserSelectors.getIsLoggedIn);
  const couponCount = useSuiteSelector(CouponSelector.getActiveCouponCount);

  const fetchOffers = (): void => {
    dispatch(OffersActions.fetchOffersReq({ serviceObjectTypeId: ServiceObejctTypeIdValues.POC_OFFERS }));
  };
  useEffect(() => {
    dispatch(OffersActions.fetchOffersReq({ serviceObjectTypeId: ServiceObejctTypeIdValues.POC_OFFERS }));
    if (!isLoggedIn) return;
    dispatch(CouponActions.fetchCouponCountBalance());
    // The fee is asked for with it.
    dispatch(WalletActions.fetchWalletBalance());
  }, [dispatch, isLoggedIn]);

  const openOffer = (item: HomeOffer): void =>
    showPocModal({ renderedComponent: () => <OfferSheet item={item} />, enableGestureHandler: true });
  const openCoupons = (): void => {
    dispatch(CouponActions.fetchAllCoupons(FIRST_PAGE));
    showPocModal({
      renderedComponent: () => <CouponHistoryModal closeModal={() => hideModal()} />,
      allowMaxHeight: false,
      fixedHeight: getHeight(),
    });
  };

  const hasCoupons = isLoggedIn && couponCount > 0;
  const hasOffers = offers.length > 0;
  if (!hasCoupons && !hasOffers && !isFetching && !hasFailed) return null;
  return (
    <View style={styles.section}>
      <RoleText kind="heading">{headingText}</RoleText>
      <ScrollView contentContainerStyle={styles.pills} horizontal showsHorizontalScrollIndicator={false}>
        {hasCoupons && <CouponPill activeCouponCount={couponCount} onWalletPressed={openCoupons} />}
        {offers.map((item, index) => (
          <OfferPill key={item.key} index={index} item={item} onOfferPressed={openOffer} />
        ))}
        {isFetching && !hasOffers && (
          <Loading style={styles.pills}>
            <Place />
            <Place />
          </Loading>
        )}
      </ScrollView>
      {hasFailed && !hasOffers && <TryAgain onPress={fetchOffers} text={offerStrings.offersFailed} />}
    </View>
  );
};

/** What the payer can save on this payment: their coupons, and the offers of brands. */
export const OffersSection = ({ fromFendlowDark = false, headingText }: OffersSectionProps) => (
  <DarkLook value={fromFendlowDark}>
    <Pills headingText={headingText} />
  </DarkLook>
);

const styles = StyleSheet.create({
  section: { gap: 12 },
  pills: { flexDirection: 'row', gap: 8 },
  place: { width: scale(192), height: scale(48), borderRadius: scale(24) },
});
