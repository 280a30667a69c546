/*
 * Connects the campaign banner to the seller store for any page. The page picks the campaigns out
 * of the stored hooks data, while the category only labels click events. Whether the page should
 * show campaigns at all is decided by the callers, before they render this.
 */
import type { HookLook } from '@tavreno/common/domain/campaigns/HookBanner';
import { PocHookView } from '@tavreno/common/domain/campaigns/PocHookView';
import { getHookDataBasedOnFilters, type HooksPage } from '@tavreno/common/shared/constants/campaigns';
import { trackEvent } from '../analytics';
import { handleOpenURL } from '../linkActions';
import { EA } from '../sellerEvents';
import { useSellerDispatch } from '../state/useSellerDispatch';
import { useSellerSelector } from '../state/useSellerSelector';
import { PocHookSelectors } from './PocHookSelectors';

interface PageHooksProps extends Pick<HookLook, 'containerStyle'> {
  page: HooksPage;
  /** What events call the page. */
  category: string;
}

/** What marketing shows on a seller’s page. */
export const PageHooks = ({ page, category, containerStyle }: PageHooksProps) => {
  const dispatch = useSellerDispatch();
  // The result gives both the content and the kind of component that shows it, so the two passed
  // on below belong together.
  const { componentType, content } = getHookDataBasedOnFilters(
    useSellerSelector(PocHookSelectors.getHooksData),
    page,
  );
  return (
    <PocHookView
      containerStyle={containerStyle}
      data={content}
      imgStyle={{ aspectRatio: 481 / 84, borderRadius: 8 }}
      onPress={(url) => trackEvent(category, EA.POC_BANNER_CLICK, url ? { url } : {})}
      openLink={(url) => void dispatch(handleOpenURL({ url }))}
      type={componentType}
    />
  );
};
