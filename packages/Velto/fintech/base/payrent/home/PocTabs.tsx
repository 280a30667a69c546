import { BundleTabs } from '@tavreno/common/domain/shell/BundleTabs';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { PocTabLabels, type PocTabRoute } from '../shared/payRentTabs';
import { useHostScreen } from '../shared/useHostScreen';
import { PocLandingHeader } from './PocLandingHeader';
import { PocTabBar } from './PocTabBar';
import type { PocTabRow } from './PocTabRow';

interface PocTabsProps {
  /** The payer's payments. */
  first: PocTabRow;
  /** What else there is, in its order. */
  beside: readonly PocTabRow[];
  /** The tab to open. One that isn't there is the first. */
  tabName?: string;
  onLeave?: () => void;
}

/** Payments, and what capabilities bring beside them. */
export const PocTabs = ({ first, beside, tabName, onLeave }: PocTabsProps) => {
  // Also for who begins on another tab than the payments, which are drawn later then.
  useHostScreen();
  const shown = useSuiteSelector((state) =>
    beside
      .filter(({ isShown }) => isShown?.(state) ?? true)
      .map(({ route }) => route)
      .join(),
  );
  return (
    <BundleTabs
      dark
      initialRoute={tabName}
      onLeave={onLeave}
      renderBar={(bar) => <PocTabBar {...bar} />}
      renderHeader={({ route, isFirst, goBack }) => (
        <PocLandingHeader
          onBackPress={goBack}
          title={isFirst ? undefined : PocTabLabels[route as PocTabRoute]}
        />
      )}
      rows={[first, ...beside.filter(({ route }) => shown.split(',').includes(route))]}
    />
  );
};
