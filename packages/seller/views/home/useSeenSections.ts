import { useEffect, useRef, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import type { ViewToken } from 'react-native';
import { useStore } from 'react-redux';
import { reportFault } from '@tavreno/common/frame/reports/nonFatalReports';
import { homeSections } from '../homeSections';
import { trackEvent } from '../shared/analytics';
import type { SellerState } from '../shared/state/SellerState';
import type { HomeSectionName } from './sectionOrder';

/** Half of a card has to be in view. */
const VIEWABILITY = { itemVisiblePercentThreshold: 50 };

const tellOf = (name: HomeSectionName, state: SellerState): void => {
  try {
    for (const event of homeSections[name]?.seen?.(state) ?? []) trackEvent(...event);
  } catch (error) {
    reportFault(`${name} was seen`, error);
  }
};

/** Tells of each card once in a visit: after another tab, or another page, it isn’t seen anew. */
export const useSeenSections = () => {
  const { getState } = useStore<SellerState>();
  const isFocused = useIsFocused();
  const [inView, setInView] = useState<readonly HomeSectionName[]>([]);
  const seen = useRef<readonly HomeSectionName[]>([]);
  useEffect(() => {
    if (!isFocused) return;
    const fresh = inView.filter((name) => !seen.current.includes(name));
    seen.current = [...seen.current, ...fresh];
    for (const name of fresh) tellOf(name, getState());
  }, [inView, isFocused, getState]);

  // A list doesn’t take another listener later on.
  const [follow] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<HomeSectionName>[] }): void =>
        setInView(viewableItems.map(({ item }) => item)),
  );
  return { viewabilityConfig: VIEWABILITY, onViewableItemsChanged: follow };
};
