/*
 * Puts together the upper part of an owner's home: brand and search, greeting, payment notices and
 * banners. It picks the banners from the store and passes them on, while the props it doesn't use
 * itself go through TopSection to the search row.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { homeBanners } from '../../homeBanners';
import { getOwnerListings, getOwnerListingsRequest } from '../../shared/ownerListings';
import { OwnerPaymentNotices } from '../../packages/order/OwnerPaymentNotices';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { HomeBanner } from '../HomeSection';
import { wants } from '../wants';
import { BannerCarousel } from './BannerCarousel';
import { TopSection } from './TopSection';

interface OwnerHomeTopProps {
  name: string;
  navigateToBuyer: () => void;
  profileImgUrl: string;
  /** Told where the search ends: further down it is out of sight. */
  onTopHeight: (height: number) => void;
}

const getBanners = (state: SellerState): readonly HomeBanner[] =>
  homeBanners.filter((banner) => wants(state, banner));

/**
 * An empty list means no listing only after the request has succeeded; before that, or after a
 * failure, it would offer the WhatsApp link to owners who do have listings.
 */
const hasNoListing = (state: SellerState): boolean =>
  getOwnerListingsRequest(state).status === 'success' && getOwnerListings(state).length === 0;

/** What stands above an owner’s cards, and scrolls with them. */
export const OwnerHomeTop = ({ name, onTopHeight, ...ways }: OwnerHomeTopProps) => {
  // The filter builds a new array at each call. shallowEqual compares it item by item, so a store
  // change that leaves the same banners doesn't draw this again.
  const banners = useSellerSelector(getBanners, shallowEqual);
  return (
    <View>
      <View onLayout={({ nativeEvent }) => onTopHeight(nativeEvent.layout.height)}>
        <TopSection {...ways} />
      </View>
      <RoleText kind="heading" numberOfLines={1} style={styles.greeting}>
        {name ? `Hello, ${name}` : 'Hello'}
      </RoleText>
      <OwnerPaymentNotices style={styles.notices} />
      <BannerCarousel cards={banners} showPostViaWA={useSellerSelector(hasNoListing)} />
    </View>
  );
};

const styles = StyleSheet.create({
  greeting: { marginTop: 16, marginHorizontal: 16, fontSize: 18 },
  notices: { marginTop: 12, marginHorizontal: 16 },
});
