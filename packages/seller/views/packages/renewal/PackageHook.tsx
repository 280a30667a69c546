/*
 * Decides from the state which package offer a seller sees, if any, and draws it in a box with the
 * caller's style. One function makes the choice for the component and for hasPackageHook, so the
 * two can't disagree. The offer for sellers without a package also reports that it was seen; the
 * renewal banner gets no such event here.
 */
import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { trackEvent } from '../../shared/analytics';
import { Analytics } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { UserSelectors } from '../../shared/UserSelectors';
import { OpportunityHook } from './OpportunityHook';
import { PackageRenewalBanner } from './PackageRenewalBanner';
import { HOOK_CAMPAIGNS, showsOpportunityHook, type HookPlacement } from './useOpportunityHook';
import { hasPackageToRenew } from './usePackageRenewal';

const { SALES_CONNECT_BANNER } = Analytics.EVENT_CATEGORY;
const { BANNER_SEEN } = Analytics.EVENT_ACTION;

/** Owners buy by themselves: nobody calls them for it. */
const hookOf = (state: SellerState): 'renewal' | 'opportunity' | undefined => {
  // The order matters: owners are turned away before either offer is looked at, and a package to
  // renew goes before the opportunity when both would apply.
  if (UserSelectors.getIsOwner(state)) return undefined;
  if (hasPackageToRenew(state)) return 'renewal';
  return showsOpportunityHook(state) ? 'opportunity' : undefined;
};

/**
 * Lets others ask whether something would be drawn, without drawing it.
 */
export const hasPackageHook = (state: SellerState): boolean => hookOf(state) !== undefined;

/**
 * A component of its own, so that the event is tied to this offer being on the page. It is sent on
 * every focus, not just at mount; useCallback keeps a plain render from sending it again.
 */
const SeenOpportunityHook = ({ screenName }: { screenName: HookPlacement }) => {
  useFocusEffect(
    useCallback(
      () => trackEvent(SALES_CONNECT_BANNER, BANNER_SEEN, { hook_placement: HOOK_CAMPAIGNS[screenName] }),
      [screenName],
    ),
  );
  return <OpportunityHook screenName={screenName} />;
};

interface PackageHookProps {
  screenName: HookPlacement;
  style?: StyleProp<ViewStyle>;
}

/** On the pages beside the home: the way to a package, or to the next one. Nothing for who needs neither. */
export const PackageHook = ({ screenName, style }: PackageHookProps) => {
  const hook = useSellerSelector(hookOf);
  if (!hook) return null;
  return (
    <View style={style}>
      {hook === 'renewal' ? (
        <PackageRenewalBanner screenName={screenName} />
      ) : (
        <SeenOpportunityHook screenName={screenName} />
      )}
    </View>
  );
};

export const ProfilePackageHook = () => <PackageHook screenName="PROFILE" />;
