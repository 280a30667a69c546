import { View } from 'react-native';
import { HOOKS_PAGES } from '@tavreno/common/shared/constants/campaigns';
import { EC } from '../sellerEvents';
import { useSellerSelector } from '../state/useSellerSelector';
import { PageHooks } from './PageHooks';
import { PocHookSelectors } from './PocHookSelectors';

const MARGIN = 16;

/** The campaigns of a seller’s own page. Several are swiped from edge to edge, over the page’s margins. */
export const SellerProfilePromoHooks = () =>
  useSellerSelector(PocHookSelectors.isProfileHookVisible) && (
    <View style={{ marginHorizontal: -MARGIN }}>
      <PageHooks
        category={EC.SELLER_PROFILE}
        containerStyle={{ marginHorizontal: MARGIN }}
        page={HOOKS_PAGES.SELLER_PROFILE}
      />
    </View>
  );
