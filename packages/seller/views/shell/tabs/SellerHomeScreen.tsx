/*
 * Puts together the seller's home: the tabs for the user's role, the bar below them, a header, and
 * what surrounds them for that role. The role's tabs come from the store, and the same list feeds
 * both the pages and the bar. Owners get the home menu, the tour and the survey modal; brokers and
 * builders get a drawer with a survey sheet; others get the bare tabs. On mount it also starts the
 * home, and for owners first asks for their listing counts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { BundleTabs } from '@tavreno/common/domain/shell/BundleTabs';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { HomeMenu } from '../../home/header/HomeMenu';
import { startHome } from '../../home/startHome';
import { setSurveyPopupRef } from '../../home/surveyPopup';
import { BrokerSurveySheet } from '../../home/survey/BrokerSurveySheet';
import { OwnerIntroTourHost } from '../../home/tour/OwnerIntroTourHost';
import { fetchListingsCounts } from '../../listings/listingActions';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { setSellerNpsModalRef } from '../../shared/survey/openSellerNpsModal';
import { SellerNpsModal } from '../../shared/survey/SellerNpsModal';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { tabs } from '../../tabs';
import { SellerDrawer } from '../drawer/SellerDrawer';
import { HomeHeader } from '../header/HomeHeader';
import { SellerHeaderMenu } from '../header/SellerHeaderMenu';
import type { ShellRoutes } from '../shellRoutes';
import { getRoleTabs, isTab } from './getRoleTabs';
import { navigateToDashboardOrUploadForm } from './navigateToDashboardOrUploadForm';
import { SellerTabBar } from './SellerTabBar';

/** Who signs out sees their own until the next page is there. */
const useRoleTabs = () => {
  const isLoggedIn = useSellerSelector(UserSelectors.getIsLoggedIn);
  const current = useSellerSelector(getRoleTabs);
  const [shown, setShown] = useState(current);
  // Setting state during render makes React render again at once with the new tabs. This ends only
  // because getRoleTabs returns the same object for the same role; a fresh object each time would
  // loop. After a sign-out the condition fails, and the last tabs stay.
  if (isLoggedIn && shown !== current) setShown(current);
  return shown;
};

/** An owner may be led on from here, whenever the tabs open. */
const useStart = (source: string): void => {
  // Takes the store itself, so the state is read once at the start and changes to it cause no
  // render here.
  const { dispatch, getState } = useStore<SellerState>();
  const start = useEffectEvent((): void => {
    // Owners alone are asked about: the counts request carries navigateToDashboardOrUploadForm,
    // which may lead them to another page.
    if (UserSelectors.getIsOwner(getState()))
      dispatch(
        fetchListingsCounts({
          isLoaderVisible: false,
          source,
          uploadFormNavigate: navigateToDashboardOrUploadForm,
        }),
      );
    (dispatch as Dispatch<SellerState>)(startHome);
  });
  // The empty list means once per mount; a later change of source doesn't start the home again.
  useEffect(() => start(), []);
};

/**
 * Kept outside the component so that HomeMenu gets the same function at each render.
 */
const renderMenu = (color: string) => <SellerHeaderMenu color={color} />;

interface SellerHomeScreenProps {
  route: { params?: ShellRoutes['sellerHome'] };
}

/** A seller's tabs, with what lies around them. */
export const SellerHomeScreen = ({ route: { params } }: SellerHomeScreenProps) => {
  const roleTabs = useRoleTabs();
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  useStart(params?.source ?? SELLER_CONSTANTS.LOGIN_OWNER);

  // A loan partner has the role 'broker' too, and so gets the drawer.
  const hasDrawer = ['broker', 'builder'].includes(roleTabs.role);
  // Left undefined for a role without a drawer, so the header gets no handler to open one.
  const openDrawer = hasDrawer ? () => setDrawerOpen(true) : undefined;
  const isOwner = roleTabs.role === 'owner';
  // Built once for all three layouts below. The rows leave out the post item, which has no page,
  // while the bar gets the full list.
  const pages = (
    <BundleTabs
      renderBar={(bar) => <SellerTabBar {...bar} tabs={roleTabs} />}
      renderHeader={({ route }) =>
        route === 'homeTab' && !isOwner && <HomeHeader onOpenDrawer={openDrawer} />
      }
      rows={roleTabs.items.filter(isTab).map((route) => ({ route, ...tabs[route] }))}
    />
  );
  if (isOwner)
    return (
      <HomeMenu value={renderMenu}>
        {pages}
        <OwnerIntroTourHost />
        <SellerNpsModal ref={setSellerNpsModalRef} />
      </HomeMenu>
    );
  if (!hasDrawer) return pages;
  return (
    <SellerDrawer isOpen={isDrawerOpen} onChange={setDrawerOpen}>
      {pages}
      <BrokerSurveySheet ref={setSurveyPopupRef} />
    </SellerDrawer>
  );
};
