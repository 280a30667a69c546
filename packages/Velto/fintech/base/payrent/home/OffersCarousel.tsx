/*
 * Fetches brand offers through the store when mounted and shows them as a carousel of banners with
 * dots below. The list, the fetching flag and the error together decide between nothing, a
 * placeholder, a retry and the carousel, and offers already in the list win over both flags. A
 * pressed banner opens its offer in a modal. The carousel writes its position into a shared value,
 * from which the dots take their look without a render of this component.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { ResourceIds } from '@tavreno/common/shared/constants/ResourceIds';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { showPocModal } from '../modal/showPocModal';
import { OfferSelector } from '../offers/OfferSelector';
import { OfferSheet } from '../offers/OfferSheet';
import { ServiceObejctTypeIdValues } from '../offers/offerRequest';
import { offerStrings } from '../offers/offerStrings';
import type { HomeOffer } from '../offers/transformOfferDataHome';
import { OffersActions } from '../state/OffersActions';
import { homeStrings } from './homeStrings';
import { PaginationDots } from './PaginationDots';
import { RU_OFFERS_TEST_IDS } from './paymentOptionTestIds';

/**
 * One request object for both the first fetch and the retry, so they can't ask for different
 * things.
 */
const OFFERS = { serviceObjectTypeId: ServiceObejctTypeIdValues.POC_OFFERS };

const OfferBanner = ({ offer, index }: { offer: HomeOffer; index: number }) => {
  const { tint, inset } = useRoles();
  // The sheet is made from the offer of this banner, so it needs no lookup by index when it opens.
  const open = (): void =>
    showPocModal({ renderedComponent: () => <OfferSheet item={offer} />, enableGestureHandler: true });
  return (
    <PressArea
      activeOpacity={0.8}
      onPress={open}
      style={styles.banner}
      testID={`${RU_OFFERS_TEST_IDS.RU_OFFERS_ITEMS}_${index}`}
    >
      <Gradient colors={[tint, inset]} end={{ x: 1, y: 0 }} start={{ x: 0, y: 0 }} style={styles.ground} />
      <View style={styles.frame}>
        <KitImage resizeMode="contain" source={textOf(offer.brandPlaceHolders.url)} style={styles.logo} />
      </View>
      <View style={styles.texts}>
        <RoleText accessibilityRole="text" kind="heading" maxFontSizeMultiplier={1.2} numberOfLines={2}>
          {textOf(offer.offerPlaceHolders.offerText)}
        </RoleText>
        <RoleText kind="note" numberOfLines={1} tone="quiet">
          {textOf(offer.brandName)}
        </RoleText>
      </View>
    </PressArea>
  );
};

/** What brands offer to who pays here. */
export const OffersCarousel = () => {
  const dispatch = useDispatch();
  // Turns off the automatic paging while another screen is in front.
  const isFocused = useIsFocused();
  // Measured in pixels, not in pages, since the dots compare it with multiples of their width.
  const scrollX = useSharedValue(0);
  const offers = useSuiteSelector(OfferSelector.getPocOffers);
  const isFetching = useSuiteSelector(OfferSelector.getIsOfferFetching);
  // Reduced to a boolean inside the selector, so one error replacing another doesn't cause a
  // render.
  const hasFailed = useSuiteSelector((state) => Boolean(OfferSelector.getOffersError(state)));
  const { inset } = useRoles();

  // Dispatch stays the same for a given store, so this asks on mount and not on later renders.
  useEffect(() => {
    dispatch(OffersActions.fetchOffersReq(OFFERS));
  }, [dispatch]);

  // With no offers, no fetch and no error the heading goes too. Past this line an empty list means
  // that a fetch is running or has failed, and renderInstead relies on that.
  if (!offers.length && !isFetching && !hasFailed) return null;
  // Fetching is looked at first, so a retry shows the placeholder even if the old error is still
  // in the store.
  const renderInstead = () =>
    isFetching ? (
      <Loading>
        <View style={[styles.banner, { backgroundColor: inset }]} />
      </Loading>
    ) : (
      <TryAgain
        onPress={() => dispatch(OffersActions.fetchOffersReq(OFFERS))}
        style={styles.failure}
        text={offerStrings.offersFailed}
      />
    );
  // The factor in onProgressChange and the width given to the dots must be the same. With a window
  // of 360, page 1.5 becomes 540, halfway between the second dot at 360 and the third at 720, so
  // both have an opacity of 0.75. A single offer has neither automatic paging nor dots.
  return (
    <View testID={RU_OFFERS_TEST_IDS.RU_OFFERS_LIST}>
      <RoleText kind="heading" style={styles.title} testID={ResourceIds.pocOffersHeading}>
        {homeStrings.offersTitle}
      </RoleText>
      {offers.length ? (
        <>
          <View testID={ResourceIds.pocOffersCarousel}>
            <Carousel
              autoPlay={isFocused && offers.length > 1}
              data={offers}
              height={HEIGHT}
              onProgressChange={(_none, page) => scrollX.set(page * WINDOW_WIDTH)}
              renderItem={({ item, index }) => <OfferBanner index={index} offer={item} />}
            />
          </View>
          {offers.length > 1 && (
            <PaginationDots data={offers} dotWidth={6} scrollX={scrollX} width={WINDOW_WIDTH} />
          )}
        </>
      ) : (
        renderInstead()
      )}
    </View>
  );
};

const MARGIN = 24;
/**
 * Used for the carousel and for the banner in it. If the two differed, a banner would be cut off
 * or leave a gap.
 */
const HEIGHT = 96;

/**
 * The banner style also shapes the loading placeholder, so the layout doesn't jump when the offers
 * arrive. Its hidden overflow cuts the gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: MARGIN, marginBottom: 12 },
  failure: { marginHorizontal: MARGIN },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    height: HEIGHT,
    marginHorizontal: MARGIN,
    paddingHorizontal: 16,
    borderRadius: 16,
    overflow: 'hidden',
  },
  ground: StyleSheet.absoluteFill,
  frame: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: VELTO_COLORS.white,
  },
  logo: { width: 36, height: 36, borderRadius: 18 },
  texts: { flex: 1, gap: 2 },
});
