/*
 * Shows the two lengths of validity as sliding tabs and asks for the plans of the one that is
 * pressed. The selected tab lives in the store: a press dispatches switchTabThunk, and the index
 * handed to the tabs changes once the store names the new tab. While a sachet is selected, a press
 * brings a message instead.
 */
import { Shimmer } from '@tavreno/common/ui/dark/Shimmer';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { getSachetMessage } from '../../kit/planFormats';
import { switchTabThunk } from '../state/pageV2Actions';
import { TP_V2_PRODUCT_TABS } from '../state/pageV2Constants';
import { detailOf, getDefaultSelectedProduct, tpV2Selectors } from '../state/tpV2Selectors';
import { sectionStyles } from './sectionStyles';
import { SlidingTabs } from './SlidingTabs';

const LABELS = TP_V2_PRODUCT_TABS.map(({ label }) => label);

/** How long the plans on show last. A trial is as long as it is. */
export const TpV2ValidityTabSlide = () => {
  const dispatch = useSuiteDispatch();
  const selectedTab = useSuiteSelector(tpV2Selectors.getTpV2SelectedTab);
  const isSachet = useSuiteSelector(tpV2Selectors.isTpV2SelectedPackageSachet);
  const detail = detailOf(useSuiteSelector(getDefaultSelectedProduct));
  // Stands below the hooks, since a return above them would change their number between renders.
  if (!selectedTab)
    return <Shimmer style={[sectionStyles.section, { height: 40, backgroundColor: Generic.white20 }]} />;

  const press = (index: number): void => {
    const tab = TP_V2_PRODUCT_TABS[index];
    // Comes first, so that a press on either tab, even the selected one, gets the message and
    // switches nothing.
    if (isSachet) dispatch(showNewToast(getSachetMessage(detail)));
    else if (tab && tab.key !== selectedTab) dispatch(switchTabThunk(tab.key));
  };
  return (
    <SlidingTabs
      isPale={isSachet}
      labels={LABELS}
      onPress={press}
      selectedIndex={selectedTab === TP_V2_PRODUCT_TABS[0].key ? 0 : 1}
      style={sectionStyles.section}
      testID="tpV2Validity"
    />
  );
};
