/*
 * Shows the owner a swipeable row of cards that starts with the fraud alert and goes on with the
 * promo banners chosen by the store's selector. Each promo card reports its press and then opens a
 * listing choice, the package info screen or a link, depending on what the banner carries. The
 * page being shown is kept locally and serves only the dots beneath.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@tavreno/common/ui/lists/Carousel';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { FraudAlertBanner } from '../../shared/homeCards/FraudAlertBanner';
import { handleOpenURL } from '../../shared/linkActions';
import { PagerDots } from '../../shared/PagerDots';
import { SCREENS } from '../../shared/SCREENS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { goToPackageInfoScreen } from './goToPackageInfoScreen';
import { HOME_OFFER_TEXTS } from './HOME_OFFER_TEXTS';
import { OfferBanner } from './OfferBanner';
import { FIELD_ASSIST_BANNER, getPromoBannersToShow, type PromoBanner } from './promoBanners';

const { ASSIGN_PACKAGE_FLOW, FRAUD_ALERT_BANNER } = SELLER_CONSTANTS;

/**
 * Draws one promo through OfferBanner, with a general text for the action when the banner brings
 * none.
 */
const PromoCard = ({ banner }: { banner: PromoBanner }) => {
  const dispatch = useSellerDispatch();
  const { navigate } = useSellerNavigation();
  const { key, title, subTitle, cta, imageUrl, link, packageInfo } = banner;
  const open = (): void => {
    trackEvent(EC.PROMO_CAROUSEL, EA.CLICK, { screen: SCREENS.OWNER_DASHBOARD, banner_type: key });
    // The order decides: a banner with packageInfo goes to the choice of a listing whatever its
    // key, and the link is used only when neither of the first two cases fits.
    if (packageInfo) navigate('LISTINGS_SELECTION_SCREEN', { flow: ASSIGN_PACKAGE_FLOW, packageInfo });
    else if (key === FIELD_ASSIST_BANNER) goToPackageInfoScreen();
    else dispatch(handleOpenURL({ url: link }));
  };
  // An empty imageUrl becomes undefined, since OfferBanner would otherwise keep room for a picture
  // that has no source.
  return (
    <OfferBanner
      action={cta || HOME_OFFER_TEXTS.SEE_MORE}
      color={ROLES.light.card}
      onPress={open}
      picture={imageUrl || undefined}
      testID={`promo_${key}`}
      text={subTitle}
      title={title}
    />
  );
};

/** What an owner should know of, and what else there is for them. */
export const PromoCarousel = () => {
  const banners = useSellerSelector(getPromoBannersToShow);
  const [page, setPage] = useState(0);
  // The alert has no banner, and that is how renderItem tells it from a promo. It is there even
  // when no promo is, so the list is never empty. The prefix sets the promo keys apart from the
  // alert's own.
  const pages: readonly { key: string; banner?: PromoBanner }[] = [
    { key: FRAUD_ALERT_BANNER },
    ...banners.map((banner) => ({ key: `promo ${banner.key}`, banner })),
  ];
  // Progress comes as a fraction while swiping and is rounded, so 1.6 already marks the third dot.
  // If the banners become fewer, the stored page may lie past the end: page 3 of 2 remaining pages
  // is shown as index 1.
  return (
    <View>
      <Carousel
        data={pages}
        onProgressChange={(_none, at) => setPage(Math.round(at))}
        renderItem={({ item: { banner } }) => (banner ? <PromoCard banner={banner} /> : <FraudAlertBanner />)}
        style={styles.page}
      />
      <PagerDots currentIndex={Math.min(page, pages.length - 1)} hideSingle pageCount={pages.length} />
    </View>
  );
};

const styles = StyleSheet.create({ page: { paddingHorizontal: 16 } });
